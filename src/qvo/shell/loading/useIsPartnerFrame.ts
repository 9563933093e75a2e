import { usePathname } from 'expo-router';
import { useState } from 'react';

import { isInIframe } from '@qvo/utils/embedding';

const PARTNER_ROUTES = /^\/(partner-embed|flows\/embed)(\/|$)/;

/** Whether a host page started the app on a partner page. Stays true while a document covers it. */
export function useIsPartnerFrame(): boolean {
  const pathname = usePathname();
  const [isPartnerFrame] = useState(() => isInIframe() && PARTNER_ROUTES.test(pathname));
  return isPartnerFrame;
}
