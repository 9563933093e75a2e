/*
 * Drives the move-in onboarding steps through a rendered app whose server answers can be replaced
 * by route, both before the app opens and while it runs. The tests press and type by test id, then
 * check what is visible, which requests were sent, which steps were completed and where navigation
 * ended. They follow the flow from the cost check through the breakdown, manual entry and plan
 * choice to the success page. Amounts in requests and answers are in cents, while typed and
 * displayed amounts are in dollars.
 */
import { screen } from '@testing-library/react-native';

import { OrvaError } from '@qvo/providers/api/errors';
import { addCard, ANOTHER_DEBIT_CARD } from '@qvo/testing/addCard';
import { getOffer, MOVE_IN, OFFER, offline, renderOnboarding } from '@qvo/testing/onboarding';
import {
  enter,
  leaveForFourMinutes,
  press,
  pressTwice,
  renderApp,
  tap,
  wait,
  type Options,
} from '@qvo/testing/renderApp';
import type { Answers } from '@qvo/testing/server';

import { attachOffer, newOffer } from '../../../../sandbox/offers';
import { maple } from '../../../../sandbox/people/builders';
import type { Person } from '../../../../sandbox/state';
import { moveInSchedule } from './testing/schedule';

const BEFORE_COSTS = '2125550140';
const APPROVED = '2125550141';

const BREAKDOWN = '/onboarding/payment-breakdown';
const MANUAL = '/onboarding/payment-manual-entry';
const COSTS = 'GET /bill/*/breakdown';
const STATUS = 'GET /payment/*/status';
/**
 * The bare path selects sent requests; as a key of the answers it is prefixed with POST.
 */
const INITIATE = '/offer/initiate';
const UPDATE = '/offer/offer_*';
const SNAG = 'Oops, we hit a snag.';
const V1 = { 'move-in-v2': false };

/**
 * An error the server did answer with, unlike `offline`, which stands for a lost response. The app
 * treats the two differently, so they are not interchangeable in these tests.
 */
const down = new OrvaError({ code: 'G20000', message: '' });
const refused = new OrvaError({ code: 'O80001', message: '' });
const costs = { totalAmount: 200_000, lineItems: [] };

/**
 * The caller's options are spread last, so a test can replace the phone or storage. The spread is
 * shallow: a given `answers` or `flags` object is used whole.
 */
const open = (url: string, options?: Options) =>
  renderOnboarding({ phone: BEFORE_COSTS, storage: MOVE_IN, url, ...options });
/**
 * Gives the person an existing offer of $2,000, so that continuing updates an offer rather than
 * creating one. The person needs at least one connection.
 */
const withOffer = (person: Person) =>
  attachOffer(person, person.connections[0]!, newOffer(200_000));

describe('the payment check', () => {
  const schedule = [{ category: 'DOWN_PAYMENT', totalAmountCents: 200_000 }];
  const reported = (breakdown: object, rows: object[]): Answers => ({
    [COSTS]: breakdown,
    [STATUS]: rows,
  });
  // Changes the person in place and leaves the biller connection itself there, so only the id is
  // absent.
  const withoutBillerAccount = ({ connections }: Person) =>
    Object.assign(connections[0]!.billerConnection!, { billerAccountPublicId: undefined });

  // The second and third rows use the same answers: an empty breakdown and a schedule of 200_000
  // cents. Only without move-in v2 does the schedule count as known costs, so the flag alone
  // decides between the breakdown and manual entry.
  it.each<[string, Options, string]>([
    ['are known', { answers: reported(costs, []) }, BREAKDOWN],
    ['are known without move-in v2', { flags: V1, answers: reported({}, schedule) }, BREAKDOWN],
    ['are not known', { answers: reported({}, schedule) }, MANUAL],
    ['cannot be told', { answers: reported(down, schedule) }, MANUAL],
    [
      'have no biller account',
      { answers: reported(costs, []), prepare: withoutBillerAccount },
      MANUAL,
    ],
  ])('redirects when the costs %s', async (_, options, path) => {
    const app = await open('/onboarding/payment-check', options);
    // The whole stack is compared, so the check page must not remain underneath the page it
    // redirects to.
    expect(app.getStack()).toEqual([path]);
    const outcome = path === BREAKDOWN ? 'succ' : 'error';
    // A length of one also catches an outcome that is logged twice.
    expect(app.events(`move_in_fetch_cost_breakdown_${outcome}`)).toHaveLength(1);
  });

  it('asks again when the response was lost', async () => {
    // A lost response leaves the costs open, so the page offers a retry. The error answer in the
    // table above goes to manual entry instead.
    const app = await open('/onboarding/payment-check', { answers: reported(offline, []) });
    // Replaced while the app runs, so the retry gets the costs that the first request did not.
    app.answers[COSTS] = costs;
    await press('not-loaded-retry');
    expect(app.getStack()).toEqual([BREAKDOWN]);
  });
});

describe('the breakdown', () => {
  const CONTINUE = 'payment-breakdown-continue-button';

  it('creates one offer for the reported costs on a double tap', async () => {
    // The items add up to 200_001 while the reported total is 200_000, so the request below shows
    // that the offer takes the total and not the sum.
    const lineItems = [
      { lineItemType: 'GENERIC_BREAKDOWN', displayTitle: 'Deposit', amountCents: 200_000 },
      { lineItemType: 'BASE', displayTitle: 'Hidden', amountCents: 1 },
    ];
    const app = await open(BREAKDOWN, { answers: { [COSTS]: { ...costs, lineItems } } });
    expect(screen.getByText('Your move-in cost breakdown')).toBeVisible();
    expect(screen.getByText('Deposit')).toBeVisible();
    expect(screen.queryByText('Hidden')).toBeNull();

    // The second press comes without a new offer being made: the list of sent requests must hold
    // exactly one.
    await pressTwice(CONTINUE);
    expect(app.sent(INITIATE)).toEqual([
      { estimatedBillAmountCent: 200_000, categoryType: 'MOVE_IN' },
    ]);
    expect(app.getCompletedSteps()).toEqual(['ESTIMATE_RENT']);
  });

  it('does not add the fee to the amount that it is charged on', async () => {
    const app = await open(BREAKDOWN, {
      flags: { ...V1, 'move-in-bill-pull': false },
      prepare: withOffer,
    });
    // The 1% fee on $2,000.00 is $20.00. The page shows the sum, but the update must send 200_000;
    // sending 202_000 would have the fee charged on itself.
    expect(screen.getByTestId('transaction-breakdown-total')).toHaveTextContent('$2,020.00');
    await press(CONTINUE);
    expect(app.sent(UPDATE)).toEqual([{ estimatedBillAmountCent: 200_000 }]);
    expect(app.getPath()).toBe('/onboarding/add-card');
  });

  it('stays after a failure, and completes no step after a denial', async () => {
    const app = await open(BREAKDOWN, { answers: { [`POST ${INITIATE}`]: down } });
    await press(CONTINUE);
    expect(screen.getByText(SNAG)).toBeVisible();

    // The denial is a successful response, so it has to be recognized by its offerState and not by
    // a caught error.
    app.answers[`POST ${INITIATE}`] = { offerState: 'DENIED' };
    await press(CONTINUE);
    expect(app.getStack()).toEqual(['/onboarding/denied']);
    expect(app.getCompletedSteps()).toEqual([]);
  });
});

describe('manual entry', () => {
  const INPUT = 'payment-manual-entry-input';
  const CONTINUE = 'payment-manual-entry-continue-button';

  // Both limits are inclusive, and one cent beyond either is refused. An undefined amount means
  // that the error shows and that nothing is sent.
  it.each([
    ['99.99', undefined],
    ['100.00', 10_000],
    ['1234.56', 123_456],
    ['10000', 1_000_000],
    ['10000.01', undefined],
  ])('of %s creates an offer for %s cents', async (typed, amount) => {
    const app = await open(MANUAL);
    await enter(INPUT, typed);
    const error = screen.queryByText('Orva only supports amounts between $100 and $10,000');
    expect(Boolean(error)).toBe(!amount);
    // Pressed for refused amounts too, since the error text alone would not prove that the request
    // is held back.
    await press(CONTINUE);
    expect(app.sent(INITIATE)).toEqual(
      amount ? [{ estimatedBillAmountCent: amount, categoryType: 'MOVE_IN' }] : [],
    );
  });

  it('returns to the review after an edit', async () => {
    // The edit route differs from first entry in three ways: it updates the existing offer, goes
    // back to the review and completes no step.
    const app = await open('/onboarding/payment-manual-entry-edit', { prepare: withOffer });
    await enter(INPUT, '500');
    await press(CONTINUE);
    expect(app.sent(UPDATE)).toEqual([{ estimatedBillAmountCent: 50_000 }]);
    expect(app.getPath()).toBe('/onboarding/review-and-pay');
    expect(app.getCompletedSteps()).toEqual([]);
  });
});

it('comes back to the card after the costs without move-in v2, and takes what it shows', async () => {
  const app = await renderApp({ phone: BEFORE_COSTS, url: '/move-in', flags: V1 });
  // Runs once before and once after the restart. The same presses lead to manual entry the first
  // time and to the card the second time, because the amount has been submitted by then.
  const keepGoing = async () => {
    await press('move-in-get-started');
    await wait(1_000);
    await press('resume-continue-button');
    await wait(1_000);
  };
  await keepGoing();
  await enter('payment-manual-entry-input', '3640');
  await press('payment-manual-entry-continue-button');
  await app.restart();
  await keepGoing();
  expect(app.getPath()).toBe('/onboarding/add-card');
  // $3,640.00 plus the 1% fee of $36.40.
  expect(screen.getByText('$3,676.40 today')).toBeVisible();

  await tap('Same as property');
  await addCard(ANOTHER_DEBIT_CARD);
  await tap('Pay $3,676.40');
  await wait(1_000);
  // The accepted amount excludes the fee (364_000), while the recorded payment and the success URL
  // include it (367_640).
  expect(app.sent('/offer/*/accept')).toMatchObject([{ paymentAmount: 364_000 }]);
  expect(app.person.payments).toMatchObject([{ totalAmountPaidCents: 367_640 }]);
  expect(app.getUrl()).toBe('/onboarding/payment-success?paymentAmount=367640&isLoan=false');
});

describe('choosing a plan', () => {
  const CONTINUE = 'customize-loan-duration-continue-button';
  const item = (type: string) => `customize-loan-duration-${type}-accordion-item`;
  // Returns the expanded plans in the fixed order 3M, 6M, FULL. getByTestId throws for a missing
  // item, so this works only while the control layout shows all three plans.
  const getOpenPlans = () =>
    ['3M', '6M', 'FULL'].filter(
      (type) => screen.getByTestId(item(type)).props.accessibilityState?.expanded,
    );
  // Passing `answers` in the options drops both defaults here, the schedule rows and the stubbed
  // update.
  const openPlans = (rows: object, options?: Options) =>
    open('/onboarding/customize-loan-duration', {
      phone: APPROVED,
      answers: { [STATUS]: rows, [`POST ${UPDATE}`]: {} },
      ...options,
    });

  it('saves the picked plan, even after a refetch of the stored one', async () => {
    const app = await openPlans(moveInSchedule, {
      // The stored choice decides which plan is open at first. Without one, the 3M plan opens, as
      // the next test shows.
      prepare: (person) => Object.assign(getOffer(person), { selectedInstallmentOption: 'key-6M' }),
    });
    expect(getOpenPlans()).toEqual(['6M']);

    await press(item('FULL'));
    // Coming back must not let the stored 6M plan overwrite the unsaved pick of FULL.
    await leaveForFourMinutes();
    expect(getOpenPlans()).toEqual(['FULL']);
    await press(CONTINUE);
    expect(app.sent(UPDATE)).toEqual([{ installmentOption: 'key-FULL' }]);
    expect(app.getCompletedSteps()).toEqual(['SCHEDULE_REPAYMENT']);
  });

  it('stays when the saved offer fails to refetch', async () => {
    const app = await openPlans(moveInSchedule);
    expect(getOpenPlans()).toEqual(['3M']);
    // Set only after the page has loaded. The update itself still succeeds, so the failure comes
    // from reading the offer again afterwards.
    app.answers[OFFER] = down;
    await press(CONTINUE);
    expect(screen.getByText(SNAG)).toBeVisible();
    expect(app.getCompletedSteps()).toEqual([]);
  });

  it.each([
    ['waits for a schedule that was lost', offline, '/onboarding/customize-loan-duration'],
    ['gives up on one that is refused', refused, '/onboarding/tech-issue'],
  ])('%s', async (_, failure, path) => {
    // Only the status request with generalizedSchedule fails; other status requests get the real
    // answer. The empty rows passed first are not used, because the options replace them.
    const app = await openPlans([], {
      answers: { [STATUS]: ({ query }, real) => (query.generalizedSchedule ? failure : real()) },
    });
    expect(app.getStack()).toEqual([path]);
  });

  it('explains why paying in full is the only plan', async () => {
    const app = await openPlans(moveInSchedule.filter((row) => row.installmentPlanType === 'FULL'));
    expect(screen.getByText('You’re approved to pay in full')).toBeVisible();
    expect(screen.getByText('Includes 1% fee')).toBeVisible();
    expect(screen.queryByTestId('customize-loan-duration-FULL-radio-icon')).toBeNull();
    // With a single plan there is nothing to choose, so this press must not log an option click,
    // which the last line checks.
    await press(item('FULL'));
    await press('pif-only-help-cta');
    expect(screen.getByTestId('pif-only-help-modal-list-2-bullet-2')).toBeVisible();
    expect(app.events('move_in_payment_plan_selection_option_clicked')).toEqual([]);
  });

  // No variant means the control layout. The layouts name their plan items differently, so each
  // row brings the test id to press.
  it.each([
    [undefined, item('6M'), ['Includes origination fee', '35.99% APR', 'Due today', '$407.00']],
    [
      'treatment-1',
      'variant-1-content-6M-item',
      ['Lowest monthly payments', 'origination fee | 35.99% APR', 'Due monthly', '$407.00'],
    ],
    [
      'treatment-2',
      'variant-2-content-6M',
      ['Monthly: origination fee (35.99% APR)', '$51.00 per month for 6 months'],
    ],
  ])('shows what a plan costs in the layout %s', async (variant, plan, texts) => {
    const app = await openPlans(moveInSchedule, {
      experiments: variant ? { 'move-in-payment-plan-screen-nov-25': variant } : {},
    });
    await press(plan);
    // Several plans can show the same text, so the first match is enough.
    texts.forEach((text) => expect(screen.getAllByText(text)[0]).toBeVisible());
    expect(app.events('move_in_payment_plan_selection_option_clicked')).toMatchObject([
      { installment_type: '6M' },
    ]);
  });

  // The 3M row has only the category MMF and gives nothing to show, so a plan's place among the
  // visible items can differ from its place among the plans. Pressing 6M must still save key-6M.
  it('saves the right plan when an earlier one has no payments to show', async () => {
    const app = await openPlans([
      { installmentPlanType: '3M', installmentPlanKey: 'key-3M', category: 'MMF' },
      ...moveInSchedule.filter((row) => row.installmentPlanType !== '3M'),
    ]);
    await press(item('6M'));
    await press(CONTINUE);
    expect(app.sent(UPDATE)).toEqual([{ installmentOption: 'key-6M' }]);
  });
});

describe('the success page', () => {
  const subtitle = 'Want help paying your rent?';
  const forLoan = 'Manage your move-in payments in the app';
  const forOthers = 'Download Orva to make rent easier';

  // The status and the isLoan parameter together decide the links: the same query shows none for
  // ACTIVE and the loan text for PENDING. An amount that is not a number is shown as $0.00.
  it.each([
    ['a renter', 'ACTIVE', 'paymentAmount=40100&isLoan=true', '$401.00', []],
    ['a borrower', 'PENDING', 'paymentAmount=40100&isLoan=true', '$401.00', [forLoan]],
    ['anybody else', 'PENDING', 'paymentAmount=x', '$0.00', [subtitle, forOthers]],
  ] as const)(
    'shows %s the payment and the right store links',
    async (_, status, query, paid, texts) => {
      await open(`/onboarding/payment-success?${query}`, {
        phone: APPROVED,
        prepare: (person) => (maple(person).status = status),
      });
      expect(screen.getByTestId('move-in-success-body')).toHaveTextContent(
        `You made a payment of ${paid} from your Visa debit card ending in 3155.`,
      );
      // The filter keeps the order of its list, so the expected texts must be listed in that order
      // too.
      expect([subtitle, forLoan, forOthers].filter((text) => screen.queryByText(text))).toEqual(
        texts,
      );
    },
  );
});
