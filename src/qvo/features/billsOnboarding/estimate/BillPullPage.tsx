/*
 * Shows a spinner while the onboarding type and any embed prefill load, then redirects. A prefill
 * with an amount, a due date and no estimate mark goes to confirmation; anything less goes to the
 * estimate screens, with the known parts as params.
 */
import type { Href } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { FullScreenLoadingSpinnerWithText } from '@qvo/design-system/buttons/FullScreenLoadingSpinnerWithText';
import { Redirect } from '@qvo/navigation/Redirect';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useEmbedGetPrefill } from '@qvo/providers/embed/useEmbedGetPrefill';

/** Leads to the bill that the partner has sent, or else to the screens that estimate it. */
export function BillPullPage() {
  const { t } = useTranslation('multiBill');
  const screens = useOnboardingScreens();
  const { isInBillsEmbedOnboarding, isInBillsOaOnboarding, isLoading } = useBillsOnboarding();
  // The argument turns true only after loading has shown that this is the embed onboarding.
  const prefill = useEmbedGetPrefill(!isLoading && isInBillsEmbedOnboarding);

  const getTarget = (): Href => {
    const { amountDue, dateDue = '', isBillEstimated } = prefill.data?.resident ?? {};
    const amount = String(amountDue ?? '');
    const billerName = prefill.data?.property?.name ?? '';
    // An amount of 0 counts as missing here, yet it still travels on as the text '0', while an
    // absent one becomes an empty text.
    if (amountDue && dateDue && !isBillEstimated) {
      return {
        pathname: screens.ONBOARDING_BILLS_CONFIRMATION,
        params: { billerName, balance: amount, dueDate: dateDue },
      };
    }
    return {
      pathname: isInBillsOaOnboarding
        ? screens.ONBOARDING_BILLS_ESTIMATE_AMOUNT
        : screens.ONBOARDING_BILLS_ESTIMATE_DUE_DATE,
      params: { billerName, prefillAmountDue: amount, prefillDueDate: dateDue },
    };
  };

  return (
    <>
      <FullScreenLoadingSpinnerWithText text={t('billPull.title')} />
      {!isLoading && !prefill.isLoading && <Redirect href={getTarget()} />}
    </>
  );
}
