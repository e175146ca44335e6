package orvanta.inappupdate

import android.app.Activity
import com.google.android.play.core.appupdate.AppUpdateInfo
import com.google.android.play.core.appupdate.AppUpdateManagerFactory
import com.google.android.play.core.appupdate.AppUpdateOptions
import com.google.android.play.core.install.InstallStateUpdatedListener
import com.google.android.play.core.install.model.ActivityResult
import com.google.android.play.core.install.model.AppUpdateType
import com.google.android.play.core.install.model.InstallStatus
import com.google.android.play.core.install.model.UpdateAvailability
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val EVENT = "inapp_update"

/** Updates the running app through the Play Store. */
class InAppUpdateModule : Module() {
  private val updates by lazy {
    AppUpdateManagerFactory.create(
      appContext.reactContext?.applicationContext ?: throw Exceptions.ReactContextLost()
    )
  }

  private val progress = InstallStateUpdatedListener { state ->
    when (state.installStatus()) {
      InstallStatus.DOWNLOADED -> tell("update_downloaded")
      InstallStatus.INSTALLED -> tell("update_success")
      InstallStatus.FAILED -> tell("update_failed")
    }
  }

  override fun definition() = ModuleDefinition {
    Name("InAppUpdate")
    Events(EVENT)
    OnStartObserving(EVENT) { updates.registerListener(progress) }
    OnStopObserving(EVENT) { updates.unregisterListener(progress) }
    AsyncFunction("checkUpdate") { promise: Promise -> check(promise) }
    Function("updateApp") { isImmediate: Boolean ->
      start(if (isImmediate) AppUpdateType.IMMEDIATE else AppUpdateType.FLEXIBLE)
    }
    Function("installUpdate") { updates.completeUpdate() }
  }

  /** Answers with the newer version, or with nothing. */
  private fun check(promise: Promise) {
    updates.appUpdateInfo
      .addOnSuccessListener { info ->
        // Downloaded while the app was closed or asleep: it only waits to be installed.
        val isWaiting = info.installStatus() == InstallStatus.DOWNLOADED
        if (isWaiting) tell("update_downloaded")
        promise.resolve(if (isNewer(info) && !isWaiting) "${info.availableVersionCode()}" else null)
      }
      .addOnFailureListener { promise.resolve(null) }
  }

  private fun isNewer(info: AppUpdateInfo) = when (info.updateAvailability()) {
    UpdateAvailability.UPDATE_AVAILABLE,
    // An immediate update that the seller has left halfway.
    UpdateAvailability.DEVELOPER_TRIGGERED_UPDATE_IN_PROGRESS -> true
    else -> false
  }

  private fun start(type: Int) {
    // Each update needs news of its own: what the check was told can be used only once.
    updates.appUpdateInfo
      .addOnSuccessListener { info ->
        val activity = appContext.currentActivity
        if (activity == null || !info.isUpdateTypeAllowed(type)) tell("go_to_playstore")
        else start(info, activity, type)
      }
      .addOnFailureListener { tell("update_failed") }
  }

  private fun start(info: AppUpdateInfo, activity: Activity, type: Int) {
    updates.startUpdateFlow(info, activity, AppUpdateOptions.defaultOptions(type))
      .addOnSuccessListener { result ->
        when (result) {
          ActivityResult.RESULT_IN_APP_UPDATE_FAILED -> tell("update_failed")
          // A flexible update may be refused, an immediate one may not.
          Activity.RESULT_CANCELED ->
            if (type == AppUpdateType.IMMEDIATE) tell("go_to_playstore")
        }
      }
      .addOnFailureListener { tell("update_failed") }
  }

  private fun tell(name: String) = sendEvent(EVENT, mapOf("name" to name))
}
