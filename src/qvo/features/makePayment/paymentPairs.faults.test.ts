/*
 * Describes four payments of one person and hands them to describePairs, together with the
 * starting point and the function that totals the money collected. The `payment` helper gives them
 * a common request pattern and success text.
 */
import { Screens } from '@qvo/navigation/types';
import { describePairs } from '@qvo/testing/faults/describePairs';
import { opening, type Step } from '@qvo/testing/faults/steps';

import { collected } from './testing/payments';
import { fromHome, openingPayment, paying, payingPart } from './testing/paymentSteps';

/**
 * The optional group lets one pattern cover both 'POST /payment/charge' and 'POST
 * /payment/mmf/charge'.
 */
const payment = (name: string, ...steps: Step[]) => ({
  name,
  steps,
  request: 'POST /payment/(mmf/)?charge',
  success: 'Payment success',
});

/** Last month's. This month's can be paid only once its first payment has been made. */
const openingSecondPayment: Step = {
  name: 'open the second payment',
  find: (app) => {
    // Looked up in the app's current person whenever the step is tried. While the row does not
    // exist, find returns undefined and the step offers nothing to press.
    const row = app.person.payments.find(
      ({ category, billPayMonth }) => category === 'REPAYMENT' && billPayMonth === '2026-02-28',
    );
    const params = { paymentId: row?.id, overrideBpMonth: row?.billPayMonth };
    return row && opening(() => ({ pathname: Screens.MAKE_PAYMENT, params })).find(app);
  },
};

describePairs({
  start: fromHome('3125550111'),
  total: collected,
  payments: [
    payment('a part of the second payment', ...payingPart(openingSecondPayment)),
    { ...payment('the second payment', openingSecondPayment, paying), ends: /second/ },
    { ...payment('the first payment', openingPayment('DOWN_PAYMENT'), paying), ends: /first|fee/ },
    payment(
      'a membership fee',
      opening(() => ({
        pathname: Screens.MAKE_PAYMENT,
        params: { forceTemplateExperience: 'true', isMmfManualPay: 'true', mmfManualPayCount: '1' },
      })),
      paying,
    ),
  ],
});
