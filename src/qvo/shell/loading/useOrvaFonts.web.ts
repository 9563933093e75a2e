import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';

import { orvaFonts } from '@qvo/assets/fonts';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('useOrvaFonts');

let loading: Promise<unknown> | undefined;

const loadFonts = () =>
  Promise.all(
    Object.entries(orvaFonts).map(([family, source]) => {
      const face = new FontFace(family, `url("${Asset.fromModule(source).uri}")`);
      // A Set at runtime, although it isn't typed as one.
      (document.fonts as unknown as Set<FontFace>).add(face);
      return face.load();
    }),
  ).catch((error) =>
    logger.warn('Could not load the fonts, using the system face', undefined, error),
  );

/** The browser's own loader; the native one would measure text on the page to detect a font. */
export function useOrvaFonts(): { isLoaded: boolean } {
  const [isLoaded, setIsLoaded] = useState(false);

  useEffect(() => {
    loading ??= loadFonts();
    void loading.then(() => setIsLoaded(true));
  }, []);

  return { isLoaded };
}
