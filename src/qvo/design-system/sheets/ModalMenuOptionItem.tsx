/*
 * Renders a menu row with an icon, a label and a chevron, and runs the row's action when pressed.
 * If the action returns a promise, the row is disabled and shows a spinner in place of the chevron
 * until the promise settles. The busy state belongs to the single row, so it does not disable the
 * others in the menu.
 */
import { useState, type ReactNode } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useAnalyticsScreenViewEventName } from '@qvo/analytics/screenViews/screenViewEventName';
import { ChevronRightIcon } from '@qvo/assets/icons';
import type { Drawing } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { CircleIcon } from '@qvo/design-system/buttons/CircleIcon';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

export interface ModalMenuOptionItemProps {
  label: ReactNode;
  icon: Drawing;
  /** May be async, such as a sign-out; the row waits for it. */
  onPress: () => unknown;
  /** Logged before the action runs. */
  analyticsEventToFireOnPress?: string;
  testID?: string;
}

/** One row of a menu sheet. */
export const ModalMenuOptionItem = ({
  label,
  icon,
  onPress,
  analyticsEventToFireOnPress,
  testID,
}: ModalMenuOptionItemProps) => {
  const { logEvent } = useAnalytics();
  const screen = useAnalyticsScreenViewEventName();

  const [isBusy, setIsBusy] = useState(false);

  const handlePress = async () => {
    if (analyticsEventToFireOnPress) {
      // Without a screen name the event gets empty parameters instead of `screen: undefined`.
      logEvent(analyticsEventToFireOnPress, screen ? { screen } : {});
    }
    const action = onPress();
    // A synchronous action is finished by now, so its row never shows the spinner.
    if (!(action instanceof Promise)) return;
    // Nothing is awaited before this point, so the row turns busy within the same press that
    // started the action.
    setIsBusy(true);
    try {
      await action;
    } finally {
      // Also runs when the promise rejects; otherwise a failed action would leave the row disabled
      // for good.
      setIsBusy(false);
    }
  };

  return (
    <AnimatedPressable
      testID={testID}
      accessibilityRole="button"
      disabled={isBusy}
      onPress={() => void handlePress()}
    >
      <Columns space={4} alignY="center" paddingY={4}>
        <Column sizing="content">
          <CircleIcon icon={icon} testID={testID && `${testID}-icon`} />
        </Column>
        <Column>
          <Typography type="button">{label}</Typography>
        </Column>
        <Column sizing="content" alignX="right">
          {isBusy ? (
            <LoadingSpinner size="xs" testID={testID && `${testID}-loading`} />
          ) : (
            <ChevronRightIcon color={getTheme().colors.tokens['icon.primary']} />
          )}
        </Column>
      </Columns>
    </AnimatedPressable>
  );
};
