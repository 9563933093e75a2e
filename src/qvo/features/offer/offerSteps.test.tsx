/*
 * Runs the onboarding steps around an offer, from the rent amount to the approval, the schedule,
 * paying in full, the final page and a denial, against a sandbox server. Each test picks a person
 * by phone, adjusts them in prepare, and overrides single requests through answers. It then drives
 * the screen by test ids and checks what was sent, which steps were completed and where the
 * navigation stack ended. The answers stay live while the app runs: replacing an entry changes the
 * next response, and deleting one hands the request back to the sandbox.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen } from '@testing-library/react-native';

import { router } from '@qvo/navigation/router';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { OrvaError } from '@qvo/providers/api/errors';
import { addCard as enterCard, ANOTHER_DEBIT_CARD } from '@qvo/testing/addCard';
import {
  getOffer,
  never,
  OFFER,
  offline,
  renderInOnboarding,
  renderOnboarding,
} from '@qvo/testing/onboarding';
import {
  closeApp,
  enter,
  leaveForFourMinutes,
  navigate,
  press,
  pressTwice,
  renderApp,
  wait,
  type Options,
} from '@qvo/testing/renderApp';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { approve } from '../../../../sandbox/offers';
import { addCard, done, mover } from '../../../../sandbox/people/builders';
import { stepsOf, type Person } from '../../../../sandbox/state';
import type { StepStatus } from '../../../../sandbox/types';
import { RentAmountPageContainer } from './rentAmount/containers';
import { schedule } from './testing/schedule';

const BEFORE_RENT_AMOUNT = '2125550104';
const APPROVED = '2125550105';
const DENIED = '2125550106';
const WAITS_FOR_LANDLORD = '2125550117';

const SCHEDULE_PAGE = '/onboarding/customize-your-schedule';
const TECH_ISSUE = '/onboarding/tech-issue';
const READY_TO_GO = '/onboarding/ready-to-go';
const STATUS = 'GET /payment/*/status';
const DATA = '/account/onboarding/data';
/**
 * An error the server answers with, unlike offline, where no answer arrives. The approval keeps
 * its page and offers a retry for the second, but leaves for the tech issue page on the first.
 */
const refusal = new OrvaError({ code: 'O80001', message: 'Refused' });
const PRICES_SHOWN = { 'pricing-onboarding-ux-ga': true, 'pricing-onboarding-ux-column-ga': true };
const PRICES_SHOWN_Q3 = { 'frontend-pricing-q3-2025': true };

/**
 * Answers are taken out of the options and merged, so a test that overrides one request keeps the
 * default schedule unless it names STATUS itself. The remaining options come last and can replace
 * the phone or the url.
 */
const open = (url: string, { answers, ...options }: Options = {}) =>
  renderOnboarding({
    phone: APPROVED,
    url,
    answers: { [STATUS]: schedule, ...answers },
    ...options,
  });

/**
 * Object.assign changes the person's own offer and returns it, so approve already sees isPifOffer
 * set.
 */
function payInFull(person: Person) {
  approve(Object.assign(getOffer(person), { isPifOffer: true }));
  done(person, 'SPLIT_RENT', 'SCHEDULE_REPAYMENT');
}

describe('the rent amount', () => {
  const ESTIMATE = 'GET /biller/estimated-rent';
  const INITIATE = '/offer/initiate';
  const INPUT = 'rent-amount-input';
  const SUBMIT = 'rent-amount-submit-button';

  // A function, because the value has to be read again after each change to the form.
  const getAmount = () => screen.getByTestId(INPUT).props.value;
  // Amounts travel in cents and are typed in dollars: the estimate of 950_50 cents fills the field
  // with 950.5, without a trailing zero.
  const openForm = (answers: Options['answers'] = {}, url = '/onboarding/rent-amount') =>
    renderOnboarding({
      phone: BEFORE_RENT_AMOUNT,
      url,
      answers: { [ESTIMATE]: { estimatedRentAmountCent: 950_50 }, ...answers },
    });

  it('prefills the estimate and creates one offer for the typed amount', async () => {
    const app = await openForm();
    expect(getAmount()).toBe('950.5');
    await enter(INPUT, '1200');
    // The second press must not create a second offer. The exact list below would then hold two
    // entries.
    await pressTwice(SUBMIT);

    expect(app.sent(INITIATE)).toEqual([{ estimatedBillAmountCent: 1200_00 }]);
    expect(app.getCompletedSteps()).toEqual(['ESTIMATE_RENT']);
    // The button's events carry dollars, 1200, while the prefill events carry cents, 1200_00.
    const rent = { flow: 'onboarding', rentAmount: 1200 };
    // On an array toMatchObject also compares the length, so this checks that the event was logged
    // exactly once. The same goes for the other event checks written this way.
    expect(app.events('prefills_est_rent_inn_success')).toMatchObject([
      { prefilled_amount: 950_50 },
    ]);
    expect(app.events('prefills_est_rent_inn_override')).toMatchObject([
      { original_prefilled_amount: 950_50, user_entered_amount: 1200_00 },
    ]);
    // The expected stream has a text change and no key press, which goes with the mismatch being
    // true.
    expect(app.events('rent_amount_cta_clicked')).toMatchObject([
      {
        ...rent,
        onKeyPressOnChangeTextEventMismatch: true,
        onKeyPressOnChangeTextEventStream: ';changeText[1200]',
      },
    ]);
    expect(app.events('rent_amount_cta_success')).toMatchObject([rent]);
  });

  it('keeps the typed amount while the estimate refetches', async () => {
    // The first estimate fails, so the field starts empty and the typed 1200 is the only amount
    // there is to lose.
    const app = await openForm({ [ESTIMATE]: offline });
    await enter(INPUT, '1200');
    app.answers[ESTIMATE] = never;
    await leaveForFourMinutes();
    // Proves that a second request really started. Without it the test would also pass if nothing
    // had been refetched.
    expect(app.requestsTo(ESTIMATE)).toHaveLength(2);
    expect(getAmount()).toBe('1200');
  });

  it('asks only once for an estimate that does not exist', async () => {
    const url = '/onboarding/rent-amount';
    // Calls renderOnboarding directly, because openForm would supply an estimate.
    const app = await renderOnboarding({ phone: BEFORE_RENT_AMOUNT, url });
    // Leaves ten seconds in which a retry would show up as a second request.
    await wait(10_000);
    expect(app.requestsTo(ESTIMATE)).toHaveLength(1);
  });

  it('opens empty when the estimate times out', async () => {
    await openForm({ [ESTIMATE]: never });
    // The form is held back while the estimate is pending, then opens empty within two seconds
    // even though the request never ends.
    expect(screen.queryByTestId(INPUT)).toBeNull();
    await wait(2_000);
    expect(getAmount()).toBe('');
  });

  it('names the limits and sends no amount outside them', async () => {
    // The amount in the url wins over the estimate, which openForm still answers with 950_50.
    // 25000 cents become 250, below the lower limit of $300.
    const app = await openForm({}, '/onboarding/prefilled-rent-amount?rentAmountInCents=25000');
    expect(getAmount()).toBe('250');
    await press(SUBMIT);
    expect(screen.getByText(/between \$300 and \$10,000/)).toBeOnTheScreen();
    expect(app.sent(INITIATE)).toEqual([]);
  });

  it('can be sent again after a failure', async () => {
    const app = await openForm({ [`POST ${INITIATE}`]: offline });
    await press(SUBMIT);
    expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();
    expect(app.getCompletedSteps()).toEqual([]);

    // With the override gone the sandbox answers, so the same button now succeeds. The count of
    // two below includes the request that failed.
    delete app.answers[`POST ${INITIATE}`];
    await press(SUBMIT);
    expect(app.sent(INITIATE)).toHaveLength(2);
    expect(app.getCompletedSteps()).toEqual(['ESTIMATE_RENT']);
  });

  it('is evaluated in the same request on a relink', async () => {
    const Relink = () => (
      <UserOnboardingFlowProvider value={UserOnboardingFlow.RELINK}>
        <RentAmountPageContainer onNext={() => {}} />
      </UserOnboardingFlowProvider>
    );
    // Rendered as a component and not by url, since the flow has to be set to RELINK around the
    // page.
    const app = await renderInOnboarding(Relink, { phone: APPROVED, prepare: payInFull });
    await enter(INPUT, '900');
    await press(SUBMIT);
    // The wildcard covers the other direct offer paths too, so equality shows that no separate
    // initiate request went out.
    expect(app.sent('/offer/*')).toEqual(app.sent('/offer/initiate-evaluate'));
    expect(app.sent('/offer/*')).toEqual([
      { estimatedBillAmountCent: 900_00, evaluationMethod: 'PIF' },
    ]);
  });
});

describe('the approval', () => {
  const PAGE = '/onboarding/approved';

  it('shows the split and continues once', async () => {
    const app = await open(PAGE);
    expect(screen.getByTestId('approved-first-payment-amount')).toHaveTextContent('$900.00');
    expect(screen.getByText(/rent bill of \$1,800/)).toBeOnTheScreen();
    // A double press must push the schedule page only once, so the stack holds two entries and not
    // three.
    await pressTwice('approved-cta');
    expect(app.getStack()).toEqual([PAGE, SCHEDULE_PAGE]);
    expect(app.events('approved_screen_continue_pressed')).toMatchObject([
      { flow: 'onboarding', type: 'default' },
    ]);
  });

  it('leads to support while its schedule cannot be read', async () => {
    const app = await open(PAGE, { answers: { [STATUS]: offline } });
    await press('contact-support');
    expect(app.events('contact_support_cta_clicked')).toMatchObject([{ flow: 'onboarding' }]);
  });

  it('adds the monthly fees where prices are shown', async () => {
    // The figures have separate sources: 0.0125 from the pricing answer is shown as 1.25%, and
    // 900_01 from the offer as $900.01. The odd cent keeps the credit line apart from the $900 of
    // rent. The payments add up as 900 + 9 = 909 and 900 + 0.50 = 900.50.
    await open(PAGE, {
      flags: PRICES_SHOWN,
      prepare: (person) => (getOffer(person).creditLimitAmount = 900_01),
      answers: { 'GET /offer/*/pricing': { debitCardFeePercent: 0.0125 } },
    });
    expect(screen.getByTestId('approved-variant3-first-payment')).toHaveTextContent(
      /\$909\.00Includes \$900 rent \+ \$9 bill payment fee/,
    );
    expect(screen.getByTestId('approved-variant3-second-payment')).toHaveTextContent(
      /\$900\.50Includes \$900 rent \+ \$0\.50 split fee/,
    );
    expect(screen.getByTestId('approved-variant3-membership-fee-subtitle')).toHaveTextContent(
      'Billed on the 15th',
    );
    await press('approved-variant3-learn-more');
    expect(screen.getByText(/1\.25% of total rent/)).toBeOnTheScreen();
    expect(screen.getByText(/approved for a \$900\.01 rent line/)).toBeOnTheScreen();
  });

  it('shows a waived membership as free', async () => {
    await open(PAGE, {
      flags: PRICES_SHOWN,
      answers: { [STATUS]: [{ category: 'MMF', totalAmountCents: 0 }] },
    });
    // The text of nested elements is joined without spaces, so the regular price, $0 and the note
    // run together.
    expect(screen.getByTestId('approved-variant3-membership-fee')).toHaveTextContent(
      'Membership fee$14.99$0Included at no cost',
    );
  });

  it('waits for a schedule that was lost, and gives up on one that is refused', async () => {
    const app = await open(PAGE, { answers: { [STATUS]: offline } });
    expect(app.getStack()).toEqual([PAGE]);
    expect(screen.queryByText(/\$/)).toBeNull();
    // After the delete the sandbox supplies the schedule, and its rent is $2,000, not the $1,800
    // of the default fixture.
    delete app.answers[STATUS];
    await press('not-loaded-retry');
    expect(screen.getByText(/rent bill of \$2,000/)).toBeOnTheScreen();
    // The first app has to be closed before the second is opened in the same test, or the queries
    // on screen could meet both.
    await closeApp();

    const refused = await open(PAGE, { answers: { [STATUS]: refusal } });
    expect(refused.getStack()).toEqual([TECH_ISSUE]);
  });

  describe('of a renter who pays a landlord', () => {
    const SEEN = PersistKey.P2P_HAS_SEEN_INITIAL_APPROVED_SCREEN;
    // Storage holds strings, so the flags are the words true and false. The waiting flag follows
    // from the status: only PENDING stores true, which keeps the phone and the server in
    // agreement.
    const openAt = (status: StepStatus, hasSeen: string) =>
      open(PAGE, {
        phone: WAITS_FOR_LANDLORD,
        storage: {
          [SEEN]: hasSeen,
          [PersistKey.P2P_WAITING_FOR_PROPERTY_TO_CONFIRM]: String(status === 'PENDING'),
        },
        prepare: (person) => (stepsOf(person, 'SPLIT_RENT').P2P_PROPERTY_CONFIRMATION = status),
      });

    it.each<[StepStatus, string, string, boolean]>([
      ['NOT_STARTED', 'true', PAGE, true],
      // A new phone shows the approval again.
      ['PENDING', 'false', PAGE, true],
      ['PENDING', 'true', '/onboarding/waiting-for-property-to-confirm', false],
    ])('at %s, seen before: %s, is %s', async (status, hasSeen, path, isApprovalShown) => {
      const app = await openAt(status, hasSeen);
      expect(app.getPath()).toBe(path);
      expect(screen.queryByText('You’ve been approved!') !== null).toBe(isApprovalShown);
    });

    it('gives way to the landlord’s confirmation', async () => {
      // The confirmation wins even though this phone has not recorded the approval as seen.
      await openAt('COMPLETE', 'false');
      expect(screen.queryByText('You’ve been approved!')).toBeNull();
      expect(screen.getByText('Nice, your property finished sign up!')).toBeOnTheScreen();
    });

    it('continues to the invite, and to the schedule from the reminder', async () => {
      const app = await openAt('NOT_STARTED', 'false');
      // Recorded by showing the page, before anything is pressed.
      expect(await AsyncStorage.getItem(SEEN)).toBe('true');
      await press('approved-cta');
      // The approval is replaced by the invite and does not stay beneath it.
      expect(app.getStack()).toEqual(['/onboarding/set-up-property']);

      await navigate('/onboarding/approved-reminder');
      expect(screen.getByText('Quick reminder')).toBeOnTheScreen();
      // The button has the same test id as on the approval, but from the reminder it completes the
      // confirmation step and clears the seen flag again.
      await press('approved-cta');
      expect(app.getCompletedSteps()).toEqual(['P2P_PROPERTY_CONFIRMATION']);
      expect(app.getPath()).toBe(SCHEDULE_PAGE);
      expect(await AsyncStorage.getItem(SEEN)).toBe('false');
    });
  });
});

describe('the schedule', () => {
  const DAYS = 'GET /payment/*/reschedule/options';
  const UPDATE = '/offer/offer_*';
  const SUBMIT = 'payment-schedule-submit-button';
  // The range holds each day of the month once: 8 to 31 in March and 1 to 7 in April, 24 + 7 = 31.
  // A day number therefore names a single date, and day 2 means April 2.
  const days = { earliest: '2026-03-08', latest: '2026-04-07' };

  const openSchedule = ({ answers, ...options }: Options = {}) =>
    open(SCHEDULE_PAGE, { answers: { [DAYS]: days, ...answers }, ...options });
  const chooseDay = (day: number) => press(`payment-day-picker-day-${day}`);

  it('saves the autopay choice and the day once', async () => {
    // The stored entry kept: 1 must come back in the request, since saving the autopay choice
    // sends the whole of storedData.
    const app = await openSchedule({ prepare: (person) => (person.storedData = { kept: 1 }) });
    expect(screen.getByTestId(SUBMIT)).toBeDisabled();

    // Inside autopayOptOut the saved value follows opting out: the enable button ends in false
    // here, and the disable button ends in true in the test for paying in full.
    await press('autopay-enable-cta');
    await press('rent-autopay-modal-danger-primary-button');
    expect(screen.getByTestId('autopay-disable-cta')).toBeOnTheScreen();
    await chooseDay(31);
    expect(screen.getByTestId('selected-payment-day')).toHaveTextContent('31st of the month');

    await pressTwice(SUBMIT);
    expect(app.sent(DATA)).toEqual([
      { storedData: { kept: 1, autopayOptOut: { autopay_enabled: false } } },
    ]);
    // The page shows the chosen 31st, while the request carries 30.
    expect(app.sent(UPDATE)).toEqual([{ repaymentDay: 30 }]);
    expect(app.getCompletedSteps()).toEqual(['SCHEDULE_REPAYMENT']);
  });

  it.each([
    // The autopay choice is saved first.
    [DATA, 0],
    [UPDATE, 1],
  ])('stays when %s fails, and can be sent again', async (path, updates) => {
    const app = await openSchedule({ answers: { [`POST ${path}`]: offline } });
    await chooseDay(16);
    await press(SUBMIT);
    // Failed requests are counted too. A failing DATA stops before the update, giving 0, and a
    // failing UPDATE was sent once, giving 1.
    expect(app.sent(UPDATE)).toHaveLength(updates);
    expect(screen.getByTestId('generic-error-modal')).toBeVisible();
    expect(app.getCompletedSteps()).toEqual([]);

    delete app.answers[`POST ${path}`];
    await press(SUBMIT);
    expect(app.getCompletedSteps()).toEqual(['SCHEDULE_REPAYMENT']);
  });

  it('offers to load the days again when that has failed', async () => {
    const app = await openSchedule({ answers: { [DAYS]: offline } });
    // Set before the retry is pressed, so that the second request finds the days.
    app.answers[DAYS] = days;
    await press('not-loaded-retry');
    await chooseDay(15);
    expect(screen.getByTestId(SUBMIT)).toBeEnabled();
  });

  // Missing prices must not block the step, not even in the last row, where the flag would show
  // them.
  it.each([
    ['lost', {}, offline],
    ['refused', {}, refusal],
    ['refused where they are shown', PRICES_SHOWN_Q3, refusal],
  ])('opens while the prices are %s', async (_, flags, error) => {
    await openSchedule({ flags, answers: { 'GET /offer/*/pricing': error } });
    await chooseDay(15);
    expect(screen.getByTestId(SUBMIT)).toBeEnabled();
  });

  it.each([
    ['with their amounts', undefined],
    ['when the amounts are lost', offline],
  ])('says what the days are, %s', async (_, lost) => {
    // In the first row lost is undefined, so answers is too. Spreading undefined adds nothing and
    // the default schedule stays.
    await openSchedule({
      flags: PRICES_SHOWN_Q3,
      prepare: (person) => (person.paysInterest = true),
      answers: lost && { [STATUS]: lost },
    });
    expect(screen.getByText('Day of the month')).toBeVisible();
  });

  it('warns about a day just before the next rent, which can be cleared', async () => {
    const app = await openSchedule({ experiments: { 'qvo-crime-71': 'treatment' } });
    // The 23rd passes without a warning and the 29th brings one up.
    await chooseDay(23);
    expect(screen.queryByTestId('close-payments-warning-modal')).toBeNull();
    await chooseDay(29);
    expect(screen.getByTestId('continue-with-date-button')).toHaveTextContent(
      'Continue with the 29th',
    );
    // Dismissing the warning drops the 29th as well, so the page asks for a date again.
    await press('choose-another-day-button');
    expect(screen.getByTestId('selected-payment-day')).toHaveTextContent('Choose a date');
    expect(app.events('cys_close_payments_modal_dismissed')).toMatchObject([
      { selectedDay: 29, recommendedDay: 15 },
    ]);
  });

  it('shows the amounts for the chosen day where prices are shown', async () => {
    const app = await openSchedule({ flags: PRICES_SHOWN });
    expect(screen.getByTestId('payment-schedule-card')).toHaveTextContent(/\$909\.00.*\$900\.50/);
    await press('variant-payment-day-picker-day-2');
    // Takes the latest request, as the page had already asked for amounts on opening. March 2 lies
    // before the earliest day, so day 2 becomes April 2.
    expect(app.requestsTo(STATUS).at(-1)?.query.estimatedRepaymentDate).toBe('2026-04-02');
    await press('first-payment-card-info-icon');
    expect(screen.getByTestId('first-payment-info-modal')).toBeOnTheScreen();
  });

  it('accepts no day whose amounts the renter has not seen', async () => {
    const app = await openSchedule({ flags: PRICES_SHOWN });
    // Only the amounts for the newly chosen day fail. Those of the day before must disappear too,
    // since they would belong to another date.
    app.answers[STATUS] = offline;
    await press('variant-payment-day-picker-day-2');
    expect(screen.queryByText(/\$/)).toBeNull();
    await press('variant-confirm-button');
    expect(screen.getByTestId('generic-error-modal')).toBeVisible();

    app.answers[STATUS] = schedule;
    // This press only loads and shows the amounts. Nothing may be saved yet, which the empty DATA
    // list checks, and it takes a further press to confirm what is now visible.
    await press('variant-confirm-button');
    expect(screen.getByTestId('payment-schedule-card')).toHaveTextContent(/\$909\.00.*\$900\.50/);
    expect(app.sent(DATA)).toEqual([]);
    await press('variant-confirm-button');
    expect(app.getCompletedSteps()).toEqual(['SCHEDULE_REPAYMENT']);
  });
});

// An empty list is a successful answer that says the payments don't exist yet. The pages must
// treat it as waiting, not as a schedule without costs.
it.each([
  ['approved', undefined],
  ['customize-your-schedule', undefined],
  ['confirm-schedule', undefined],
  ['pif-approval', payInFull],
  ['pif-accept-offer', payInFull],
])('%s waits until the server has worked out the payments', async (step, prepare) => {
  const app = await open(`/onboarding/${step}`, {
    flags: PRICES_SHOWN,
    prepare,
    answers: { [STATUS]: [] },
  });
  await wait(20_000);
  expect(screen.queryByText(/\$/)).toBeNull();

  app.answers[STATUS] = schedule;
  // Nothing is pressed here, so the amounts can only appear if the page keeps asking by itself, at
  // least until 20 seconds have passed.
  await wait(3_000);
  expect(screen.getAllByText(/\$909/)).not.toEqual([]);
});

describe('paying in full', () => {
  const GATE = '/onboarding/pif-approval-gate';
  const ADD_CARD = '/onboarding/add-card';

  it.each([
    ['a credit line', APPROVED, ADD_CARD],
    ['no offer', BEFORE_RENT_AMOUNT, TECH_ISSUE],
  ])('redirects a user with %s', async (_, phone, path) => {
    const app = await open(GATE, { phone });
    // A single entry means the gate was replaced, so going back can't lead to it.
    expect(app.getStack()).toEqual([path]);
  });

  it('shows the first month and saves the autopay choice before the card step', async () => {
    const app = await open(GATE, {
      answers: { [`POST ${DATA}`]: offline },
      // The person starts with a stored choice of false, so the page offers the disable button and
      // the change to true is visible in storedData.
      prepare: (person) => {
        payInFull(person);
        person.storedData = { autopayOptOut: { autopay_enabled: false } };
      },
    });
    // The dots accept any single character, whatever kind of space stands there. The total is 900
    // + 9 = 909.
    expect(screen.getByTestId('pif-approval-rent-due')).toHaveTextContent(
      /\$909\.00Includes.\$900\.00.rent \+ \$9\.00/,
    );
    await press('autopay-disable-cta');
    await press('rent-autopay-modal-danger-primary-button');

    await press('pif-approval-cta');
    // While the save fails the page stays put. Moving on first would lose the choice without
    // notice.
    expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();
    delete app.answers[`POST ${DATA}`];
    await press('pif-approval-cta');
    expect(app.person.storedData).toEqual({ autopayOptOut: { autopay_enabled: true } });
    // Here the gate stays in the stack, unlike in the redirects above, because the user pressed on
    // from it.
    expect(app.getStack()).toEqual([GATE, ADD_CARD]);
  });

  it('is never asked to accept a credit line, even before the offer is read', async () => {
    const app = await open('/onboarding/confirm-schedule', {
      answers: { [OFFER]: offline },
      prepare: payInFull,
    });
    // With the offer unread it isn't known which kind it is, so the credit line's button must stay
    // hidden until the retry settles it.
    expect(screen.queryByTestId('confirm-schedule-submit')).toBeNull();
    delete app.answers[OFFER];
    await press('not-loaded-retry');
    expect(app.getStack()).toEqual(['/onboarding/pif-accept-offer']);
  });

  it('accepts the offer once, and only after the box is checked', async () => {
    const agreements = ['TERMS_AND_CONDITIONS', 'AUTOPAY_AUTHORIZATION'];
    // The preview lists the agreements, and accepting sends back exactly their types in the same
    // order. With no stored choice, autopayOptOut goes out as false.
    const app = await open('/onboarding/pif-accept-offer', {
      answers: {
        'GET /account/agreements/preview': { agreements: agreements.map((type) => ({ type })) },
      },
      prepare: (person) => {
        payInFull(person);
        addCard(person, '5556', 1);
      },
    });
    expect(screen.getByTestId('pif-confirm-schedule-submit')).toBeDisabled();

    await press('pif-confirm-schedule-accept-checkbox');
    await pressTwice('pif-confirm-schedule-submit');
    expect(app.sent('/offer/*/accept')).toEqual([{ agreements, autopayOptOut: false }]);
    expect(app.getStack()).toEqual([READY_TO_GO]);
  });

  it('ends on a home that knows the day of the payment', async () => {
    // Starts from the home screen and uses the sandbox's own answers, so the steps have to hand
    // over to one another without a url or a fixture.
    const app = await renderApp({ phone: APPROVED, prepare: payInFull });
    await press('resume-continue-button');
    await press('pif-approval-cta');
    await enterCard(ANOTHER_DEBIT_CARD);
    await press('pif-confirm-schedule-accept-checkbox');
    await press('pif-confirm-schedule-submit');
    await press('ready-to-go-submit');
    await press('hdyhau-skip-button');
    await wait(2_000);
    expect(app.getPath()).toBe('/');
    expect(screen.getByText('Tue, Mar 31')).toBeOnTheScreen();
  });
});

describe('ready to go', () => {
  it('names the first month, and Finish works again after going back', async () => {
    const SURVEY = '/onboarding/how-did-you-hear-about-us';
    const app = await open(READY_TO_GO);
    expect(screen.getByText('Ready to go for April!')).toBeOnTheScreen();
    await pressTwice('ready-to-go-submit');
    expect(app.getStack()).toEqual([READY_TO_GO, SURVEY]);

    // The first visit was guarded against a double press. After going back that guard must be
    // released, or Finish would do nothing.
    act(() => router.back());
    await wait();
    await press('ready-to-go-submit');
    expect(app.getStack()).toEqual([READY_TO_GO, SURVEY]);
  });

  it('has its own text for paying in full', async () => {
    const app = await open(READY_TO_GO, { prepare: payInFull });
    expect(screen.getByText('Ready to go!')).toBeOnTheScreen();
    expect(app.events('screen_onboarding_ready_to_go')).toMatchObject([
      { path: READY_TO_GO, is_pif: true },
    ]);
  });
});

describe('a denial', () => {
  const openDenied = (options: Options) =>
    open('/onboarding/denied', { phone: DENIED, ...options });
  // Both amounts must be null for the PIF header. The row that sets the limit to 0 gets the credit
  // line text instead.
  const pifOnly = { isPifOffer: true, creditLimitAmount: null, creditUtilizationAmount: null };

  it.each([
    ['of a credit line', {}, /line of credit/, true],
    ['of paying in full', pifOnly, /approve you for Orva$/, false],
    ['with a credit limit of 0', { ...pifOnly, creditLimitAmount: 0 }, /line of credit/, true],
  ])('%s has its header', async (_, offer, header, mentionsEmail) => {
    const app = await openDenied({ answers: { [OFFER]: offer } });
    expect(screen.getByText(header)).toBeOnTheScreen();
    expect(screen.queryByText(/Check your email/) !== null).toBe(mentionsEmail);
    // Leaving and returning focuses the page a second time, so the screen view is expected twice
    // for a PIF-only denial and not at all for the others.
    await navigate('/help');
    act(() => router.back());
    await wait();
    expect(app.events('screen_onboarding_pif_declined')).toHaveLength(mentionsEmail ? 0 : 2);
  });

  it('is explained to a user who completed another product', async () => {
    const app = await openDenied({
      prepare: (person) => {
        // mover returns the person's move-in connection, which is then changed in place. Its
        // canceled status doesn't matter as long as the reason is COMPLETE.
        const moveIn = mover(person);
        moveIn.status = 'CANCELED';
        moveIn.billerConnection!.reason = 'COMPLETE';
      },
    });
    await press('denied-help-cta');
    await press('denied-help-modal-primary-button');
    expect(app.events('payment_plan_selection_pif_only_help_menu_opened')).toHaveLength(1);
    // The sheet is closed by its button, and that must log the closing once, not once for the
    // press and again for the dismissal.
    expect(app.events('payment_plan_selection_pif_only_help_menu_closed')).toHaveLength(1);
  });
});
