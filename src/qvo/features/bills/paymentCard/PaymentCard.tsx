/*
 * Draws a payment as a card with a details row, an optional "Pay now" button and an optional
 * message pane below. The same inputs go to two template hooks: one gives the status line and the
 * button's state, the other the pane and the values for its text. The component formats and
 * arranges these results. Navigation is left to the parent, and leaving a callback out removes
 * that interaction.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

import { ChevronRightIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Button } from '@qvo/design-system/buttons/Button';
import { StackCard } from '@qvo/design-system/cards/StackCard';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { NudgeBanner, NudgeBannerGraphic } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';

import { BillerImage } from '../BillerImage';
import type { MultiBillPayment } from '../hub/hubPayments';
import { getNeutralPaneLook } from '../hub/paneLook';
import { isSplit } from '../hub/payNowRoute';
import type { PaymentCardInputs, PaymentSubheader } from './templates';
import { useBottomPaneTemplate, usePaymentCardTemplate } from './useCardTemplates';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * Order is the installment number: the index plus one gives "Payment 1" for a down payment and
 * "Payment 2" for a repayment, and the length gives the total. The element type includes undefined
 * so that a payment without a category can be looked up.
 */
const INSTALLMENTS: readonly (string | undefined)[] = [
  PaymentStatusFullCategory.DOWN_PAYMENT,
  PaymentStatusFullCategory.REPAYMENT,
];

interface Props extends PaymentCardInputs {
  /** Without it the card is no button. */
  onPress?: () => void;
  /** Without it there is no "Pay now" button. */
  onPayNow?: () => void;
}

/** One payment of a household bill. The template tables decide what it says. */
export function PaymentCard({ onPress, onPayNow, ...inputs }: Props) {
  const { payment } = inputs;
  const { t } = useTranslation('paymentCard');
  const { subheader, shouldShowPayNow, payNowButtonColor } = usePaymentCardTemplate(inputs);
  const { bottomPane, translationOptions } = useBottomPaneTemplate(inputs);
  const testID = `payment-card-${payment.id}`;
  // One formatted string serves both the visible amount and the button's accessibility label, so
  // the two cannot differ.
  const amount = formatDollarAmount(getCurrentAmount(payment), { showCents: false });

  // "Pay now" is a sibling of the pressable details row, not its child, so the two have separate
  // press targets. It needs both a handler from the parent and the template hook's consent. Its
  // accessibility label skips missing parts: without a biller name it holds the action, the amount
  // and the due date.
  return (
    <StackCard testID={testID}>
      <Stack space={stacks.spacing_100} padding={stacks.spacing_100}>
        <AnimatedPressable
          accessibilityRole={onPress && 'button'}
          disabled={!onPress}
          testID={`${testID}-details`}
          onPress={onPress}
        >
          <Columns space={stacks.spacing_75} alignY="center">
            <BillerImage
              imageUrl={payment.imageUrl}
              serviceType={payment.serviceType}
              size={spacing.spacing_275}
            />
            <Column gap={stacks.spacing_12_5}>
              <Columns space={stacks.spacing_50} alignY="center">
                <Column>
                  <Typography type="body.bold">{payment.billerName || 'Payment'}</Typography>
                </Column>
                <Typography type="number">{amount}</Typography>
                {onPress && (
                  <ChevronRightIcon width={20} height={20} color={colors.tokens['icon.primary']} />
                )}
              </Columns>
              <PaymentCardSubheader subheader={subheader} payment={payment} />
            </Column>
          </Columns>
        </AnimatedPressable>
        {onPayNow && shouldShowPayNow && (
          <Button
            color={payNowButtonColor}
            label={t('cta.payNow')}
            // Several cards can have the same button.
            accessibilityLabel={[
              t('cta.payNow'),
              amount,
              payment.billerName,
              formatLocalDate(payment.dueDate),
            ]
              .filter(Boolean)
              .join(', ')}
            testID={`${testID}-pay-now`}
            onPress={onPayNow}
          />
        )}
      </Stack>
      {bottomPane && (
        <PaymentBottomPane
          messageKey={bottomPane.key}
          translationOptions={translationOptions}
          backgroundColor={bottomPane.backgroundColor}
        />
      )}
    </StackCard>
  );
}

interface PaneProps extends Pick<ComponentProps<typeof NudgeBanner>, 'backgroundColor'> {
  /**
   * Not called `key`, because React keeps that prop for itself and the component would never
   * receive it.
   */
  messageKey: string;
  translationOptions: Record<string, unknown>;
}

function PaymentBottomPane({ messageKey, translationOptions, backgroundColor }: PaneProps) {
  const { t } = useTranslation('paymentCard');
  // The template's colour follows the spread of the neutral look, so it takes precedence over a
  // background set there.
  return (
    <NudgeBanner
      {...getNeutralPaneLook(false)}
      size="md"
      nested
      graphic={NudgeBannerGraphic.NONE}
      backgroundColor={backgroundColor}
    >
      {t(messageKey, translationOptions)}
    </NudgeBanner>
  );
}

/** "Scheduled | Payment 1 of 2" */
function PaymentCardSubheader({
  subheader,
  payment,
}: {
  subheader?: PaymentSubheader;
  payment: MultiBillPayment;
}) {
  const { t } = useTranslation('paymentCard');
  // `indexOf` gives -1 for a category outside the list, which becomes 0 and means there is no
  // installment number. A repayment has index 1, so it reads as 2 of 2.
  const current = INSTALLMENTS.indexOf(payment.category) + 1;
  const installmentInfo =
    current > 0 ? t('subheader.installment', { current, total: INSTALLMENTS.length }) : '';
  // Being split outranks the category: a payment that is not split reads as paid in full even if
  // its category is a down payment. A split payment of an unlisted category gets no plan text.
  const showPayInFull = !isSplit(payment);
  const plan = showPayInFull ? t('subheader.payInFull') : installmentInfo;
  // Leaves no empty row behind when there is neither a status nor a plan. Below, the divider
  // appears only if both are there.
  if (!subheader && !plan) return null;

  return (
    <Inline space={stacks.spacing_37_5}>
      {subheader && (
        <Typography type="body.md" color={subheader.color}>
          {t(subheader.key)}
        </Typography>
      )}
      {subheader && plan ? (
        <Typography type="body.md" color="tokens.text.disabled">
          |
        </Typography>
      ) : null}
      {plan ? (
        <Typography type="body.md" color="tokens.text.subdued">
          {plan}
        </Typography>
      ) : null}
    </Inline>
  );
}
