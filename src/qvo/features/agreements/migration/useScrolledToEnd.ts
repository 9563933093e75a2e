import { useState } from 'react';
import type { ScrollViewProps } from 'react-native';

const END_DISTANCE = 50;

/** Whether the user has seen the end of a scroll view. Spread `scrollViewProps` onto it. */
export function useScrolledToEnd() {
  const [contentHeight, setContentHeight] = useState(0);
  const [viewportHeight, setViewportHeight] = useState(0);
  const [hasReachedEnd, setHasReachedEnd] = useState(false);

  const scrollViewProps = {
    scrollEventThrottle: 16,
    onContentSizeChange: (_width, height) => setContentHeight(height),
    onLayout: ({ nativeEvent }) => setViewportHeight(nativeEvent.layout.height),
    onScroll: ({ nativeEvent }) => {
      const remaining = contentHeight - viewportHeight - nativeEvent.contentOffset.y;
      if (remaining < END_DISTANCE) setHasReachedEnd(true);
    },
  } satisfies ScrollViewProps;

  const isMeasured = contentHeight > 0 && viewportHeight > 0;
  // Content that overflows by its padding alone looks complete, so nobody would scroll it.
  const startsAtEnd = contentHeight - viewportHeight < END_DISTANCE;
  return { scrollViewProps, hasSeenEnd: isMeasured && (startsAtEnd || hasReachedEnd) };
}
