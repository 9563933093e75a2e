/*
 * Shows the make-payment page for a payment that is resolved without a template, and hands visits
 * with enforced membership fees over to the template experience. The standalone screen reads the
 * context and holds it while a payment is busy. The inner component turns that context into
 * options and texts for the page, which gets `onBusyChange` to report its busy state back up.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useHeldValue } from '@qvo/utils/useHeldValue';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import {
  useMakePaymentContext,
  type MakePaymentTemplateContext,
} from './data/useMakePaymentContext';
import { getLegacyDescription, getLegacyOptions } from './legacy/resolveLegacyVisit';
import { MakePaymentPage } from './page/MakePaymentPage';
import { useForgetRepaymentDateOnLeave } from './repaymentDate';

interface Props {
  /** The one that the choice of the screen came from: a newer one could have nothing due here. */
  context: MakePaymentTemplateContext;
  onBusyChange: (isBusy: boolean) => void;
}

/** Works out the payment without a template. */
export function LegacyMakePayment({ context, onBusyChange }: Props) {
  const { t } = useTranslation('makePayment');
  const params = useTextParams();
  const isFocused = useIsFocused();

  // Only the template screen can collect enforced membership fees.
  const needsTemplate =
    context.data.shouldHandleMmfEnforcement && !context.searchParams.forceTemplateExperience;
  // As an effect event this sees the params of the latest render, so they need not be dependencies
  // that would trigger another redirect. `replace` keeps the abandoned screen out of the back
  // history.
  const redirect = useEffectEvent(() =>
    router.replace({
      pathname: Screens.MAKE_PAYMENT,
      params: { ...params, forceTemplateExperience: 'true' },
    }),
  );
  // Waits for focus, so that a screen lying under another one does not navigate. The param set by
  // the redirect is the one that `needsTemplate` checks.
  useEffect(() => {
    if (needsTemplate && isFocused) redirect();
  }, [needsTemplate, isFocused]);

  // Keeps the legacy pay page from rendering while the redirect is under way.
  if (needsTemplate) return <FullScreenLoadingSpinner />;
  return (
    <MakePaymentPage
      context={context}
      options={getLegacyOptions(context, t)}
      title={t('screen.title')}
      description={getLegacyDescription(context, t)}
      onBusyChange={onBusyChange}
    />
  );
}

/** The legacy screen alone. */
export function MakePaymentScreen() {
  const [isBusy, setIsBusy] = useState(false);
  const context = useHeldValue(useMakePaymentContext(), isBusy);
  useForgetRepaymentDateOnLeave();
  return <LegacyMakePayment context={context} onBusyChange={setIsBusy} />;
}
