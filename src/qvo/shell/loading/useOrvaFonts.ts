import { useFonts } from 'expo-font';
import { useEffect } from 'react';

import { orvaFonts } from '@qvo/assets/fonts';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('useOrvaFonts');

/** Loads the app's fonts. If that fails, the app falls back to the system font. */
export function useOrvaFonts(): { isLoaded: boolean } {
  const [areLoaded, error] = useFonts(orvaFonts);

  useEffect(() => {
    if (error) logger.warn('Could not load the fonts, using the system face', undefined, error);
  }, [error]);

  return { isLoaded: areLoaded || Boolean(error) };
}
