/*
 * Shows days in a horizontal strip, under a title that follows the month of the date in the
 * middle. The measured width of the strip drives one calculation in both directions: an effect
 * turns the index of a date into a scroll offset, once, and the scroll handler turns an offset
 * back into an index to look up the month. A press only reports the id; the highlight moves when
 * the caller passes a new `selectedDate`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useDraggableScroll } from '@qvo/design-system/pickers/useDraggableScroll';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const {
  colors: { tokens },
  spacing,
} = getTheme();

const CELL = 48;
/**
 * Distance between the centers of two neighboring cells. This and `FIRST_CENTER` repeat the gap
 * and the side padding of `styles.content`; if one changes without the other, the centering and
 * the title drift further off with each cell.
 */
const STEP = CELL + spacing.spacing_50;
const FIRST_CENTER = spacing.spacing_50 + CELL / 2;
/**
 * Wider than a cell on purpose: `left` becomes (48 - 100) / 2 = -26, so the label sticks out 26 px
 * on both sides and stays centered under its day.
 */
const LABEL_WIDTH = 100;
const LABEL_HEIGHT = 20;
/** The largest texts that a cell has room for. */
const LARGEST_FONT_SCALE = 1.2;
const FADE_STOPS = [0, 0.395, 1] as const;

/** The first scroll waits until the strip has its content. */
const CENTERING_DELAY_MS = 100;
const SCROLL_EVENT_MS = 16;

const styles = createStyleSheet(() => ({
  content: {
    gap: spacing.spacing_50,
    paddingHorizontal: spacing.spacing_50,
    paddingBottom: spacing.spacing_50,
  },
  cell: { width: CELL, alignItems: 'center' },
  day: {
    base: {
      width: CELL,
      height: CELL,
      borderRadius: CELL / 2,
      borderWidth: 1,
      alignItems: 'center',
      justifyContent: 'center',
    },
    variants: {
      variant: {
        light: {
          backgroundColor: tokens['surface.subdued'],
          borderColor: tokens['border.action.default'],
        },
        dark: {
          backgroundColor: tokens['action.selection.default'],
          borderColor: tokens['border.default'],
        },
      },
      selected: { true: { backgroundColor: tokens['action.primary.pressed'] } },
    },
  },
  labelSlot: { height: LABEL_HEIGHT },
  label: {
    position: 'absolute',
    top: CELL + spacing.spacing_50,
    left: (CELL - LABEL_WIDTH) / 2,
    width: LABEL_WIDTH,
    height: LABEL_HEIGHT,
  },
  fade: {
    base: { position: 'absolute', top: 0, bottom: 0, width: 40 },
    variants: { side: { left: { left: 0 }, right: { right: 0 } } },
  },
}));

export interface DateItem {
  id: string;
  /** The day of the month. */
  day: number;
  /** The month's full name. */
  month: string;
}

interface DatePickerProps {
  dates: readonly DateItem[];
  selectedDate?: string;
  /**
   * Gets the label below its cell, and is where the strip opens if no listed date is selected.
   */
  recommendedDateId?: string;
  onDateSelect: (id: string) => void;
  /** The title until the strip has been scrolled. */
  monthLabel: string;
  recommendedLabel?: string;
  /** The color behind the strip, as "#" and six digits. */
  backgroundColor?: string;
  variant?: 'light' | 'dark';
  testID?: string;
}

interface FadeProps {
  side: 'left' | 'right';
  color: string;
  testID: string;
}

/**
 * Fades the strip out towards one edge. The two digits appended to the color are its alpha, from
 * opaque at the edge through about half to transparent, which is why the color must have exactly
 * six digits. The right side swaps start and end to mirror the left, and touches pass through to
 * the days below.
 */
const Fade = ({ side, color, testID }: FadeProps) => (
  <LinearGradient
    colors={[color, `${color}80`, `${color}00`]}
    locations={FADE_STOPS}
    start={{ x: side === 'left' ? 0 : 1, y: 0 }}
    end={{ x: side === 'left' ? 1 : 0, y: 0 }}
    pointerEvents="none"
    style={styles.resolve('fade', { side })}
    testID={testID}
  />
);

/** A strip of days under the name of their month; the caller holds the selection. */
export const DatePicker = ({
  dates,
  selectedDate,
  recommendedDateId,
  onDateSelect,
  monthLabel,
  recommendedLabel,
  backgroundColor = tokens['background.lighter'],
  variant = 'light',
  testID = 'date-picker',
}: DatePickerProps) => {
  // `monthLabel` counts on mount only. After that `handleScroll` sets the title, also during the
  // scroll that centers the strip.
  const [title, setTitle] = useState(monthLabel);
  const [stripWidth, setStripWidth] = useState(0);
  const strip = useRef<ScrollView>(null);
  const { refs } = useDraggableScroll({ outerRef: strip });
  const isCentered = useRef(false);
  const centering = useRef<ReturnType<typeof setTimeout>>(undefined);

  const indexOf = (id: string | undefined) => dates.findIndex((date) => date.id === id);
  const selectedIndex = indexOf(selectedDate);
  // A selected id that is not in the list counts as no selection. With no recommended date either,
  // this is -1 and the strip stays at its start.
  const targetIndex = selectedIndex >= 0 ? selectedIndex : indexOf(recommendedDateId);

  useEffect(() => {
    // Waits for both a width and a target, whichever comes last. The ref then blocks further runs,
    // so the strip does not jump when the user picks another day.
    if (isCentered.current || stripWidth === 0 || targetIndex < 0) return;
    isCentered.current = true;
    // Puts the center of the cell in the middle of the strip. If the spacing were 8, a step would
    // be 56 and the first center 32: in a strip of 360, index 10 gives 592 - 180 = 412, while
    // index 1 gives 88 - 180 = -92 and is held at 0.
    const x = Math.max(0, targetIndex * STEP + FIRST_CENTER - stripWidth / 2);
    centering.current = setTimeout(
      () => strip.current?.scrollTo({ x, animated: true }),
      CENTERING_DELAY_MS,
    );
  }, [stripWidth, targetIndex]);

  // Kept apart from the effect above: a cleanup there would also run when the width or the target
  // changes, and would cancel the pending scroll that `isCentered` keeps from being set again.
  useEffect(() => () => clearTimeout(centering.current), []);

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (stripWidth === 0) return;
    const center = nativeEvent.contentOffset.x + stripWidth / 2;
    const index = Math.round((center - FIRST_CENTER) / STEP);
    // Near the ends, or when the strip bounces past them, the computed index can lie outside the
    // list, so it is held to the first or last date. An empty list gives index -1, hence no month,
    // and the title stays.
    const month = dates[Math.min(Math.max(index, 0), dates.length - 1)]?.month;
    if (month !== undefined) setTitle(month);
  };

  return (
    <Stack space={spacing.stacks.spacing_100}>
      <Typography type="section.title" align="center">
        {title}
      </Typography>
      <View onLayout={({ nativeEvent }) => setStripWidth(nativeEvent.layout.width)}>
        <ScrollView
          ref={refs}
          horizontal
          showsHorizontalScrollIndicator={false}
          onScroll={handleScroll}
          scrollEventThrottle={SCROLL_EVENT_MS}
          contentContainerStyle={styles.content}
          testID={`${testID}-scroll`}
        >
          {dates.map(({ id, day }) => {
            const isSelected = id === selectedDate;
            return (
              <View key={id} style={styles.cell}>
                <Pressable
                  accessibilityRole="button"
                  aria-selected={isSelected}
                  onPress={() => onDateSelect(id)}
                  style={styles.resolve('day', { variant, selected: isSelected })}
                  testID={`${testID}-option-${day}`}
                >
                  <Typography
                    type="section.title"
                    color={isSelected ? 'tokens.text.onDark' : 'tokens.text.default'}
                    maxFontSizeMultiplier={LARGEST_FONT_SCALE}
                  >
                    {day}
                  </Typography>
                </Pressable>
                <View style={styles.labelSlot} />
                {id === recommendedDateId ? (
                  <View style={styles.label} pointerEvents="none">
                    <Typography
                      type="label.sm"
                      align="center"
                      color="tokens.text.link.inline"
                      maxFontSizeMultiplier={LARGEST_FONT_SCALE}
                    >
                      {recommendedLabel}
                    </Typography>
                  </View>
                ) : null}
              </View>
            );
          })}
        </ScrollView>
        <Fade side="left" color={backgroundColor} testID={`${testID}-left-gradient`} />
        <Fade side="right" color={backgroundColor} testID={`${testID}-right-gradient`} />
      </View>
    </Stack>
  );
};
