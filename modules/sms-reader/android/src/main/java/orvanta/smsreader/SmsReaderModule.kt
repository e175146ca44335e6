package orvanta.smsreader

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import androidx.core.content.ContextCompat
import com.google.android.gms.auth.api.phone.SmsRetriever
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val MESSAGE = "message"

/** Reads the messages that are signed for this app. The phone shows it no others. */
class SmsReaderModule : Module() {
  private val context by lazy {
    appContext.reactContext?.applicationContext ?: throw Exceptions.ReactContextLost()
  }

  private var receiver: BroadcastReceiver? = null

  override fun definition() = ModuleDefinition {
    Name("SmsReader")
    Events(MESSAGE)
    OnStartObserving(MESSAGE) { start() }
    OnStopObserving(MESSAGE) { stop() }
    OnDestroy { stop() }
  }

  private fun start() {
    receiver = object : BroadcastReceiver() {
      override fun onReceive(context: Context, intent: Intent) {
        intent.getStringExtra(SmsRetriever.EXTRA_SMS_MESSAGE)?.let { text ->
          sendEvent(MESSAGE, mapOf("text" to text))
        }
        // The service stops after each message, and after five minutes without one.
        listen()
      }
    }
    ContextCompat.registerReceiver(
      context,
      receiver,
      IntentFilter(SmsRetriever.SMS_RETRIEVED_ACTION),
      SmsRetriever.SEND_PERMISSION,
      null,
      ContextCompat.RECEIVER_EXPORTED,
    )
    listen()
  }

  private fun listen() {
    SmsRetriever.getClient(context).startSmsRetriever()
  }

  private fun stop() {
    receiver?.let(context::unregisterReceiver)
    receiver = null
  }
}
