import { act, fireEvent, screen } from '@testing-library/react-native';

import {
  allowRequests,
  beginSignUp,
  getSent,
  openScreen,
  press,
  signUp,
  wait,
} from '@qvo/testing/signUp';
import type { ChallengePageProps } from '@qvo/features/payments/challenge/contract';
import { HttpError, OrvaError } from '@qvo/providers/api/errors';
import { resetAuthenticatedStores } from '@qvo/stores/createAuthenticatedStore';

import { moveInSchedule } from '../testing/schedule';
import { getLoanSchedule } from './loanSchedule';
import { getReviewAmounts } from './reviewAmounts';
import { ReviewAndPayScreen } from './ReviewAndPayScreen';

const mockPage: { shown?: ChallengePageProps } = {};

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/features/payments/challenge/ChallengePage', () => ({
  ChallengePage: (props: ChallengePageProps) => {
    mockPage.shown = props;
    return null;
  },
}));

const PLACE = '/onboarding/review-and-pay';
const SUCCESS = '/onboarding/payment-success';
const DENIED = '/onboarding/denied';
const CHANGE_CARD = '/onboarding/change-card';
const NEW_FLOW = 'move-in-new-payment-flow';
const SHARED_CHALLENGE = 'three-d-secure-hook-consolidation';
const ACCEPT = '/offer/o/accept';
const PAY = '/payment/ba/pay-now';
const snag = 'Oops, we hit a snag.';

const connection = {
  categoryType: 'MOVE_IN',
  status: 'PENDING',
  offerState: 'APPROVED',
  offerId: 'o',
  billerConnection: { billerAccountPublicId: 'ba' },
};
const account = (more: object = {}, others: object[] = []) => ({
  customer: {},
  productConnections: [{ ...connection, ...more }, ...others],
});
const challenge = {
  stripe3dsRequired: true,
  stripeChallengeUrl: 'https://bank.example/ask',
  stripe3dsAuthId: 7,
};
const refused = (code: string) => new OrvaError({ code, message: `${code} in words` });
const status = { isPaid: false, isDown: false };

const open = () => openScreen(ReviewAndPayScreen, PLACE, [SUCCESS, DENIED, CHANGE_CARD]);
const pay = () => press('review-and-pay-button');
const agree = () => press('review-and-pay-agreement-checkbox');
const getPaths = () => getSent().map(([path]) => path);
const countCharges = () => getSent(PAY).length;

beforeEach(async () => {
  jest.clearAllMocks();
  resetAuthenticatedStores();
  await beginSignUp();
  signUp.product = { categoryType: 'MOVE_IN' };
  signUp.flags = ['move-in-v2', NEW_FLOW, SHARED_CHALLENGE];
  Object.assign(status, { isPaid: false, isDown: false });
  Object.assign(signUp.answers, {
    'GET /account': account(),
    'GET /offer/o': { selectedInstallmentOption: 'key-FULL' },
    'GET /wallet/cards': { default: { cardType: 'debit', cardMask: '5556' } },
    'GET /account/agreements/preview': {
      agreements: [{ type: 'MOVE_IN_INITIAL_PAYMENT_AUTHORIZATION', version: 1, url: '' }],
    },
    'GET /payment/ba/status': ({ params }: { params?: { isActivity?: boolean } }) => {
      if (!params?.isActivity) return moveInSchedule;
      if (status.isDown) throw new Error('offline');
      return [{ category: 'DOWN_PAYMENT', status: status.isPaid ? 'COMPLETE' : 'SCHEDULED' }];
    },
  });
  allowRequests(
    'GET /bill/ba',
    'GET /offer/o/pricing',
    'GET /offer/o2',
    'GET /offer/o2/pricing',
    'POST /account/agreements',
    'POST /offer/o/accept',
    'POST /offer/o2/accept',
    'POST /payment/ba/pay-now',
  );
});

it('accepts and pays once for two presses, and tells what was taken', async () => {
  const app = await open();
  const button = screen.getByTestId('review-and-pay-button');
  expect(button).toHaveTextContent('Pay $401.00');
  await act(async () => {
    button.props.onClick();
    button.props.onClick();
  });
  await wait();
  const amount = { categoryType: 'MOVE_IN', paymentAmount: 40_000 };
  expect(getSent().slice(0, 2)).toEqual([
    [ACCEPT, amount],
    [PAY, expect.objectContaining({ categoryType: 'MOVE_IN', rentAmount: 40_000 })],
  ]);
  expect(countCharges()).toBe(1);
  expect(app.getPathname()).toBe(SUCCESS);
  expect(app.getSearchParams()).toEqual({ paymentAmount: '40100', isLoan: 'false' });
});

it('takes a loan only from somebody who agrees to it, with the choice of autopay', async () => {
  signUp.answers['GET /offer/o'] = { selectedInstallmentOption: 'key-3M' };
  await open();
  await pay();
  expect(getSent()).toEqual([]);

  await press('review-and-pay-autopay-toggle');
  await press('review-and-pay-autopay-modal-confirm');
  await agree();
  await pay();
  expect(getSent(ACCEPT)).toEqual([
    [ACCEPT, { categoryType: 'MOVE_IN', paymentAmount: 40_000, repaymentAutopayEnabled: false }],
  ]);
  const accepted = getSent('/account/agreements')[0]?.[1];
  expect(accepted).toMatchObject({
    agreements: [
      'MOVE_IN_TRUTH_IN_LENDING_DISCLOSURE',
      'MOVE_IN_INITIAL_PAYMENT_AUTHORIZATION',
      'CREDIT_SCORE_DISCLOSURE',
    ],
  });
});

it('leaves the payment to the service where that makes it', async () => {
  signUp.flags = ['move-in-v2'];
  const app = await open();
  await pay();
  expect(countCharges()).toBe(0);
  expect(app.getPathname()).toBe(SUCCESS);
});

it('lets nobody agree to what could not be shown', async () => {
  const shown = signUp.answers['GET /account/agreements/preview'];
  signUp.answers['GET /account/agreements/preview'] = refused('G20000');
  await open();
  await pay();
  expect(screen.getByText(snag)).toBeVisible();

  signUp.answers['GET /account/agreements/preview'] = shown;
  await pay();
  expect(screen.getByText('Payment Authorization')).toBeVisible();
  expect(getSent()).toEqual([]);
  await pay();
  expect(countCharges()).toBe(1);
});

describe('an offer that still has to be evaluated', () => {
  beforeEach(() => {
    signUp.answers['GET /account'] = account({ offerState: 'PENDING' });
    signUp.answers['GET /offer/o'] = { estimatedBillAmountCent: 40_000 };
    signUp.answers['GET /offer/o/pricing'] = { debitCardFeePercent: 0.0025 };
  });

  it('is not paid until the next press if the evaluation changes the amount', async () => {
    signUp.answers['GET /offer/o'] = { estimatedBillAmountCent: 20_000 };
    await open();
    signUp.answers['POST /offer/o/evaluate'] = () => {
      signUp.answers['GET /account'] = account();
      return { offerState: 'APPROVED' };
    };
    await pay();
    expect(getPaths()).toEqual(['/offer/o/evaluate']);
    expect(screen.getByTestId('review-and-pay-button')).toHaveTextContent('Pay $401.00');
    await pay();
    expect(getSent(ACCEPT)).toEqual([[ACCEPT, { categoryType: 'MOVE_IN', paymentAmount: 40_000 }]]);
  });

  it('is paid over the amount that was shown', async () => {
    await open();
    signUp.answers['POST /offer/o/evaluate'] = () => {
      signUp.answers['GET /account'] = account({ offerId: 'o2' });
      return { offerState: 'APPROVED' };
    };
    await pay();
    expect(getSent('/offer/o2/accept')).toEqual([
      ['/offer/o2/accept', { categoryType: 'MOVE_IN', paymentAmount: 40_000 }],
    ]);
    expect(countCharges()).toBe(1);
  });

  it.each([
    ['is denied', { offerState: 'DENIED' }, DENIED],
    ['cannot be evaluated', refused('G20000'), PLACE],
  ])('is not paid when it %s', async (_, answer, place) => {
    signUp.answers['POST /offer/o/evaluate'] = answer;
    const app = await open();
    await pay();
    expect(getPaths()).toEqual(['/offer/o/evaluate']);
    expect(app.getPathname()).toBe(place);
  });
});

describe.each([
  ['the shared way', [SHARED_CHALLENGE]],
  ['the screen’s own way', []],
])('a challenge in %s', (_, flags) => {
  const replies: unknown[] = [];
  const reachChallenge = async () => {
    const app = await open();
    await pay();
    expect(screen.getByText('Check your bank app for an authorization request')).toBeVisible();
    await wait(2000);
    return app;
  };

  beforeEach(() => {
    signUp.flags = ['move-in-v2', NEW_FLOW, ...flags];
    replies.splice(0, replies.length, challenge);
    signUp.answers[`POST ${PAY}`] = () => replies.shift() ?? {};
  });

  it('is followed by one more charge, which ends the payment', async () => {
    const app = await reachChallenge();
    await act(async () => mockPage.shown?.onMessage());
    await wait(1000);
    expect(getSent(PAY).map(([, data]) => data)).toEqual([
      expect.not.objectContaining({ stripe3dsAuthId: 7 }),
      expect.objectContaining({ stripe3dsAuthId: 7 }),
    ]);
    expect(app.getPathname()).toBe(SUCCESS);
  });

  it('keeps the lock over its repeat, and completes although the screen is gone', async () => {
    const app = await reachChallenge();
    let respond = () => {};
    signUp.answers[`POST ${PAY}`] = () => new Promise((resolve) => (respond = () => resolve({})));
    await act(async () => mockPage.shown?.onMessage());
    app.unmount();
    const next = await open();
    await pay();
    respond();
    await wait(2000);
    expect(countCharges()).toBe(2);
    expect(getSent('/account/agreements')).toHaveLength(1);
    expect(next.getPathname()).toBe(SUCCESS);
  });

  it('that leads to another one has not paid anything', async () => {
    replies.push(challenge);
    const app = await reachChallenge();
    await act(async () => mockPage.shown?.onMessage());
    await wait(1000);
    expect(app.getPathname()).toBe(PLACE);
    expect(screen.getByText(snag)).toBeVisible();
    expect(countCharges()).toBe(2);
  });

  it('that is given up can be begun anew', async () => {
    const app = await reachChallenge();
    await act(async () => mockPage.shown?.onError({ title: '', description: '' }));
    await wait(1000);
    expect(countCharges()).toBe(1);
    await pay();
    expect(app.getPathname()).toBe(SUCCESS);
  });

  it('without an address is a failure', async () => {
    replies[0] = { stripe3dsRequired: true };
    const app = await open();
    await pay();
    expect(screen.getByText(snag)).toBeVisible();
    expect(app.getPathname()).toBe(PLACE);
  });
});

describe('a payment whose answer is lost', () => {
  beforeEach(() => {
    signUp.answers[`POST ${PAY}`] = new HttpError(504, 'Gateway Timeout');
  });

  it('counts once the service tells that it was made', async () => {
    status.isPaid = true;
    const app = await open();
    await pay();
    expect(countCharges()).toBe(1);
    expect(app.getPathname()).toBe(SUCCESS);
  });

  it('is asked about before another is made, also after the card was changed', async () => {
    status.isDown = true;
    const app = await open();
    await pay();
    expect(screen.getByText(snag)).toBeVisible();
    await pay();
    expect(countCharges()).toBe(1);

    app.unmount();
    status.isDown = false;
    status.isPaid = true;
    const next = await open();
    await pay();
    expect(countCharges()).toBe(1);
    expect(next.getPathname()).toBe(SUCCESS);
  });
});

it.each([
  [ACCEPT, 'P50018', 'We couldn’t make your payment due to insufficient funds.'],
  [ACCEPT, 'O80006', 'O80006 in words'],
  [PAY, 'P50022', 'We couldn’t make your payment due to insufficient funds.'],
  [PAY, 'P50018', /payment of \$401.00 due to insufficient funds/],
  [PAY, 'P50027', 'Payments unavailable'],
  [PAY, 'P50099', 'P50099 in words'],
])('explains why %s fails with %s, and lets the customer try again', async (path, code, text) => {
  signUp.answers[`POST ${path}`] = refused(code);
  const app = await open();
  await pay();
  expect(screen.getByText(text)).toBeVisible();

  signUp.answers[`POST ${path}`] = {};
  await pay();
  expect(app.getPathname()).toBe(SUCCESS);
});

it('takes debit cards only, and warns before it changes the card of the rent', async () => {
  signUp.answers['GET /wallet/cards'] = { default: { cardType: 'credit' } };
  const rent = { categoryType: 'SPLIT_RENT', status: 'ACTIVE', offerState: 'ACTIVE' };
  signUp.answers['GET /account'] = account({}, [rent]);
  const app = await open();
  await pay();
  expect(screen.getByText('Credit cards not accepted')).toBeVisible();
  expect(getSent()).toEqual([]);
  fireEvent.press(screen.getByTestId('done-button'));
  await wait();

  await press('change-cta');
  expect(screen.getByText('Payment method will be updated')).toBeVisible();
  await press('done-button');
  expect(app.getPathname()).toBe(CHANGE_CARD);
});

it('fills the ring of each payment up to the whole plan', () => {
  const ofPlan = (type: string) =>
    moveInSchedule.filter(({ installmentPlanType }) => installmentPlanType === type);
  const rows = getLoanSchedule(ofPlan('3M'));
  expect(rows.map(({ label, progress }) => [label, progress])).toEqual([
    ['', 25],
    ['April 3rd', 50],
    ['May 3rd', 75],
    ['June 3rd', 100],
  ]);
  const free = [{ category: 'REPAYMENT', totalAmountCents: 0 } as const];
  expect(getLoanSchedule(free)).toMatchObject([{ progress: 0 }]);
});

it.each([
  ['a loan by its schedule', {}, [true, 40_000, 10_100]],
  ['the costs before there is a schedule', { isScheduleKnown: false }, [true, 1, 2]],
  ['the costs in the earlier version', { isMoveInV2: false }, [false, 1, 2]],
  ['everything at once by default', { selectedPlanType: undefined }, [false, 40_000, 40_100]],
])('reckons %s', (_, facts, expected) => {
  const { isLoan, baseCents, dueTodayCents } = getReviewAmounts({
    isMoveInV2: true,
    isScheduleKnown: true,
    payments: moveInSchedule,
    selectedPlanType: '3M',
    breakdown: { amountCents: 1, totalAmountCents: 2 },
    ...facts,
  });
  expect([isLoan, baseCents, dueTodayCents]).toEqual(expected);
});
