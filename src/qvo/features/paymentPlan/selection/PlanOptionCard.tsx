/*
 * Fills a plan card with a description, a fee note, a button and an info sheet. `isCurrent` turns
 * the same component into either the plan the user has, with a disabled button, or the one to
 * switch to. The sheet is opened and closed in here, while the switch itself is left to
 * `onSwitch`.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { getFeePercentageFromPricingOffer } from '@qvo/features/fees/getFeePercentageFromPricingOffer';
import { useFeeNamingContext } from '@qvo/features/fees/useFeeNamingContext';
import type { PaymentPlanOption } from '@qvo/providers/api/codegen/models';
import { formatDollarAmount } from '@qvo/utils/money';

import { PlanCard } from './PlanCard';

interface PlanOptionCardProps {
  title: string;
  description: string;
  /**
   * Spread into the sheet, so these names must match its props.
   */
  info: { title: string; body: string; testID: string };
  /**
   * A missing option becomes an empty object: the card still appears, only without payment rows.
   */
  option?: PaymentPlanOption;
  isCurrent: boolean;
  /**
   * Shows as loading only on the card that is not current, although both cards receive it.
   */
  isSaving: boolean;
  onSwitch: () => void;
}

/** A plan that the user has or can switch to, with the sheet that explains it. */
export function PlanOptionCard({
  title,
  description,
  info,
  option = {},
  isCurrent,
  isSaving,
  onSwitch,
}: PlanOptionCardProps) {
  const { t } = useTranslation('paymentPlan');
  const { feeNamingContext } = useFeeNamingContext();
  const { modalRef, openModal, closeModal } = useModalRef();
  // The note with the fee and the total appears only when this is above 0.
  const feePercent = getFeePercentageFromPricingOffer(option.billPayFeePercent);
  // Part of the test ids, which keeps two cards on one screen apart:
  // `payment-plan-selection-current-button` and `payment-plan-selection-switch-button`.
  const role = isCurrent ? 'current' : 'switch';

  return (
    <PlanCard
      title={title}
      onInfoPress={openModal}
      badge={isCurrent ? t('currentPlanLabel') : undefined}
      payments={option.payments}
      testID={`payment-plan-selection-${role}-plan-card`}
    >
      <Typography type="body.md">{description}</Typography>
      {feePercent > 0 && (
        <Typography type="body.sm" color="tokens.text.subdued">
          {t('chooseYourPlan.feeNote', {
            context: feeNamingContext,
            feePercent,
            totalAmount: formatDollarAmount(option.totalAmountCent, { showCents: false }),
          })}
        </Typography>
      )}
      <Button
        label={t(isCurrent ? 'chooseYourPlan.alreadyOnPlan' : 'chooseYourPlan.switchToPlan')}
        disabled={isCurrent}
        loading={!isCurrent && isSaving}
        onPress={onSwitch}
        testID={`payment-plan-selection-${role}-button`}
      />
      <BottomSheet
        ref={modalRef}
        variant="info"
        {...info}
        primaryButtonText={t('pifConfirmation.ctaDone')}
        onPrimaryPress={closeModal}
      />
    </PlanCard>
  );
}
