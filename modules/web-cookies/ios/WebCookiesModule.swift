import ExpoModulesCore
import WebKit

/// Clears the cookies of an iPhone's web views, which neither React Native nor its web view library can do.
public class WebCookiesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebCookies")

    Function("clear") {
      DispatchQueue.main.async {
        WKWebsiteDataStore.default().removeData(
          ofTypes: [WKWebsiteDataTypeCookies],
          modifiedSince: .distantPast,
          completionHandler: {}
        )
      }
    }
  }
}
