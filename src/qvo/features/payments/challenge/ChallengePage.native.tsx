/*
 * Shows the address it is given in a WebView and passes what happens there to the callbacks of the
 * contract. A script injected into the page hands the completion message to the native side, where
 * it arrives as `onMessage`. Loads, failures and the death of the page's process are reported too,
 * and what they mean is left to the caller.
 */
import { useMemo } from 'react';
import { WebView } from 'react-native-webview';

import { AboveKeyboard } from '@qvo/design-system/page/AboveKeyboard';

import { CHALLENGE_COMPLETE, type ChallengePageProps } from './contract';

/**
 * The closing `true` gives the script a plain result, which the WebView needs for injected code.
 */
const FORWARD_MESSAGES = `
  window.addEventListener('message', function (event) {
    if (event.data && event.data.type === '${CHALLENGE_COMPLETE}') {
      window.ReactNativeWebView.postMessage(JSON.stringify(event));
    }
  });
  true;
`;

/** The page of the card's bank. */
export function ChallengePage({
  url,
  testID,
  onNavigate,
  onLoadRequest,
  onMessage,
  onLoadEnd,
  onError,
  onTerminate,
}: ChallengePageProps) {
  const source = useMemo(() => ({ uri: url }), [url]);
  // A page that is neither https nor at the origin of `url` is not loaded in the WebView.
  const originWhitelist = useMemo(() => [new URL(url).origin, 'https://*'], [url]);

  return (
    <AboveKeyboard>
      <WebView
        testID={testID}
        source={source}
        originWhitelist={originWhitelist}
        injectedJavaScript={FORWARD_MESSAGES}
        javaScriptEnabled
        domStorageEnabled
        startInLoadingState
        scalesPageToFit
        allowsBackForwardNavigationGestures
        onNavigationStateChange={onNavigate}
        onShouldStartLoadWithRequest={(request) => {
          // This only reports the request. Returning true lets the page load in any case.
          onLoadRequest(request.url);
          return true;
        }}
        onMessage={onMessage}
        onLoadEnd={onLoadEnd}
        onError={({ nativeEvent }) => onError(nativeEvent)}
        onContentProcessDidTerminate={onTerminate}
        onRenderProcessGone={onTerminate}
      />
    </AboveKeyboard>
  );
}
