package orvanta.calls

import com.facebook.react.modules.network.NetworkingModule
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * The phone lets five calls to a server go at a time and keeps all others waiting: on a dead line the press of
 * a seller would stand behind what their screens are asking for.
 */
private const val AT_A_TIME = 32

/** How the app's calls go out. Nothing calls this module: it is enough that it is there. */
class CallsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Calls")

    OnCreate {
      NetworkingModule.setCustomClientBuilder {
        it.addInterceptor(SendOnce)
        // All clients that React Native makes share this one.
        it.build().dispatcher.maxRequestsPerHost = AT_A_TIME
      }
    }
  }
}
