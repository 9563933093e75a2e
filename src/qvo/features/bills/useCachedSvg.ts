/*
 * Keeps the last outcome together with the URI it belongs to, and derives the loading and error
 * flags by comparing that URI with the one now wanted.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { loadSvg } from './images/loadSvg';
import { getCachedSvg } from './images/svgCache';

interface Options {
  uri?: string;
  onLoad?: () => void;
  onError?: (error: unknown) => void;
  shouldFetch?: boolean;
}

interface Outcome {
  uri: string;
  svgContent?: string;
  hasError: boolean;
}

/** Loads the text of an SVG document. A cached one is there from the first render. */
export function useCachedSvg({ uri = '', onLoad, onError, shouldFetch = true }: Options) {
  // The URI is recorded only on a cache hit, so a miss reads as loading from the first render.
  const [outcome, setOutcome] = useState<Outcome>(() => {
    const svgContent = getCachedSvg(uri);
    return { uri: svgContent ? uri : '', svgContent, hasError: false };
  });
  const isWanted = shouldFetch && uri !== '';

  const handleLoad = useEffectEvent((svgContent: string) => {
    setOutcome({ uri, svgContent, hasError: false });
    onLoad?.();
  });
  const handleError = useEffectEvent((error: unknown) => {
    // Keeps the earlier picture, so a failed load does not blank it.
    setOutcome(({ svgContent }) => ({ uri, svgContent, hasError: true }));
    onError?.(error);
  });

  useEffect(() => {
    if (!isWanted) return;
    // An answer that arrives after the URI changed or the component unmounted is dropped.
    let isCurrent = true;
    loadSvg(uri).then(
      (svgContent) => isCurrent && handleLoad(svgContent),
      (error: unknown) => isCurrent && handleError(error),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, isWanted]);

  // Turns true in the very render that brings a new URI, before the effect runs.
  const isLoading = isWanted && outcome.uri !== uri;
  return { svgContent: outcome.svgContent, isLoading, hasError: outcome.hasError && !isLoading };
}
