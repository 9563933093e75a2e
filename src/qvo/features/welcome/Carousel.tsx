/*
 * Shows a list of items as full-width pages in a horizontal scroll view and marks the current one
 * in a row of bullets. One handler serves both the scroll events and the end of the momentum: it
 * derives the nearest page from the offset, moves the bullet at once, and tells the caller only
 * when the page has come to rest.
 */
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { Box } from '@qvo/design-system/layout/Box';
import { createStyleSheet, useBreakpoint } from '@qvo/design-system/theme/styleSheet';

interface CarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  /** Of one page, in px. */
  width: number;
  /** Called when a page has come to rest. */
  onSnapToItem: (index: number, item: Item) => void;
}

const styles = createStyleSheet(({ colors, radius }) => ({
  // With the height of their content at least, so that the page scrolls where it is short.
  fill: { flexGrow: 1 },
  bullets: {
    base: { borderRadius: radius.full, backgroundColor: colors.tokens['background.dark'] },
    variants: { isSmall: { true: { backgroundColor: 'transparent' } } },
  },
  bullet: {
    base: {
      width: 8,
      height: 8,
      borderRadius: 4,
      margin: 5,
      backgroundColor: colors.tokens['icon.subdued.disabled'],
    },
    variants: { isCurrent: { true: { backgroundColor: colors.tokens['icon.subdued'] } } },
  },
}));

/** Pages to swipe through, over a row of bullets. */
export function Carousel<Item extends { id: string }>({
  data,
  renderItem,
  width,
  onSnapToItem,
}: CarouselProps<Item>) {
  const breakpoint = useBreakpoint();
  const [current, setCurrent] = useState(0);
  // The page last reported, in a ref because a change has to be visible to the very next event and
  // draws nothing. It starts at the first page, which is therefore not reported on opening.
  const resting = useRef(0);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const progress = nativeEvent.contentOffset.x / width;
    // With pages of 400 px, an offset of 620 gives 1.55 and so page 2. The bounds catch the bounce
    // at either end: of three pages, an offset of 1000 gives 2.5, which rounds to 3 and is held at
    // 2.
    const index = Math.min(Math.max(Math.round(progress), 0), data.length - 1);
    setCurrent(index);

    // Within one px, since offsets need not be whole: 799.5 at a width of 400 is half a px from
    // page 2 and counts as resting.
    const isAtRest = Math.abs(progress - index) * width < 1;
    const item = data[index];
    // Without data the index is -1 and there is no item. The last condition drops the repeats, as
    // both events may report the same resting page.
    if (!isAtRest || !item || index === resting.current) return;
    resting.current = index;
    onSnapToItem(index, item);
  };

  return (
    <Box gap={2} alignX="center" paddingBottom={2} style={styles.fill}>
      <ScrollView
        horizontal
        testID="carousel"
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        // The throttle may swallow the last of the scroll events.
        onMomentumScrollEnd={follow}
        style={[styles.fill, { width }]}
      >
        {data.map((item) => (
          <View key={item.id} style={[styles.fill, { width }]}>
            {renderItem(item)}
          </View>
        ))}
      </ScrollView>
      <Box
        direction="row"
        style={styles.resolve('bullets', { isSmall: ['xs', 'xxs'].includes(breakpoint) })}
      >
        {data.map(({ id }, index) => (
          <View key={id} style={styles.resolve('bullet', { isCurrent: index === current })} />
        ))}
      </Box>
    </Box>
  );
}
