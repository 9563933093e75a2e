/*
 * Builds the payment row once, then wraps it in a pressable only if the row can take a press.
 * Extra content and the buttons come after it, outside that pressable, so tapping a button does
 * not also press the row. The box has no state, and each handler comes from the caller.
 */
import type { ReactNode } from 'react';

import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { ListItem } from '@qvo/design-system/cards/ListItem';
import { Box } from '@qvo/design-system/layout/Box';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';

import { PaymentAmount } from './payments/PaymentAmount';
import { PaymentLabel } from './payments/PaymentLabel';

const { stacks } = getTheme().spacing;

interface Cta {
  label: string;
  onPress: () => void;
  /**
   * When left out, the primary button falls back to 'cta' and the secondary one to
   * 'secondary-cta', whatever the row's own `testID` is.
   */
  testID?: string;
}

interface Props {
  label: string;
  /** Already formatted. */
  amount: string;
  leadingIcon?: ReactNode;
  caption?: string;
  /**
   * Turns off the press on the row and is passed on to the amount. The buttons below do not depend
   * on it.
   */
  interactive?: boolean;
  /** A subdued row takes no press. */
  subdued?: boolean;
  /**
   * Used only while the row is interactive and not subdued; otherwise the row is drawn without a
   * pressable around it.
   */
  onPress?: () => void;
  /**
   * Sits between the row and the buttons and gets no padding from this box, so it must bring its
   * own.
   */
  additionalContent?: ReactNode;
  /**
   * Leaving out `variant` is the same as 'button'.
   */
  primaryCTA?: Cta & { variant?: 'button' | 'link' };
  secondaryCTA?: Cta;
  testID?: string;
}

/** One payment in a box, with its buttons below it. */
export function PaymentItemDisplay({
  label,
  amount,
  leadingIcon,
  caption,
  interactive = true,
  subdued = false,
  onPress,
  additionalContent,
  primaryCTA,
  secondaryCTA,
  testID,
}: Props) {
  // The padding is inside the pressable, so the whole row is tappable.
  const row = (
    <Box padding={stacks.spacing_100}>
      <ListItem
        leading={leadingIcon}
        leadingSize="sm"
        content={
          <PaymentLabel
            label={label}
            caption={caption}
            subdued={subdued}
            labelTestID={testID && `${testID}-label`}
            captionTestID={testID && `${testID}-caption`}
          />
        }
        trailing={<PaymentAmount amount={amount} interactive={interactive} subdued={subdued} />}
        testID={testID}
      />
    </Box>
  );

  // The bottom margin depends on what comes last. A primary button alone gets spacing_100, while a
  // link at the bottom, whether it is the primary or the secondary action, gets spacing_25.
  return (
    <Box
      radius="lg"
      background={subdued ? 'tokens.surface.subdued' : 'tokens.surface.default'}
      border={subdued ? undefined : 'tokens.border.subdued'}
    >
      {onPress && interactive && !subdued ? (
        <AnimatedPressable
          accessibilityRole="button"
          onPress={onPress}
          testID={testID && `${testID}-pressable`}
        >
          {row}
        </AnimatedPressable>
      ) : (
        row
      )}
      {additionalContent}
      {(primaryCTA || secondaryCTA) && (
        <Box
          paddingX={stacks.spacing_100}
          marginBottom={
            secondaryCTA || primaryCTA?.variant === 'link' ? stacks.spacing_25 : stacks.spacing_100
          }
        >
          {primaryCTA && (
            <PrimaryCta
              {...primaryCTA}
              // Several rows can have the same button.
              accessibilityLabel={[primaryCTA.label, amount, label].join(', ')}
            />
          )}
          {secondaryCTA && (
            <LinkButton {...secondaryCTA} testID={secondaryCTA.testID ?? 'secondary-cta'} />
          )}
        </Box>
      )}
    </Box>
  );
}

/**
 * Takes `variant` out of the props so that the rest can be spread onto either kind of button. The
 * accessibility label arrives ready-made: a button "Pay now" for an amount of "$500" labeled
 * "Rent" reads as "Pay now, $500, Rent".
 */
function PrimaryCta({
  variant,
  testID = 'cta',
  ...button
}: NonNullable<Props['primaryCTA']> & { accessibilityLabel: string }) {
  if (variant !== 'link') return <Button {...button} testID={testID} />;
  return (
    <Box testID="cta-container">
      <Divider />
      <LinkButton {...button} testID={testID} />
    </Box>
  );
}
