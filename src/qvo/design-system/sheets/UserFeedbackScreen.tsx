/*
 * Fills a page with a feedback icon, title and message, with one or two buttons below. The buttons
 * sit outside the scroll view, so a long message scrolls and does not push them away, while short
 * content is centered because the scroll container grows to the available height. It works on its
 * own or inside `UserFeedbackModal`, which passes a ready message element and an `onCtaPress` that
 * also closes the modal.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { SecondaryCta } from '@qvo/design-system/sheets/SecondaryCta';
import { useCtaAction } from '@qvo/design-system/sheets/useCtaAction';
import type { CtaAction } from '@qvo/design-system/sheets/useCtaAction';
import { UserFeedbackIcon } from '@qvo/design-system/sheets/UserFeedbackIcon';
import type { UserFeedbackType } from '@qvo/design-system/sheets/UserFeedbackIcon';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { TypographyProps } from '@qvo/design-system/theme/Typography';

const { spacing } = getTheme();

export interface UserFeedbackScreenProps {
  type?: UserFeedbackType;
  title?: ReactNode;
  /**
   * A string gets the typography, alignment and test ID set here; any other node is rendered
   * untouched.
   */
  message?: ReactNode;
  ctaText?: string;
  /** The primary button shows a spinner until this settles. */
  onCtaPress?: CtaAction;
  testID?: string;
  /** Type of a string message, by default `body`. */
  messageTypographyType?: TypographyProps['type'];
  messageAlign?: TypographyProps['align'];
  /** px. Default 64. */
  iconSize?: number;
  /** Shows only together with `onSecondaryCtaPress`. */
  secondaryCtaText?: string;
  /**
   * Called directly, without the spinner or the running state of the primary button.
   */
  onSecondaryCtaPress?: () => void;
  useSecondaryLinkButton?: boolean;
  /** Rendered instead of the type's icon. */
  CustomIcon?: ReactNode;
}

/** The result of an action as a full page. */
export const UserFeedbackScreen = ({
  type,
  title,
  message,
  ctaText,
  onCtaPress,
  testID,
  messageTypographyType = 'body',
  messageAlign,
  iconSize = 64,
  secondaryCtaText,
  onSecondaryCtaPress,
  useSecondaryLinkButton = false,
  CustomIcon,
}: UserFeedbackScreenProps) => {
  // The button gets `run` instead of `onCtaPress`, so the hook can follow the action and ignore a
  // second press while it is still running.
  const { isRunning, run } = useCtaAction(onCtaPress);
  // The bottom padding clears the system bar but never drops below `spacing_300`. If that were 24
  // and `spacing_100` were 8, an inset of 34 would give 42, and an inset of 0 would give 24.
  const insets = useSafeAreaInsets();
  // Inside `UserFeedbackModal` the `testID` already ends in "-page", so a modal called "feedback"
  // has a button called "feedback-page-cta-button".
  const idOf = (part: string) => testID && `${testID}-${part}`;
  return (
    <Stack
      testID={testID}
      background="tokens.background.lighter"
      width="100%"
      height="100%"
      paddingX={6}
      paddingTop={12}
      style={{ paddingBottom: Math.max(spacing.spacing_300, insets.bottom + spacing.spacing_100) }}
    >
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
        <Stack space={4} paddingY={4}>
          <Box alignX="left">{CustomIcon ?? <UserFeedbackIcon type={type} size={iconSize} />}</Box>
          <Typography type="hero.lg">{title}</Typography>
          {typeof message === 'string' && message ? (
            <Typography type={messageTypographyType} align={messageAlign} testID={idOf('message')}>
              {message}
            </Typography>
          ) : (
            message
          )}
        </Stack>
      </ScrollView>
      <Box width="100%">
        <Button label={ctaText} onPress={run} loading={isRunning} testID={idOf('cta-button')} />
        {!!secondaryCtaText && onSecondaryCtaPress && (
          <Box paddingTop={3}>
            <SecondaryCta
              label={secondaryCtaText}
              onPress={onSecondaryCtaPress}
              testID={idOf('secondary-cta-button')}
              asLink={useSecondaryLinkButton}
            />
          </Box>
        )}
      </Box>
    </Stack>
  );
};
