/*
 * Shows a rent portal in a web view that stays above the keyboard. The script from startFreshFor
 * runs before the page's content loads, so a previous user's stored login is gone before the
 * portal's own code can read it.
 */
import { useMemo } from 'react';
import { WebView } from 'react-native-webview';

import { AboveKeyboard } from '@qvo/design-system/page/AboveKeyboard';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

import type { PortalWebPageProps } from './contract';
import { startFreshFor } from './startFreshFor';

export function PortalWebPage({ url, testID }: PortalWebPageProps) {
  const userId = useAuthentication().user?.id ?? '';
  // Android's web view throws when it has no source.
  const source = useMemo(() => ({ uri: url ?? 'about:blank' }), [url]);
  return (
    <AboveKeyboard>
      <WebView
        source={source}
        injectedJavaScriptBeforeContentLoaded={startFreshFor(userId)}
        testID={testID}
      />
    </AboveKeyboard>
  );
}
