/*
 * Turns usePlaidLink into a component that renders nothing: mounting it opens the link as soon as
 * loading ends, and a new mount is needed to open it again.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { usePlaidLink, type PlaidLinkOptions } from './usePlaidLink';

interface Props extends PlaidLinkOptions {
  onLoadingChange?: (isLoading: boolean) => void;
}

/** Opens Plaid Link once per mount. */
export function PlaidLinkLauncher({ onLoadingChange, ...options }: Props) {
  const { isPlaidLinkLoading, openPlaidLink } = usePlaidLink(options);
  const [isOpening, setIsOpening] = useState(true);
  const hasOpened = useRef(false);

  const isLoading = isPlaidLinkLoading || isOpening;
  useEffect(() => onLoadingChange?.(isLoading), [onLoadingChange, isLoading]);

  const openOnce = useEffectEvent(async () => {
    if (hasOpened.current) return;
    // Set before the await, because opening can switch the loading flag and run the effect again.
    hasOpened.current = true;
    await openPlaidLink();
    setIsOpening(false);
  });
  useEffect(() => {
    if (!isPlaidLinkLoading) void openOnce();
  }, [isPlaidLinkLoading]);

  return null;
}
