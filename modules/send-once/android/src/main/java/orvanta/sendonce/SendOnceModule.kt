package orvanta.sendonce

import com.facebook.react.modules.network.NetworkingModule
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** All that the app sends goes out once. Nothing calls this module: it is enough that it is there. */
class SendOnceModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SendOnce")

    OnCreate {
      NetworkingModule.setCustomClientBuilder { it.addInterceptor(SendOnce) }
    }
  }
}
