import ExpoModulesCore
import WebKit

/// An iPhone's web views keep their cookies in a store that neither React Native nor its web view can clear.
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
