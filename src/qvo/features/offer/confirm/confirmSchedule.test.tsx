/*
 * Drives the confirm-schedule step through the rendered onboarding app, with single server answers
 * replaced by path, and checks what was sent, which path the app ended on and what is on screen.
 * `open` supplies the usual setup; a test overrides parts of it and changes `app.answers` midway
 * to make a request fail or recover. The main rule under test is that an acceptance goes out once,
 * and with the values the customer has seen. The helpers for rows and agreements are called
 * directly in the last tests.
 */
import { screen } from '@testing-library/react-native';

import { mapPaymentsToPaymentScheduleCard } from '@qvo/features/fees/useMapPaymentsToPaymentSchedulePayment';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { OrvaError } from '@qvo/providers/api/errors';
import { breakAnalytics, OFFER, offline, renderOnboarding } from '@qvo/testing/onboarding';
import { leaveForFourMinutes, press, pressTwice, wait, type Options } from '@qvo/testing/renderApp';
import { slowly, type Answer } from '@qvo/testing/server';

import { addCard, done } from '../../../../../sandbox/people/builders';
import type { Person } from '../../../../../sandbox/state';
import { ConfirmSchedulePageContainer } from '../ConfirmSchedulePageContainer';
import { getAgreementsToAccept } from './agreementsToAccept';
import { getMarkedAmount, getOrdinalDay, sortByDueDate } from './scheduleRows';

const APPROVED = '2125550105';
const APPROVED_WITH_PORTAL = '2125550130';

const ACCEPT = '/offer/*/accept';
const DATA = 'GET /account/onboarding/data';
const PREVIEW = 'GET /account/agreements/preview';
const SCHEDULE = 'GET /payment/*/status';
const SUBMIT = 'confirm-schedule-submit';
const CARD_BOX = 'confirm-schedule-accept-checkbox';
const ERROR_SHEET = 'generic-error-modal';
const PAGE = '/onboarding/confirm-schedule';
const READY = '/onboarding/ready-to-go';

/**
 * Feeds both the preview and the expected request, so a match means that the agreements previewed
 * are the ones accepted.
 */
const agreements = ['CREDIT_LINE_AGREEMENT', 'AUTOPAY_AUTHORIZATION'];
const preview = { agreements: agreements.map((type) => ({ type })) };
const accepted = { agreements, autopayOptOut: false };
/**
 * The stored flag and the sent field are opposites: `autopay_enabled: false` has to arrive as
 * `autopayOptOut: true`.
 */
const withAutopay = (autopay_enabled: boolean) => ({
  storedData: { autopayOptOut: { autopay_enabled } },
});

/**
 * Puts a card on file and marks the step that asks for it as done, so that onboarding can open on
 * the schedule page.
 */
function withCard(person: Person) {
  addCard(person, '5556', 1);
  done(person, 'SPLIT_RENT', 'SETUP_PAYMENT_METHOD');
}

/**
 * Extra answers are merged with the preview, while other options replace their defaults. Passing
 * `prepare: undefined` therefore switches `withCard` off instead of keeping it.
 */
const open = ({ answers, ...options }: Options = {}) =>
  renderOnboarding({
    phone: APPROVED,
    url: PAGE,
    prepare: withCard,
    answers: { [PREVIEW]: preview, ...answers },
    ...options,
  });
const confirm = () => press(SUBMIT);
/**
 * Ticks both boxes, as a schedule with a membership fee can't be sent with just one.
 */
const agree = async () => {
  await press(CARD_BOX);
  await press('accept-membership-fee-checkbox');
};

// Puts back what was mocked with `jest.spyOn`, so a replaced function can't leak into the next
// test.
afterEach(() => jest.restoreAllMocks());

describe('the card step', () => {
  const CARDS = 'GET /wallet/cards';
  const CONFIRM_CARD = '/account/onboarding/confirm-card';
  const card = { cardType: 'debit', cardMask: '5556' };
  const openCardStep = (cards: Answer) =>
    open({
      url: '/onboarding/add-card',
      // Completes the schedule step but not the card step, which leaves the card step as the one
      // still open.
      prepare: (person) => {
        addCard(person, '5556', 1);
        done(person, 'SPLIT_RENT', 'SCHEDULE_REPAYMENT');
      },
      answers: { [CARDS]: cards },
    });
  const getForm = () => screen.getByTestId('add-card-submit-button');

  // In both cases there is no default card to confirm, so the form has to be offered.
  it.each([
    ['there is no default card', { cards: [card] }],
    ['the cards fail to load', offline],
  ])('shows the form when %s, and keeps it through a refetch', async (_, cards) => {
    const app = await openCardStep(cards);
    const form = getForm();
    app.answers[CARDS] = slowly(200);
    await leaveForFourMinutes();
    // `toBe` compares identity, so a form that was unmounted and mounted again during the refetch
    // fails here, even if it looks the same.
    expect(getForm()).toBe(form);
  });

  it('confirms the card on file', async () => {
    const app = await openCardStep(slowly(0));
    expect(screen.getByText('Debit 5556')).toBeOnTheScreen();
    app.answers[`POST ${CONFIRM_CARD}`] = offline;
    await press('confirm-card-button');
    expect(screen.getByTestId(ERROR_SHEET)).toBeOnTheScreen();
    // The step must stay open as long as the server hasn't confirmed the card.
    expect(app.getCompletedSteps()).toEqual([]);

    // Deleting the override hands the path back to the test server, so the same press can now
    // succeed.
    delete app.answers[`POST ${CONFIRM_CARD}`];
    await press('confirm-card-button');
    expect(app.sent(CONFIRM_CARD).at(-1)).toEqual({ categoryType: 'SPLIT_RENT' });
    expect(app.getCompletedSteps()).toEqual(['SETUP_PAYMENT_METHOD']);
  });

  it('lets the renter change the card on file', async () => {
    await openCardStep(slowly(0));
    await press('change-card-cta');
    expect(getForm()).toBeOnTheScreen();
  });
});

it('accepts what is shown, once, even if analytics and the bill request fail', async () => {
  const app = await open();
  expect(screen.getByTestId('downpayment')).toHaveTextContent('When rent is due$1,010*');
  expect(screen.getByTestId('repayment')).toHaveTextContent('15th of the month$1,010*');
  expect(screen.getByTestId('confirm-schedule-accept-disclaimer')).toHaveTextContent(
    /documents: Credit Line Agreement and Autopay Authorization\.$/,
  );
  // One press with neither box ticked and one with only the card box: neither may send anything.
  await confirm();
  await press(CARD_BOX);
  await confirm();
  expect(app.sent(ACCEPT)).toEqual([]);

  await press('accept-membership-fee-checkbox');
  // Broken only now, after the page has loaded, so that the failures hit the work that follows the
  // acceptance.
  breakAnalytics();
  app.answers['GET /bill/ba_*'] = offline;
  // Two presses in a row must still give a single request.
  await pressTwice(SUBMIT);
  expect(app.sent(ACCEPT)).toEqual([accepted]);
  expect(app.getPath()).toBe(READY);
  expect(screen.queryByTestId(ERROR_SHEET)).toBeNull();
});

// The fee text needs the pricing and the cards. If either can't be read, a retry takes its place,
// and a successful retry brings the footnote back.
it.each(['GET /offer/*/pricing', 'GET /wallet/cards'])(
  'says where the footnote of the fee is missing without %s',
  async (path) => {
    const app = await open({ answers: { [path]: offline } });
    expect(screen.getByTestId('not-loaded-retry')).toBeOnTheScreen();
    delete app.answers[path];
    await press('not-loaded-retry');
    expect(screen.getByText('*Includes 1% bill payment fee')).toBeOnTheScreen();
  },
);

// The button stays busy while the pricing is on its way. Boxes ticked in the meantime keep their
// state, so after 5,000 ms one press is enough.
it('is ready for one press once its fees can be shown', async () => {
  const app = await open({ answers: { 'GET /offer/*/pricing': slowly(5_000) } });
  await agree();
  expect(screen.getByTestId(SUBMIT)).toBeBusy();
  await wait(5_000);
  await confirm();
  expect(app.sent(ACCEPT)).toEqual([accepted]);
});

// This callback doesn't navigate, so the page stays open after the acceptance. The second press
// must not accept again, but must still give the customer a way on: one request, two calls.
it('only repeats the callback for a press after the acceptance', async () => {
  const onAccepted = jest.fn();
  const Screen = () => <ConfirmSchedulePageContainer onAcceptOfferSuccess={onAccepted} />;
  const app = await open({ url: '/onboarding/staying', routes: { 'onboarding/staying': Screen } });
  await agree();
  await confirm();
  await wait(2_000);
  await confirm();
  expect(app.sent(ACCEPT)).toHaveLength(1);
  expect(onAccepted).toHaveBeenCalledTimes(2);
});

it('takes a renter who pays in a portal to its instructions', async () => {
  const app = await open({ phone: APPROVED_WITH_PORTAL, prepare: undefined });
  await agree();
  await confirm();
  expect(app.getPath()).toBe('/onboarding/orva-anywhere-how-it-works');
});

// The boxes are ticked before the refetch and not again after it, so the last press gets through
// only if the page kept its state. Meanwhile the button is disabled, because the amounts may be
// about to change.
it('keeps the page while the schedule refetches, and waits for the amounts', async () => {
  const app = await open();
  await agree();
  app.answers[SCHEDULE] = slowly(2_000);
  await leaveForFourMinutes();
  expect(screen.getByTestId(SUBMIT)).toBeDisabled();
  await wait(2_000);
  await confirm();
  expect(app.getPath()).toBe(READY);
});

describe('autopay', () => {
  // With nothing stored, the request says that autopay was not opted out of.
  it.each([
    ['nothing is stored', { storedData: {} }, false],
    ['it was turned off', withAutopay(false), true],
  ])('follows the stored choice: %s', async (_, data, autopayOptOut) => {
    const app = await open({ answers: { [DATA]: data } });
    await agree();
    await confirm();
    expect(app.sent(ACCEPT)).toEqual([{ ...accepted, autopayOptOut }]);
  });

  it.each([
    ['a network failure', offline],
    ['a server error', new OrvaError({ code: 'G20000', message: '' })],
  ])('is never guessed after %s', async (_, failure) => {
    const app = await open({ answers: { [DATA]: failure } });
    // While the choice is unknown, the page offers no button at all.
    expect(screen.queryByTestId(SUBMIT)).toBeNull();
    app.answers[DATA] = withAutopay(true);
    await press('not-loaded-retry');
    await agree();

    // Now the choice fails to load after it was already shown. The press must not fall back on the
    // older value; it shows the error and sends nothing.
    app.answers[DATA] = failure;
    await leaveForFourMinutes();
    await confirm();
    expect(app.sent(ACCEPT)).toEqual([]);
    expect(screen.getByTestId(ERROR_SHEET)).toBeOnTheScreen();

    // The choice has changed from on to off since it was last shown. The first press sends
    // nothing, as the customer had agreed to something else; the second sends the new choice.
    app.answers[DATA] = withAutopay(false);
    await confirm();
    expect(app.sent(ACCEPT)).toEqual([]);
    await confirm();
    expect(app.sent(ACCEPT)).toEqual([{ ...accepted, autopayOptOut: true }]);
  });

  // Takes the membership fee out of the real answer, so that its checkbox doesn't stand in the way
  // and the card box alone decides whether a press gets through.
  const withoutMembership: Answer = async (_, real) =>
    (await real<PaymentStatusFull[]>()).filter(({ category }) => category !== 'MMF');
  // Each case gives the day, the stored autopay choice, whether the card box is expected and the
  // button text. With autopay off, the box appears on March 2 but not on March 10. With it on, it
  // appears on both days tested, and only March 5 turns the button into "Confirm and pay".
  it.each([
    ['2026-03-10', false, false, 'Confirm'],
    ['2026-03-02', false, true, 'Confirm'],
    ['2026-03-10', true, true, 'Confirm'],
    ['2026-03-05', true, true, 'Confirm and pay'],
  ])(
    'as a choice, on %s and set to %s, needs the card box: %s',
    async (day, isOn, isAsked, cta) => {
      const app = await open({
        now: `${day}T17:00:00Z`,
        experiments: { 'autopay-opt-out': 'treatment' },
        flags: { 'include-column-autopay-opt-out': true },
        answers: { [DATA]: withAutopay(isOn), [SCHEDULE]: withoutMembership },
      });
      expect(screen.queryByTestId(CARD_BOX) !== null).toBe(isAsked);
      expect(screen.getByTestId(SUBMIT)).toHaveTextContent(cta);
      // The box is deliberately left unticked: where it is asked for, the press sends nothing, and
      // where it isn't, the press goes through.
      await confirm();
      expect(app.sent(ACCEPT)).toHaveLength(isAsked ? 0 : 1);
    },
  );
});

// Takes three presses: the first reports the failure, the second loads the agreements and shows
// their links, and only the third accepts, now that there was something to read.
it('shows agreements that failed to load before they can be accepted', async () => {
  const app = await open({ answers: { [PREVIEW]: offline } });
  await agree();
  await confirm();
  expect(screen.getByTestId(ERROR_SHEET)).toBeOnTheScreen();

  app.answers[PREVIEW] = preview;
  await confirm();
  expect(screen.getByTestId('credit-line-agreement-link')).toBeOnTheScreen();
  expect(app.sent(ACCEPT)).toEqual([]);
  await confirm();
  expect(app.sent(ACCEPT)).toEqual([accepted]);
});

// The real server handles the request first and the app is then told that it was offline, so the
// offer is accepted but the app doesn't hear of it.
describe('when the response to the acceptance is lost', () => {
  const answers: Options['answers'] = {
    [`POST ${ACCEPT}`]: (_, real) => real().then(() => offline),
  };

  it('the offer shows that it went through', async () => {
    const app = await open({ answers });
    await agree();
    await confirm();
    expect(app.getPath()).toBe(READY);
  });

  // With the offer unreadable too, the outcome stays unknown, and a second press must not send
  // another acceptance. Once the offer can be read, a press moves on with the single request
  // already sent.
  it('it is not sent again until the outcome is known', async () => {
    const app = await open({ answers });
    await agree();
    app.answers[OFFER] = offline;
    await confirm();
    await confirm();
    expect(app.getPath()).toBe(PAGE);

    delete app.answers[OFFER];
    await confirm();
    expect(app.sent(ACCEPT)).toHaveLength(1);
    expect(app.getPath()).toBe(READY);
  });
});

// The message has to reach the customer word for word, and the page stays where it is.
it("shows the server's reason for a refusal", async () => {
  const refusal = new OrvaError({ code: 'O80007', message: 'Ask your bank.' });
  const app = await open({ answers: { [`POST ${ACCEPT}`]: refusal } });
  await agree();
  await confirm();
  expect(screen.getByTestId('accept-offer-error-modal-body')).toHaveTextContent('Ask your bank.');
  expect(app.getPath()).toBe(PAGE);
});

// An answer that refuses the schedule leads away from the page, unlike the failed reads above,
// which offer a retry.
it('leaves when the server gives no schedule to agree to', async () => {
  const refusal = new OrvaError({ code: 'O80001', message: '' });
  const app = await open({ answers: { [SCHEDULE]: refusal } });
  expect(app.getPath()).toBe('/onboarding/tech-issue');
});

describe('the rows of the schedule', () => {
  // The repayment lists its passthrough fee before its processing fee, which shows that the order
  // of the marks doesn't follow the order of the line items.
  const fees: PaymentStatusFull[] = [
    { category: 'DOWN_PAYMENT', totalAmountCents: 100, lineItems: [] },
    {
      category: 'REPAYMENT',
      totalAmountCents: 200,
      lineItems: [
        { lineItemType: 'PROPERTY_PASSTHROUGH_FEE', displayTitle: 'Passthrough' },
        { lineItemType: 'PROCESSING_FEE', displayTitle: 'Fee' },
      ],
    },
    { category: 'ADDITIONAL_DOWN_PAYMENT', totalAmountCents: 350, lineItems: [] },
  ];

  // The last payment has no fees. The first layout still gives it "*†", carried over from the
  // repayment, whereas `getMarkedAmount` looks at one payment alone and leaves $3.50 unmarked.
  it('keep the marks of earlier rows in one layout, and only their own in the other', () => {
    expect(
      mapPaymentsToPaymentScheduleCard(fees, { isOnboardingOrRelink: true }).map(
        ({ paymentAmount }) => paymentAmount,
      ),
    ).toEqual(['$1', '$2*†', '$3.50*†']);
    expect(fees.map(getMarkedAmount)).toEqual(['$1.00', '$2.00*†', '$3.50']);
  });

  // A missing date sorts first because it is compared as an empty string. The plain date comes
  // before the same date with a time because it is a prefix of it.
  it('sort by due date, and ignore its time', () => {
    const first = { dueDate: '2026-04-01' };
    const second = { dueDate: '2026-04-15' };
    const membership = { dueDate: '2026-04-15T00:00:00Z' };
    expect(sortByDueDate([second, first, {}, membership])).toEqual([{}, first, second, membership]);
    expect(getOrdinalDay(membership.dueDate, 18)).toBe('15th');
    expect(getOrdinalDay(undefined, 18)).toBe('18th');
  });
});

// Each case gives the account's tags, the category and state of its one product, and the types
// expected after the three common ones. An empty product leaves both fields undefined, which
// doesn't count as accepted. SPLIT_RENT adds nothing even when active, since it is the current
// category.
it.each([
  [[], [], ['COLUMN_PRIVACY_NOTICE']],
  [['WALLET_CX_ENABLED'], [], ['STRIPE_CONNECT_AGREEMENT', 'DDA_AGREEMENT']],
  [[], ['UTILITIES', 'CANCELED'], ['COLUMN_PRIVACY_NOTICE', 'TERMS_AND_CONDITIONS']],
  [[], ['UTILITIES', 'DENIED'], ['COLUMN_PRIVACY_NOTICE']],
  [[], ['SPLIT_RENT', 'ACTIVE'], ['COLUMN_PRIVACY_NOTICE']],
])('with the tags %j and the product %j also requests %j', (tags, product, besides) => {
  const [categoryType, offerState] = product;
  // Cast because just the fields that the function reads are filled in.
  const account = {
    tags: tags.map((name) => ({ name })),
    productConnections: [{ categoryType, offerState }],
  } as Parameters<typeof getAgreementsToAccept>[0];
  expect(getAgreementsToAccept(account, 'SPLIT_RENT')).toEqual([
    'AUTOPAY_AUTHORIZATION',
    'CREDIT_LINE_AGREEMENT',
    'TRUTH_IN_LENDING_DISCLOSURE',
    ...besides,
  ]);
});
