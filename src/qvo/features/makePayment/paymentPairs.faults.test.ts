import { Screens } from '@qvo/navigation/types';
import { describePairs } from '@qvo/testing/faults/describePairs';
import { opening, type Step } from '@qvo/testing/faults/steps';

import { collected } from './testing/payments';
import { as, openingPayment, paying, payingPart } from './testing/paymentSteps';

const payment = (name: string, ...steps: Step[]) => ({
  name,
  steps,
  request: 'POST /payment/(mmf/)?charge',
  success: 'Payment success',
});

describePairs({
  start: as('3125550111'),
  total: collected,
  payments: [
    payment('a part of the second payment', ...payingPart),
    { ...payment('the second payment', openingPayment('REPAYMENT'), paying), ends: /second/ },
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
