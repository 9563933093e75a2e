import { useEffect, useState } from 'react';

import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { useCobranding } from './useCobranding';

/** Remembers the property that the opening link names, whichever screen it leads to. */
export function CobrandingCapture() {
  const { linkValue } = useCobranding();
  const { initializing } = useAuthentication();
  const [openingValue, setOpeningValue] = useState(linkValue);
  if (initializing && linkValue && !openingValue) setOpeningValue(linkValue);

  // The first start after an install has no identity yet, so it wipes storage like a sign-out.
  useEffect(() => {
    if (initializing || !openingValue) return;
    persistentStorage.setItem(PersistKey.PROPERTY_COBRANDING, openingValue).catch(() => {});
  }, [initializing, openingValue]);

  return null;
}
