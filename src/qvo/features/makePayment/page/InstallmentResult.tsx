/*
 * Shows the result of an installment charge in a modal and, once that is closed, refreshes the
 * payment queries and leaves the page. The modal mounts hidden and is made visible by a timer,
 * which is cancelled if the component unmounts first.
 */
import { useEffect, useState } from 'react';

import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { InstallmentChargeResult } from '@qvo/providers/api/codegen/models';

import { InstallmentPaymentModal } from '../InstallmentPaymentModal';
import type { PaymentVisit } from '../submission/resultParams';

/** A phone shows one native modal at a time, so the overlay has to finish closing first. */
const OVERLAY_CLOSE_MS = 300;

interface Props {
  visit: PaymentVisit;
  result: InstallmentChargeResult;
  invalidatePaymentQueries: () => Promise<unknown>;
}

export function InstallmentResult({ visit, result, invalidatePaymentQueries }: Props) {
  const { data, moveIn, options } = visit;
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(true), OVERLAY_CLOSE_MS);
    return () => clearTimeout(timer);
  }, []);

  const close = () => {
    // Not awaited, so leaving the page does not wait for the queries.
    void invalidatePaymentQueries();
    // The route from the options counts only if it equals one of the Screens values; a missing or
    // unknown one leads to Screens.HOME.
    router.dismissTo(
      Object.values(Screens).find((path) => path === options.redirectOnSuccessRoute) ??
        Screens.HOME,
    );
  };

  return (
    <InstallmentPaymentModal
      testID="installment-payment-success-modal"
      visible={isVisible}
      onClose={close}
      fullPaymentAmount={options.amountDue}
      installments={moveIn?.installments}
      installmentDetails={result}
      card={data.activeCard ?? data.getCardsData?.default}
      isFullyPaid={moveIn?.isFullyPaid ?? false}
    />
  );
}
