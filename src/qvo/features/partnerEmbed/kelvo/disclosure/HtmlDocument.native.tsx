import { WebView } from 'react-native-webview';

/** Inline HTML has no base URL, so its scripts run in an origin of their own. */
export const HtmlDocument = ({ html, testID }: { html: string; testID: string }) => (
  <WebView
    source={{ html }}
    originWhitelist={['*']}
    javaScriptEnabled
    domStorageEnabled
    scalesPageToFit
    nestedScrollEnabled
    testID={testID}
  />
);
