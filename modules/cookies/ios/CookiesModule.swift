import ExpoModulesCore
import WebKit

/**
 The cookies of all web views. An iPhone keeps them in two stores: what is in the shared one is copied
 into each new web view, and back.
 */
public final class CookiesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Cookies")

    AsyncFunction("set") { (address: URL, cookie: String) in
      let cookies = HTTPCookie.cookies(withResponseHeaderFields: ["Set-Cookie": cookie], for: address)
      cookies.forEach(HTTPCookieStorage.shared.setCookie)
    }

    AsyncFunction("clear") { (promise: Promise) in
      HTTPCookieStorage.shared.removeCookies(since: .distantPast)
      WKWebsiteDataStore.default().removeData(
        ofTypes: [WKWebsiteDataTypeCookies],
        modifiedSince: .distantPast
      ) {
        promise.resolve()
      }
    }.runOnQueue(.main)
  }
}
