package orvanta.pushreceiver

import android.content.Context
import expo.modules.notifications.notifications.interfaces.INotificationContent
import expo.modules.notifications.notifications.model.NotificationContent
import expo.modules.notifications.notifications.model.NotificationRequest
import expo.modules.notifications.notifications.model.triggers.FirebaseNotificationTrigger
import expo.modules.notifications.service.delegates.FirebaseMessagingDelegate
import org.json.JSONException
import org.json.JSONObject

/**
 * Gives a push of data alone the words that the seller reads. Its "message" is for the app: a record with
 * the links, which would be shown as it stands.
 */
class MarketplacePushes(context: Context) : FirebaseMessagingDelegate(context) {
  override fun createNotificationRequest(
    identifier: String,
    content: INotificationContent,
    notificationTrigger: FirebaseNotificationTrigger
  ): NotificationRequest {
    val push = notificationTrigger.remoteMessage
    val message = push.data["message"]
    val words = if (push.notification == null && message != null) wordsOf(push.data, message) else content
    return super.createNotificationRequest(identifier, words, notificationTrigger)
  }

  private fun wordsOf(data: Map<String, String>, message: String): INotificationContent {
    val record = try {
      JSONObject(message)
    } catch (_: JSONException) {
      JSONObject().put("body", message)
    }
    fun word(name: String) = (data[name] ?: record.opt(name) as? String)?.ifEmpty { null }

    return NotificationContent.Builder()
      .setTitle(word("title") ?: context.applicationInfo.loadLabel(context.packageManager).toString())
      .setText(word("body") ?: "Tap to see what is new")
      .setAutoDismiss(true)
      .build()
  }
}
