/*
 * Stacks up to two optional buttons, the primary above the secondary, on an optional background.
 * While loading, a small centered spinner replaces the whole stack, so neither button can be
 * pressed.
 */
import { Button, type ButtonProps } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';

const { stacks } = getTheme().spacing;

type ButtonDescription = Pick<ButtonProps, 'label' | 'onPress' | 'testID'>;

interface Props {
  primaryButton?: ButtonDescription;
  secondaryButton?: ButtonDescription;
  /** Draws the secondary button as a link. */
  isLinkButton?: boolean;
  isLoading?: boolean;
  backgroundColor?: ColorPath;
  testID?: string;
}

/** The buttons of a confirmation page, or a spinner in their place. */
export function BottomContainer({
  primaryButton,
  secondaryButton,
  isLinkButton = false,
  isLoading,
  backgroundColor,
  testID,
}: Props) {
  // Returns before the stack is built, so `backgroundColor` and the caller's `testID` have no
  // effect while loading; the spinner carries its own fixed test ID.
  if (isLoading) {
    return (
      <Box alignX="center" padding={stacks.spacing_100}>
        <LoadingSpinner size="sm" color="light" testID="loading-indicator" />
      </Box>
    );
  }
  // The capital letter matters: JSX reads a lowercase tag as the name of a built-in element, not
  // as this variable.
  const SecondaryButton = isLinkButton ? LinkButton : Button;
  return (
    <Stack space={stacks.spacing_50} background={backgroundColor} testID={testID}>
      {primaryButton && <Button {...primaryButton} />}
      {secondaryButton && (
        <SecondaryButton color={isLinkButton ? undefined : 'secondary'} {...secondaryButton} />
      )}
    </Stack>
  );
}
