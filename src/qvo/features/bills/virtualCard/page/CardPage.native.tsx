/*
 * Shows the issuer's page in a WebView and offers the parent one action on it, run as injected
 * script.
 */
import { useImperativeHandle, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import type { CardPageProps } from './contract';

/**
 * Does nothing if the page has no such element. The closing true gives the script a plain result,
 * which the WebView library asks for.
 */
const CLICK_PAN = 'document.querySelector("#pan")?.click(); true;';
/**
 * Matches from the scheme up to the next whitespace, so path and query go too.
 */
const ANY_URL = /\b[a-z][\w+.-]*:\/\/\S+/gi;

const styles = StyleSheet.create({ transparent: { backgroundColor: 'transparent' } });

const renderNothing = () => <></>;

/** The card issuer's page. The card's details never pass through the app. */
export function CardPage({ ref, url, onFailed }: CardPageProps) {
  const webView = useRef<WebView>(null);
  // Keeps one source object per URL, since the parent renders every second during a countdown.
  const source = useMemo(() => ({ uri: url }), [url]);
  useImperativeHandle(ref, () => ({
    clickPan: () => webView.current?.injectJavaScript(CLICK_PAN),
  }));

  return (
    <WebView
      ref={webView}
      source={source}
      javaScriptEnabled
      originWhitelist={['*']}
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      renderError={renderNothing}
      onError={({ nativeEvent: { code, domain, description } }) =>
        onFailed({ code, domain, description: description?.replace(ANY_URL, '[url]') })
      }
      style={styles.transparent}
      testID="virtual-card-page"
    />
  );
}
