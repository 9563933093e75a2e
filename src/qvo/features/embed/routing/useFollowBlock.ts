import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { router } from '@qvo/navigation/router';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import type { Block } from './blockingRoutes';

/** Logs the block and replaces the screen with its page, once the screen is focused. */
export function useFollowBlock(block: Block | undefined) {
  const { logEvent } = useAnalytics();
  const isFocused = useIsFocused();

  const handleEmbedBlockingScreens = useEffectEvent(() => {
    if (block?.event) void logEvent(block.event);
    if (block?.href) router.replace(block.href);
  });
  // A block is a new object on every render, so it is compared by content.
  const content = JSON.stringify(block);
  useEffect(() => {
    if (isFocused && content) handleEmbedBlockingScreens();
  }, [isFocused, content]);
}
