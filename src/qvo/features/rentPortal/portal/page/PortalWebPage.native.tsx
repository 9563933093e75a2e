import { useMemo } from 'react';
import { WebView } from 'react-native-webview';

import type { PortalWebPageProps } from './contract';

/** The property's own site, which knows nothing of the app around it. */
export function PortalWebPage({ url, testID }: PortalWebPageProps) {
  const source = useMemo(() => (url ? { uri: url } : undefined), [url]);
  return <WebView source={source} testID={testID} />;
}
