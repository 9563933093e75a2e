/*
 * Shows the membership fee as a header and an amount on one line, with optional subdued text
 * below. While loading, placeholders take the place of the header and the amount, and the lower
 * lines are hidden, but a pill stays. The card draws its own background unless it is placed inside
 * another card.
 */
import type { ReactNode } from 'react';

import { InfoCircleIcon } from '@qvo/assets/icons';
import { IconButton } from '@qvo/design-system/buttons/IconButton';
import { LoadingPaymentCardAmount } from '@qvo/design-system/cards/LoadingPaymentCardAmount';
import { LoadingPaymentCardText } from '@qvo/design-system/cards/LoadingPaymentCardText';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

export interface MembershipPaymentCardProps {
  membershipHeader: string;
  /** The formatted fee. */
  membershipPaymentText?: string;
  membershipPaymentAdditionalText?: string;
  subtext?: string;
  additionalSubtext?: string;
  /**
   * Without this handler the info icon is not shown.
   */
  onPressIcon?: () => void;
  isLoading?: boolean;
  pill?: ReactNode;
  /** For use inside another card. */
  noBackground?: boolean;
}

/**
 * The const assertion keeps the token names as literal types; as plain strings they could fail to
 * match the props of Box.
 */
const card = {
  background: 'tokens.background.lighter',
  radius: 'xxl',
  paddingX: stacks.spacing_100,
} as const;

/**
 * The text may be missing: the second line renders this even without a subtext, which holds the
 * left column so that the additional text stays on the right.
 */
const Subdued = ({ children }: { children?: string }) => (
  <Typography type="body.md" color="tokens.text.subdued">
    {children}
  </Typography>
);

export const MembershipPaymentCard = ({
  membershipHeader,
  membershipPaymentText,
  membershipPaymentAdditionalText,
  subtext,
  additionalSubtext,
  onPressIcon,
  isLoading = false,
  pill,
  noBackground = false,
}: MembershipPaymentCardProps) => {
  // Either text is enough to open the second line, and loading hides it whatever the texts are.
  const hasSecondLine = !isLoading && Boolean(subtext || membershipPaymentAdditionalText);
  // Spreading false adds nothing, so with noBackground the Box keeps just its vertical padding.
  // The second line is then indented and leaves out the additional payment text. The optional
  // strings are tested with a ternary because && would hand an empty string straight to the Box,
  // and React Native expects strings inside a Text.
  return (
    <Box {...(!noBackground && card)} paddingY={stacks.spacing_50}>
      <Columns alignX="between" alignY="center" space={stacks.spacing_50}>
        {isLoading ? (
          <LoadingPaymentCardText />
        ) : (
          <Stack horizontal space={stacks.spacing_25} align="center">
            <Typography type="header.sm">{membershipHeader}</Typography>
            {onPressIcon && (
              <IconButton
                size="sm"
                Icon={InfoCircleIcon}
                testID="membership-fee-modal-icon"
                accessibilityLabel="Button"
                accessibilityHint="Learn more about Membership fees"
                onPress={onPressIcon}
              />
            )}
          </Stack>
        )}
        {pill}
        {isLoading && <LoadingPaymentCardAmount />}
        {!isLoading && membershipPaymentText ? (
          <Typography align="right">{membershipPaymentText}</Typography>
        ) : null}
      </Columns>
      {hasSecondLine && (
        <Columns alignX="between" paddingLeft={noBackground ? stacks.spacing_50 : 0}>
          <Subdued>{subtext}</Subdued>
          {noBackground ? null : <Subdued>{membershipPaymentAdditionalText}</Subdued>}
        </Columns>
      )}
      {!isLoading && additionalSubtext ? <Subdued>{additionalSubtext}</Subdued> : null}
    </Box>
  );
};
