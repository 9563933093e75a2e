/*
 * Lays out how a bill will be paid: its amount, its plan with the schedule, and the payment
 * method, above a continue button. It is purely presentational: amounts, steps and actions come in
 * as props, and nothing is fetched or saved here. The caller decides what can be edited, because
 * leaving out a row's action removes both its press and its link styling. Amounts arrive in cents
 * and are formatted on the way out.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

import { FullBillIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PAYMENT_PLAN } from '@qvo/features/billConnect/PAYMENT_PLAN';
import { SettingCard, SettingValue } from '@qvo/features/billConnect/SettingCard';
import { RentTracker } from '@qvo/features/rentTracker/RentTracker';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { formatDollarAmount } from '@qvo/utils/money';

import { PaymentMethodCard } from './PaymentMethodCard';

const { stacks } = getTheme().spacing;

interface Props {
  /**
   * In cents, so 150000 stands for a bill of 1,500 dollars.
   */
  billAmountCents: number;
  /**
   * Chooses the plan's text and the schedule's bullets but doesn't touch `paymentSteps`, so the
   * caller has to pass steps that fit the plan.
   */
  planType: PAYMENT_PLAN;
  /**
   * Derived from the tracker's own props, so a change to its step type surfaces here as a type
   * error at the callers.
   */
  paymentSteps: ComponentProps<typeof RentTracker>['paymentSteps'];
  /** Without a card or funds, the payment method card is left out. */
  paymentMethod?: WalletCard;
  /**
   * Leaving this out equals a balance of 0. A balance of 2500 without a card is enough to show the
   * payment method card.
   */
  orvaFunds?: { balanceCents: number };
  /** These two rows are links only when they have an action. */
  onBillAmountPress?: () => void;
  onPaymentPlanPress?: () => void;
  /**
   * Required, unlike the two above: the payment method card has an action whenever it is shown.
   */
  onPaymentMethodPress: () => void;
  onContinue?: () => void;
  /**
   * Prefix for the ids of the parts; with the default, the button becomes
   * `review-payment-plan-continue`.
   */
  testID?: string;
}

/** A bill's amount, its payment plan with the schedule, and what will be charged. */
export function ReviewPaymentPlan({
  billAmountCents,
  planType,
  paymentSteps,
  paymentMethod,
  orvaFunds,
  onBillAmountPress,
  onPaymentPlanPress,
  onPaymentMethodPress,
  onContinue,
  testID = 'review-payment-plan',
}: Props) {
  // ReviewPaymentPlanPage uses the same key prefix to build the step titles, so the schedule's
  // texts live beside these.
  const { t } = useTranslation('multiBill', { keyPrefix: 'phase1.reviewPaymentPlan' });
  // Any other plan is treated as pay in full, with that text and no bullets in the schedule.
  const isSplitPay = planType === PAYMENT_PLAN.SPLIT_PAY;

  return (
    <Page backgroundColor="lighter" testID={testID}>
      <Page.Content gap={stacks.spacing_150}>
        <Typography type="hero.md" testID={`${testID}-title`}>
          {t('title')}
        </Typography>
        <Stack space={stacks.spacing_75}>
          <SettingCard
            Icon={FullBillIcon}
            label={t('billAmount')}
            value={
              <SettingValue
                isLink={Boolean(onBillAmountPress)}
                testID={`${testID}-bill-amount-value`}
              >
                {formatDollarAmount(billAmountCents)}
              </SettingValue>
            }
            onPress={onBillAmountPress}
            testID={`${testID}-bill-amount-card`}
            tileTestID={`${testID}-bill-amount-tile`}
            rowTestID={`${testID}-bill-amount`}
          />
          <SettingCard
            Icon={FullBillIcon}
            label={t('paymentPlan')}
            value={
              <SettingValue isLink={Boolean(onPaymentPlanPress)}>
                {t(isSplitPay ? 'splitPay' : 'payInFull')}
              </SettingValue>
            }
            onPress={onPaymentPlanPress}
            testID={`${testID}-payment-plan`}
            tileTestID={`${testID}-payment-plan-tile`}
            rowTestID={`${testID}-payment-plan-header`}
          >
            <RentTracker
              paymentSteps={paymentSteps}
              subtitle={t('estimatedPaymentSchedule')}
              bulletType={isSplitPay ? 'solid' : 'none'}
              hideHeader
              renderWithoutCard
              testID={`${testID}-schedule`}
            />
          </SettingCard>
          <PaymentMethodCard
            card={paymentMethod}
            fundsCents={orvaFunds?.balanceCents ?? 0}
            onPress={onPaymentMethodPress}
            testID={`${testID}-payment-method`}
          />
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="lighter">
        <Button label={t('continueCta')} onPress={onContinue} testID={`${testID}-continue`} />
      </Page.Footer>
    </Page>
  );
}
