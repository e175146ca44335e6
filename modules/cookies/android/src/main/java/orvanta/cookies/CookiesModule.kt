package orvanta.cookies

import android.webkit.CookieManager
import expo.modules.kotlin.Promise
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The cookies of all web views. Each change is answered once it is on the disk, too. */
class CookiesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Cookies")

    // CookieManager answers on the thread that asked, which has to be one that waits for answers.
    AsyncFunction("set") { address: String, cookie: String, promise: Promise ->
      CookieManager.getInstance().setCookie(address, cookie) { finish(promise) }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("clear") { promise: Promise ->
      CookieManager.getInstance().removeAllCookies { finish(promise) }
    }.runOnQueue(Queues.MAIN)
  }

  private fun finish(promise: Promise) {
    CookieManager.getInstance().flush()
    promise.resolve()
  }
}
