package orvanta.pushreceiver

import com.google.firebase.messaging.RemoteMessage
import com.moengage.firebase.MoEFireBaseHelper
import com.moengage.pushbase.MoEPushHelper
import expo.modules.notifications.service.ExpoFirebaseMessagingService

/**
 * Sorts the pushes: an app has one receiver, which Android also starts while the app is closed.
 * MoEngage draws its campaigns itself; everything else is the marketplace's.
 */
class PushReceiver : ExpoFirebaseMessagingService() {
  override val firebaseMessagingDelegate by lazy { MarketplacePushes(this) }

  override fun onMessageReceived(remoteMessage: RemoteMessage) {
    if (MoEPushHelper.getInstance().isFromMoEngagePlatform(remoteMessage.data)) {
      MoEFireBaseHelper.getInstance().passPushPayload(applicationContext, remoteMessage.data)
    } else {
      super.onMessageReceived(remoteMessage)
    }
  }

  override fun onNewToken(token: String) {
    super.onNewToken(token)
    MoEFireBaseHelper.getInstance().passPushToken(applicationContext, token)
  }
}
