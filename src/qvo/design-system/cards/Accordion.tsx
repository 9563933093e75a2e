/*
 * Holds the open state of a collapsible section and arranges its title, icon and body, with or
 * without a card around them. A press flips the state, informs the caller and, on opening, starts
 * a timer. When that fires, the section is scrolled into view if the caller gave a scroll view.
 * The item draws header and body from the state passed down, while the outer view animates layout
 * changes and serves as the element to measure.
 */
import { useEffect, useRef, useState } from 'react';
import type { ReactNode, RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import Animated, {
  LinearTransition,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import { ChevronDownIcon } from '@qvo/assets/icons';
import { ANIMATION_DURATION, AccordionItem } from '@qvo/design-system/cards/AccordionItem';
import { Card } from '@qvo/design-system/cards/Card';
import { scrollIntoView } from '@qvo/design-system/cards/scrollIntoView';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

const TURN_MS = 100;
/** Once open, the section has its final height. */
const SETTLED_MS = ANIMATION_DURATION + 200;

interface AccordionProps {
  title: ReactNode;
  children?: ReactNode;
  /**
   * Only the initial state; changing it later neither opens nor closes the section.
   */
  defaultOpen?: boolean;
  /** Called with the new state on each press. */
  onPress?: (isOpen: boolean) => void;
  /**
   * Also drops the space between the title and the body.
   */
  renderWithoutCard?: boolean;
  /** The enclosing scroll view, to scroll an opened section into view. */
  scrollViewRef?: RefObject<ScrollView | null>;
  /** Replaces the turning chevron. */
  toggleIcon?: ReactNode;
  /** Puts the icon at the far end rather than right after the title. */
  toggleIconTopRight?: boolean;
  /**
   * Blocks presses and hides the icon, but a section that is open by default still shows its body.
   */
  disabled?: boolean;
  testID?: string;
}

const Chevron = ({ isOpen, testID }: { isOpen: boolean; testID?: string }) => {
  // Animates from the current angle, so a press in the middle of a turn reverses it smoothly.
  const turn = useDerivedValue(() => withTiming(isOpen ? -180 : 0, { duration: TURN_MS }));
  const turnStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  return (
    <Animated.View style={turnStyle} testID={testID}>
      <ChevronDownIcon />
    </Animated.View>
  );
};

/** A section whose body opens below its title. */
export const Accordion = ({
  title,
  children,
  defaultOpen = false,
  onPress,
  renderWithoutCard = false,
  scrollViewRef,
  toggleIcon,
  toggleIconTopRight = true,
  disabled = false,
  testID,
}: AccordionProps) => {
  const [isOpen, setIsOpen] = useState(defaultOpen);
  const section = useRef<View>(null);
  // Kept in a ref because it must survive renders, while changing it needs no new one.
  const settled = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this cleanup, a section removed within the delay would still run its scroll callback.
  useEffect(() => () => clearTimeout(settled.current), []);

  const showWhole = () => {
    // Checked when the timer fires, not when it is set, since either view may be gone by then.
    if (scrollViewRef?.current && section.current) {
      void scrollIntoView(scrollViewRef.current, section.current);
    }
  };

  const toggle = () => {
    // Worked out once, so that the state, the timer and the caller's callback all agree on the
    // same value.
    const opens = !isOpen;
    setIsOpen(opens);
    // Closing before the delay is over cancels the pending scroll, and reopening starts the wait
    // anew.
    clearTimeout(settled.current);
    // Waits 300 + 200 = 500 ms; measuring earlier could catch the section while it is still
    // growing.
    if (opens) settled.current = setTimeout(showWhole, SETTLED_MS);
    onPress?.(opens);
  };

  // Built once and placed in either wrapper below, so both variants behave the same.
  const item = (
    <AccordionItem
      isOpen={isOpen}
      onPress={toggle}
      disabled={disabled}
      testID={testID && `${testID}-toggle`}
      title={
        <Columns alignY="center">
          <Column sizing={toggleIconTopRight ? 'fluid' : 'content'} style={{ flexShrink: 1 }}>
            {typeof title === 'string' ? (
              <Typography type="section.title" weight="semibold">
                {title}
              </Typography>
            ) : (
              title
            )}
          </Column>
          {disabled ? null : (
            <Column sizing="content" paddingLeft={stacks.spacing_50}>
              {toggleIcon ?? <Chevron isOpen={isOpen} testID={testID && `${testID}-toggle-icon`} />}
            </Column>
          )}
        </Columns>
      }
    >
      <Box paddingTop={renderWithoutCard ? 0 : stacks.spacing_25}>
        {typeof children === 'string' ? (
          <Typography type="body.md" color="tokens.text.default">
            {children}
          </Typography>
        ) : (
          children
        )}
      </Box>
    </AccordionItem>
  );

  // The ref sits outside the optional card, so the measured frame includes the card and its
  // padding.
  return (
    <Animated.View ref={section} layout={LinearTransition.duration(ANIMATION_DURATION)}>
      {renderWithoutCard ? (
        <Box testID={testID}>{item}</Box>
      ) : (
        <Card borderRadius="xxxl" color="tokens.background.lighter" testID={testID}>
          {item}
        </Card>
      )}
    </Animated.View>
  );
};
