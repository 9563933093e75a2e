/*
 * Describes the payments that an account's status can call for, as data for `describeFlows` to
 * run. A flow names the person to start as, the steps to take, the request that charges, the
 * amount by which the total changes and the sign of success. Amounts are in cents, with the
 * underscore set before them.
 */
import { collected, RESULT_PAGE } from '@qvo/features/makePayment/testing/payments';
import { describeFlows } from '@qvo/testing/faults/describeFlows';
import { confirming, opening, pressing } from '@qvo/testing/faults/steps';
import type { Flow } from '@qvo/testing/faults/walk';

const cardButton = pressing('account-state-card-cta');
const pay = confirming(pressing('continue-cta'));

/**
 * The result page can carry an `errorCode` as well, so the path alone doesn't prove a payment.
 */
const showsPaid: Flow['success'] = (app) =>
  app.getPath() === RESULT_PAGE && !app.getParams().errorCode;

/**
 * 29_98 stands for $29.98. Other flows below spread this one and replace what differs.
 */
const fees: Flow = {
  name: 'a reactivation',
  start: { phone: '2135550112' },
  steps: [cardButton, pay],
  request: 'POST /payment/mmf/charge',
  total: collected,
  change: 29_98,
  success: showsPaid,
};

/**
 * 1010_00 stands for $1,010.00, the same for both profiles.
 */
const balance = (profile: string): Flow => ({
  name: `an outstanding balance with ${profile}`,
  start: { phone: '3125550114', profile },
  steps: [cardButton, pay],
  request: 'POST /payment/outstanding-balance/charge',
  total: collected,
  change: 1010_00,
  success: showsPaid,
});

// The fees picked by hand also come to 29_98, as `change` is inherited. That flow opens the
// payment page itself, so it has no press on the card.
describeFlows([
  balance('template payments'),
  balance('legacy payments'),
  fees,
  {
    ...fees,
    name: 'a reactivation with enforced fees',
    start: { phone: '3125550113', profile: 'template payments' },
  },
  {
    ...fees,
    name: 'two membership fees picked by hand',
    start: { phone: '3125550111', profile: 'template payments', url: '/service-issues' },
    steps: [
      opening(() => ({
        pathname: '/payments/make-payment',
        params: { forceTemplateExperience: 'true', isMmfManualPay: 'true', mmfManualPayCount: '2' },
      })),
      pay,
    ],
    isRepeatable: true,
  },
]);
