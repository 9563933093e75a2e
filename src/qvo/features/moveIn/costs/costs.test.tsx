/*
 * Tests the costs screens from the outside: a test sets flags and answers, opens a screen, presses
 * or types, and checks the requests, events or path that result. The API client is mocked, and the
 * step functions are plain mocks, so completing a step is recorded but leads nowhere. Before each
 * test the state returns to a pending move-in connection without an offer and with both flags on;
 * a test must override what it needs before it opens the screen.
 */
import { act, screen } from '@testing-library/react-native';

import {
  allowRequests,
  beginSignUp,
  enter,
  getSent,
  openScreen,
  press,
  signUp,
  wait,
} from '@qvo/testing/signUp';
import { OrvaError } from '@qvo/providers/api/errors';

import {
  OnboardingPaymentManualEntryContainer,
  OnboardingPaymentManualEntryEditContainer,
} from './containers';
import { OnboardingPaymentBreakdownContainer } from './OnboardingPaymentBreakdownContainer';
import { OnboardingPaymentCheckPage } from './OnboardingPaymentCheckPage';

// Jest hoists this call above the imports, so the screens already load with the mocked client.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const V2 = 'move-in-v2';
const PULL = 'move-in-bill-pull';
const BREAKDOWN = '/onboarding/payment-breakdown';
const MANUAL = '/onboarding/payment-manual-entry';
const REVIEW = '/onboarding/review-and-pay';
const DENIED = '/onboarding/denied';

const completeStep = jest.fn();
const completeSteps = jest.fn();

/**
 * more is spread last and not merged deeply: passing billerConnection replaces the whole object,
 * and passing offerId turns the next upsert into an update.
 */
const moveIn = (more: object = {}) => ({
  customer: {},
  enterOnboardingCategory: 'MOVE_IN',
  productConnections: [
    {
      categoryType: 'MOVE_IN',
      status: 'PENDING',
      billerConnection: { billerAccountPublicId: 'ba', propertyName: 'Maple Court' },
      ...more,
    },
  ],
});

beforeEach(async () => {
  // The two step mocks are shared by the tests, so calls recorded earlier would break the checks
  // that no step was completed.
  jest.clearAllMocks();
  await beginSignUp();
  signUp.product = { categoryType: 'MOVE_IN' };
  signUp.navigation = { completeStep, completeSteps };
  signUp.flags = [V2, PULL];
  signUp.answers['GET /account'] = moveIn();
  allowRequests('GET /bill/ba', 'GET /offer/o', 'POST /offer/initiate', 'POST /offer/o');
});

/**
 * The same 200000 cents as in the schedule below, so either source should lead to the breakdown.
 */
const costs = { totalAmount: 200_000, lineItems: [] };
const schedule = [{ category: 'DOWN_PAYMENT', totalAmountCents: 200_000 }];
/**
 * Used as an answer, it makes that request fail.
 */
const down = new OrvaError({ code: 'G20000', message: '' });

// After the title come the flags, the bill breakdown, the payment schedule, the account and the
// expected path. Without v2 the schedule supplies the total. With v2 it is ignored, so an empty or
// failing breakdown leads to manual entry although the schedule has an amount. The last row has
// costs to offer but no biller account id to ask with.
it.each([
  ['are known', [V2], costs, [], moveIn(), BREAKDOWN],
  ['are known to the earlier version', [], undefined, schedule, moveIn(), BREAKDOWN],
  ['are not known', [V2], {}, schedule, moveIn(), MANUAL],
  ['cannot be read', [V2], down, schedule, moveIn(), MANUAL],
  ['have nobody to be asked', [V2], costs, [], moveIn({ billerConnection: {} }), MANUAL],
])('leads on when the costs %s', async (_, flags, breakdown, payments, account, place) => {
  signUp.flags = flags;
  Object.assign(signUp.answers, {
    'GET /account': account,
    'GET /bill/ba/breakdown': breakdown,
    'GET /payment/ba/status': payments,
  });
  const app = await openScreen(OnboardingPaymentCheckPage, '/onboarding/payment-check', [
    BREAKDOWN,
    MANUAL,
  ]);
  await wait();
  expect(app.getPathname()).toBe(place);
  // The last event has to agree with the destination, not merely exist.
  const outcome = place === BREAKDOWN ? 'succ' : 'error';
  expect(signUp.events.at(-1)).toEqual([`move_in_fetch_cost_breakdown_${outcome}`]);
});

describe('the breakdown', () => {
  const open = () => openScreen(OnboardingPaymentBreakdownContainer, BREAKDOWN, [DENIED, MANUAL]);
  const goOn = 'payment-breakdown-continue-button';

  it('makes one offer over the reported costs for two presses', async () => {
    // Only GENERIC_BREAKDOWN lines are listed, so the BASE line must not appear.
    signUp.answers['GET /bill/ba/breakdown'] = {
      totalAmount: 200_000,
      lineItems: [
        { lineItemType: 'GENERIC_BREAKDOWN', displayTitle: 'Deposit', amountCents: 200_000 },
        { lineItemType: 'BASE', displayTitle: 'Hidden', amountCents: 1 },
      ],
    };
    await open();
    expect(screen.getByText('Your move-in cost breakdown')).toBeVisible();
    expect(screen.getByText('Deposit')).toBeVisible();
    expect(screen.queryByText('Hidden')).toBeNull();

    const button = screen.getByTestId(goOn);
    // Both presses fall into one act, before the busy state is rendered, so a loading button alone
    // could not stop the second one.
    await act(async () => {
      button.props.onClick();
      button.props.onClick();
    });
    await wait();
    const data = { estimatedBillAmountCent: 200_000, categoryType: 'MOVE_IN' };
    expect(getSent()).toEqual([['/offer/initiate', data]]);
    // With v2 on, the costs complete a single step.
    expect(completeStep.mock.calls).toEqual([['ESTIMATE_RENT']]);
  });

  it('does not put the fee into the amount that it is taken from', async () => {
    // With both flags off the amount comes from the existing offer and the fee goes on top: 200000
    // plus 1% is 202000 cents, shown as $2,020.00.
    signUp.flags = [];
    signUp.answers['GET /account'] = moveIn({ offerId: 'o' });
    signUp.answers['GET /offer/o'] = { estimatedBillAmountCent: 200_000 };
    signUp.answers['GET /offer/o/pricing'] = { debitCardFeePercent: 0.01 };
    await open();
    expect(screen.getByTestId('transaction-breakdown-total')).toHaveTextContent('$2,020.00');
    await press(goOn);
    // Sending 202000 here would have the fee charged on top of itself.
    expect(getSent()).toEqual([['/offer/o', { estimatedBillAmountCent: 200_000 }]]);
    expect(completeSteps).toHaveBeenCalledWith([
      'ESTIMATE_RENT',
      'CREDIT_CHECK',
      'SCHEDULE_REPAYMENT',
    ]);
  });

  it('stays after a failure, and leaves without a step after a denial', async () => {
    signUp.answers['GET /bill/ba/breakdown'] = costs;
    signUp.answers['POST /offer/initiate'] = down;
    const app = await open();
    await press(goOn);
    expect(screen.getByText('Oops, we hit a snag.')).toBeVisible();

    // The second press also shows that a failure frees the button again.
    signUp.answers['POST /offer/initiate'] = { offerState: 'DENIED' };
    await press(goOn);
    expect(app.getPathname()).toBe(DENIED);
    // Covers both presses: neither the failure nor the denial may complete a step.
    expect(completeStep).not.toHaveBeenCalled();
  });
});

describe('the amount entered by hand', () => {
  const goOn = 'payment-manual-entry-continue-button';

  // Tests both limits from either side: 100.00 and 10000 pass, one cent less or more doesn't. An
  // undefined amount means that nothing is sent and the error text is shown.
  it.each([
    ['99.99', undefined],
    ['100.00', 10_000],
    ['1234.56', 123_456],
    ['10000', 1_000_000],
    ['10000.01', undefined],
  ])('%s gives an offer over %s cents', async (typed, amount) => {
    await openScreen(OnboardingPaymentManualEntryContainer, MANUAL);
    await enter('payment-manual-entry-input', typed);
    await press(goOn);
    expect(getSent().map(([, data]) => data)).toEqual(
      amount ? [{ estimatedBillAmountCent: amount, categoryType: 'MOVE_IN' }] : [],
    );
    const error = screen.queryByText('Orva only supports amounts between $100 and $10,000');
    expect(Boolean(error)).toBe(!amount);
  });

  it('leads back to the payment that it corrects', async () => {
    // The offer id makes this a correction, so the request goes to the existing offer instead of
    // creating one.
    signUp.answers['GET /account'] = moveIn({ offerId: 'o' });
    const app = await openScreen(
      OnboardingPaymentManualEntryEditContainer,
      '/onboarding/payment-manual-entry-edit',
      [REVIEW],
    );
    await enter('payment-manual-entry-input', '500');
    await press(goOn);
    expect(getSent()).toEqual([['/offer/o', { estimatedBillAmountCent: 50_000 }]]);
    expect(app.getPathname()).toBe(REVIEW);
    // The step belongs to onboarding; correcting the amount must not complete it again.
    expect(completeStep).not.toHaveBeenCalled();
  });
});
