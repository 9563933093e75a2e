import { useMemo } from 'react';
import { WebView } from 'react-native-webview';

import { AboveKeyboard } from '@qvo/design-system/page/AboveKeyboard';

import type { PortalWebPageProps } from './contract';

export function PortalWebPage({ url, testID }: PortalWebPageProps) {
  // Android's web view throws when it has no source.
  const source = useMemo(() => ({ uri: url ?? 'about:blank' }), [url]);
  return (
    <AboveKeyboard>
      <WebView source={source} testID={testID} />
    </AboveKeyboard>
  );
}
