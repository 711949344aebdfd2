import ExpoModulesCore
import WebKit

/// Web pages keep their cookies apart from the app's requests, and `react-native-webview` copies both ways.
public final class WebCookiesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebCookies")

    AsyncFunction("clearAsync") { @MainActor () async throws in
      await WKWebsiteDataStore.default().removeData(ofTypes: [WKWebsiteDataTypeCookies], modifiedSince: .distantPast)
    }
  }
}
