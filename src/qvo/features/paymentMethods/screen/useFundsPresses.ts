/*
 * Handles the presses on the funds card. Each one logs a click first and then warns through
 * `onWarning` or navigates. Open agreements, and for adding funds an education screen not yet
 * seen, divert the user to the education screen, with the intended destination passed along as a
 * route parameter. The balance limits come from the validation hook and the seen flag from a
 * store.
 */
import { Analytics } from '@varno/analytics';
import { usePathname } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType, OrvaFundsScreenType, PaymentMethodsEvents } from '@qvo/analytics/eventValues';
import { useWalletImprovementsEducationScreen } from '@qvo/experimentation';
import { useFundsEduStore } from '@qvo/stores/useFundsEduStore';
import { useWalletValidation } from '@qvo/providers/api/hooks/useWalletValidation';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { WalletEligibility } from '@qvo/providers/api/codegen/models';
import { IneligibilityReasonCode } from '@qvo/providers/api/codegen/schemas/ineligibilityReasonCode';
import { formatDollarAmount } from '@qvo/utils/money';

export interface FundsWarning {
  title: string;
  message: string;
}

interface Options {
  total: number;
  eligibility?: WalletEligibility;
  onWarning: (warning: FundsWarning) => void;
}

/** Where the three presses of the Orva Funds card lead. */
export function useFundsPresses({ total, eligibility, onWarning }: Options) {
  const { t } = useTranslation('paymentMethods');
  const { logEvent } = useAnalytics();
  const { fundsBalanceMaximum, fundsBalanceMinimum } = useWalletValidation();
  const { hasSeenFundsEdu, markAsSeen } = useFundsEduStore();
  const { isWalletImprovementsEducationScreenEnabled } = useWalletImprovementsEducationScreen();
  // The flag travels as a route parameter, hence the text 'true' or 'false' instead of a boolean.
  const fromSettings = String(usePathname().includes('/settings/'));
  const needsAgreements = eligibility?.reasons?.some(
    ({ code }) => code === IneligibilityReasonCode.TOS,
  );

  const logClick = (properties: Record<string, string>) =>
    void logEvent(Analytics.Events.PAYMENT_METHODS_CLICKED, properties);

  const openEducation = (params?: Record<string, string>) =>
    router.navigate({
      pathname: isWalletImprovementsEducationScreenEnabled
        ? Screens.ORVA_FUNDS_EDUCATION_REFRESH
        : Screens.ORVA_FUNDS_EDUCATION,
      params: { ...params, fromSettings },
    });
  const askForAgreements = (redirectOnSuccessRoute: string) =>
    openEducation({ agreementsRequired: 'true', redirectOnSuccessRoute });

  const onAddFundsPress = () => {
    logClick({ object_name: ObjectType.ADD_FUNDS });
    // A total equal to the maximum already warns: with a maximum of 500, a total of 500 is stopped
    // and 499 goes on. The test for zero lets an empty balance through even if the maximum is 0.
    if (total !== 0 && total >= fundsBalanceMaximum) {
      const amount = formatDollarAmount(fundsBalanceMaximum, { showCents: false });
      return onWarning({
        title: t('addMaxAmountModalTitle'),
        message: t('addMaxAmountModalBody', { amount }),
      });
    }
    if (needsAgreements) return askForAgreements(Screens.ADD_FUNDS);
    if (!hasSeenFundsEdu) return openEducation({ continueToScreen: Screens.ADD_FUNDS });
    router.navigate({ pathname: Screens.ADD_FUNDS, params: { fromSettings } });
  };

  const onWithdrawFundsPress = () => {
    logClick({ object_name: PaymentMethodsEvents.WITHDRAW });
    // Agreements come before the balance check here, the reverse of adding funds. A user with an
    // empty balance and open agreements is therefore sent to the agreements and sees no warning.
    if (needsAgreements) return askForAgreements(Screens.WITHDRAW_FUNDS);
    // A total equal to the minimum warns too: with a minimum of 0, a total of 0 can't be
    // withdrawn.
    if (total <= fundsBalanceMinimum) {
      return onWarning({
        title: t('withdrawZeroAmountModalTitle'),
        message: t('withdrawZeroAmountModalBody'),
      });
    }
    // Getting this far counts as having seen the education, so a later press on adding funds skips
    // that step.
    markAsSeen();
    router.navigate(Screens.WITHDRAW_FUNDS);
  };

  const onInfoPress = () => {
    logClick({
      object_name: PaymentMethodsEvents.ORVA_FUNDS_HELP,
      screen_type: needsAgreements ? OrvaFundsScreenType.TC : OrvaFundsScreenType.DEFAULT,
    });
    openEducation();
  };

  return { onAddFundsPress, onWithdrawFundsPress, onInfoPress };
}
