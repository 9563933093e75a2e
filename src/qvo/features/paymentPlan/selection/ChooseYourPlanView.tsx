/*
 * Offers both plans as cards and carries a switch from the press to the confirmation sheet. A
 * press goes either straight to `executePlanSwitch` or through the authorization sheet, which
 * calls the same function once the user has agreed. A saved switch opens the confirmation, and
 * done, undo and dismissal leave the screen through one guarded function. A failed save goes to
 * `onError` and the user stays here.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Stack } from '@qvo/design-system/layout/Stack';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { SetPaymentPlanRequestPaymentPlanType } from '@qvo/providers/api/codegen/schemas/setPaymentPlanRequestPaymentPlanType';

import { PaymentPlanConfirmationModal } from '../PaymentPlanConfirmationModal';
import { useAutopayAuthorizationCheck } from '../useAutopayAuthorizationCheck';
import { usePlanStartMonth } from '../useGetNextBillPayStart';
import { usePaymentPlan } from '../usePaymentPlan';
import { PlanOptionCard } from './PlanOptionCard';
import { toAnalyticsPlan, usePlanSwitch } from './usePlanSwitch';

const { stacks } = getTheme().spacing;

const { PaymentPlanSelectionSwitchClickedAnalyticsEvent } = AnalyticsV2.PaymentPlanEvents;
const { PAY_IN_FULL } = SetPaymentPlanRequestPaymentPlanType;

/**
 * Supplies the texts of the authorization sheet. `onAuthorized` is the work that waits for the
 * user's consent.
 */
function useAuthorization(onAuthorized: () => void) {
  const { t } = useTranslation('paymentPlan');
  const { t: common } = useTranslation();
  return useAutopayAuthorizationCheck({
    onAuthorized,
    content: {
      title: t('autopayAuthorization.title'),
      // Runs with the agreements at hand, which may not include the autopay one. The message is
      // then rendered without a link component, so there is no link that leads nowhere.
      renderMessage: (agreements) => {
        const agreement = agreements.find(
          ({ type }) => type === AgreementType.AUTOPAY_AUTHORIZATION,
        );
        const styledLink = (
          <LinkText
            inline
            onPress={agreement?.onPress}
            testID="payment-plan-autopay-authorization-link"
          />
        );
        return (
          <Typography align="center">
            <Trans
              t={t}
              i18nKey="autopayAuthorization.message"
              components={agreement && { styledLink }}
            />
          </Typography>
        );
      },
      ctaText: t('autopayAuthorization.cta'),
      errorTitle: common('errorModalTitle'),
      errorMessage: common('errorModalMessage'),
      errorCtaText: common('errorModalButtonText'),
    },
  });
}

/** Split pay and pay in full side by side. */
export function ChooseYourPlanView({ onError }: { onError: () => void }) {
  const { t } = useTranslation('paymentPlan');
  const { logEvent } = useAnalytics();
  // The same month goes into the subtitle and the confirmation, so the two cannot name different
  // ones.
  const month = usePlanStartMonth();
  const { isOnSplitRent, splitRentOption, payInFullOption } = usePaymentPlan();
  const { modalRef, openModal, closeModal } = useModalRef();

  // Done, undo and the dismissal of the sheet all end here, one right after the other.
  const hasLeft = useRef(false);
  // A ref rather than state, because a second call can come before the next render and must
  // already see the change.
  const navigateToRentAndPayments = () => {
    if (hasLeft.current) return;
    // Has to be set before `closeModal`: the dismissal calls this function again through
    // `onClose`, and the user would otherwise go back twice.
    hasLeft.current = true;
    closeModal();
    goBackOr(Screens.RENT_AND_PAYMENTS);
  };

  // The sheet opens only after the plan is saved. An undo leaves the screen only after the old
  // plan is saved again.
  const { selectedPlan, switchedToPlan, executePlanSwitch, handleUndo, isSaving, isUndoing } =
    usePlanSwitch({ onSwitched: openModal, onUndone: navigateToRentAndPayments, onError });
  const authorization = useAuthorization(executePlanSwitch);

  // Serves both cards: `selectedPlan` is the plan the user is not on, and the button of the
  // current plan is disabled, so the press can only mean that one.
  const handleSwitchPlan = () => {
    const target_plan = toAnalyticsPlan(selectedPlan);
    void logEvent(PaymentPlanSelectionSwitchClickedAnalyticsEvent({ target_plan }));
    // Only the move to a single payment can need a new authorization. The check runs at the press,
    // so it uses what is known at that moment, and going back to split pay skips it.
    if (selectedPlan === PAY_IN_FULL && authorization.requiresAutopayReauthorization()) {
      authorization.openAuthorizationModal();
    } else {
      executePlanSwitch();
    }
  };

  // The amounts must belong to the plan just chosen, not to the current one. Until a switch is
  // saved this falls to the split option, but the confirmation uses no amounts without
  // `switchedToPlan`. After a switch to split pay, payments 0 and 1 fill the two amounts; the text
  // for paying in full uses only payment 0.
  const newOption = switchedToPlan === PAY_IN_FULL ? payInFullOption : splitRentOption;
  return (
    <>
      <Stack space={stacks.spacing_100}>
        <Typography type="page.title">{t('chooseYourPlan.title')}</Typography>
        <Typography>{t('chooseYourPlan.subtitle', { month })}</Typography>
        <PlanOptionCard
          title={t('splitRentTitle')}
          description={t('chooseYourPlan.splitRentDescription')}
          info={{
            title: t('planInfo.twoPayments.title'),
            body: t('planInfo.twoPayments.body', {
              date: splitRentOption?.payments?.[1]?.label ?? '',
            }),
            testID: 'split-rent-info-modal',
          }}
          option={splitRentOption}
          isCurrent={isOnSplitRent}
          isSaving={isSaving}
          onSwitch={handleSwitchPlan}
        />
        <PlanOptionCard
          title={t('payInFullTitle')}
          description={t('chooseYourPlan.payInFullDescription')}
          info={{
            title: t('planInfo.onePayment.title'),
            body: t('planInfo.onePayment.body'),
            testID: 'pay-in-full-info-modal',
          }}
          option={payInFullOption}
          isCurrent={!isOnSplitRent}
          isSaving={isSaving}
          onSwitch={handleSwitchPlan}
        />
      </Stack>
      {authorization.AutopayAuthorizationModal}
      <PaymentPlanConfirmationModal
        ref={modalRef}
        switchedToPlan={switchedToPlan}
        month={month}
        paymentAmount={newOption?.payments?.[0]?.amountCent}
        secondPaymentAmount={newOption?.payments?.[1]?.amountCent}
        onUndo={handleUndo}
        isUndoing={isUndoing}
        onDone={navigateToRentAndPayments}
        onClose={navigateToRentAndPayments}
      />
    </>
  );
}
