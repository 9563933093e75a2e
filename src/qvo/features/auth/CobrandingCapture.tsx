import { useEffect, useState } from 'react';

import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { useCobranding } from './useCobranding';

/** Stores the property from the launch link, whichever screen it opens. */
export function CobrandingCapture() {
  const { linkValue } = useCobranding();
  const { initializing } = useAuthentication();
  const [openingValue, setOpeningValue] = useState(linkValue);
  if (initializing && linkValue && !openingValue) setOpeningValue(linkValue);

  // The first launch has no user yet, so it clears storage like a sign-out does.
  useEffect(() => {
    if (initializing || !openingValue) return;
    persistentStorage.setItem(PersistKey.PROPERTY_COBRANDING, openingValue).catch(() => {});
  }, [initializing, openingValue]);

  return null;
}
