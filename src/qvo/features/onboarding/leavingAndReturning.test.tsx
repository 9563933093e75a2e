/*
 * Tests what happens when a user leaves the sign-up, comes back, restarts it or reaches its end.
 * Each test signs in as a sandbox person by phone number, drives the screens by test id, and then
 * checks the path, the requests sent and the analytics events. Server answers can be replaced at
 * the start or in the middle of a test through app.answers; deleting an entry brings back the
 * usual answer, which is how a failure followed by a successful retry is played out.
 */
import { screen } from '@testing-library/react-native';
import { Slot } from 'expo-router';

import type { OnboardingStatus } from '@qvo/providers/api/codegen/models';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import {
  getOffer,
  MOVE_IN,
  offline,
  renderInOnboarding,
  renderOnboarding,
} from '@qvo/testing/onboarding';
import {
  closeApp,
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  pressTwice,
  renderApp,
  tap,
  wait,
  type App,
  type Options,
} from '@qvo/testing/renderApp';
import { slowly, type Answer } from '@qvo/testing/server';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { done, mover } from '../../../../sandbox/people/builders';
import type { Person } from '../../../../sandbox/state';
import { CongratsPage } from './endScreens/CongratsPage';
import { NotAvailableScreen } from './endScreens/NotAvailableScreen';
import { P2PNotAvailablePage } from './endScreens/P2PNotAvailablePage';

// Native-facing modules are replaced: the animation draws nothing, and copying or opening a link
// reports success without leaving the test.
jest.mock('@qvo/assets/animations/ConfettiView', () => ({ ConfettiView: () => null }));
jest.mock('@qvo/services/clipboard/clipboard', () => ({ copyText: jest.fn(async () => true) }));
jest.mock('@qvo/services/linkOpener/linkOpener', () => ({ openLink: jest.fn(async () => true) }));

/**
 * Each number selects a sandbox person, and with that the state in which the sign-up starts.
 */
const BEFORE_RENT_AMOUNT = '2125550104';
const APPROVED = '2125550105';
const DENIED = '2125550106';
const PROVES_INCOME = '2125550116';
const WAITS_FOR_LANDLORD = '2125550117';
const ON_LAST_STEP = '2125550130';
const OFFER_EXPIRED = '2125550136';
const MUST_RESTART = '2125550137';
const LANDLORD_FAILED = '2125550138';
const NOT_ELIGIBLE = '2125550139';
const MOVER = '2125550140';
const APPROVED_MOVER = '2125550141';
const SPLITS_BILLS = '6175550101';

const RESTART = '/account/onboarding/restart';
const HELP = 'header-help';
const SIGNED_OUT = '/welcome';

/** The category of each restart request. */
const getRestarted = (app: Pick<App, 'requestsTo'>) =>
  app.requestsTo(`POST ${RESTART}`).map(({ query }) => query.categoryType);

// The mocks are shared by the whole file, so calls from one test would show up in the next.
// mockClear forgets the calls but keeps the implementations that resolve to true.
beforeEach(() => {
  jest.mocked(copyText).mockClear();
  jest.mocked(openLink).mockClear();
});

describe('resuming', () => {
  const RESUME = '/onboarding/resume-onboarding';
  const CONTINUE = 'resume-continue-button';

  // Resuming is not restarting: the button leads to the unfinished step, and no restart request
  // may be sent.
  it('continues where the user stopped', async () => {
    const app = await renderOnboarding({ phone: BEFORE_RENT_AMOUNT, url: RESUME });
    expect(screen.getByTestId('resume-headline')).toHaveTextContent('Welcome back, Eli!');
    expect(screen.queryByTestId('resume-step-estimate-rent')).toBeNull();
    await press(CONTINUE);
    expect(app.getPath()).toBe('/onboarding/rent-amount');
    expect(getRestarted(app)).toEqual([]);
  });

  // Compares the whole stack and not just the path, since a second copy of the same screen on top
  // would have the same path.
  it('stays at the current step when a link opens the sign-up again', async () => {
    const app = await renderApp({ phone: PROVES_INCOME });
    const stack = app.getStack();
    await navigate('/flows/split-rent');
    expect(app.getStack()).toEqual(stack);
  });

  it('skips a step that is newer than the app', async () => {
    // Takes the real answer and puts an unknown step in front, also making it the current one.
    // Both requests that carry the steps are altered alike, so the app cannot learn the known step
    // from the other.
    const addStep: Answer = async (_, real) => {
      const status = await real<OnboardingStatus>();
      const newer = { step: 'VERIFY_PET', status: 'NOT_STARTED' };
      return { ...status, steps: [newer, ...status.steps!], currentStep: newer.step };
    };
    const app = await renderApp({
      phone: BEFORE_RENT_AMOUNT,
      answers: {
        'GET /account/onboarding/status': addStep,
        'GET /account/flow/onboarding': addStep,
      },
    });
    // A step without a label in the app would show up as this word.
    expect(screen.queryByText(/undefined/)).toBeNull();
    await press(CONTINUE);
    expect(app.getPath()).toBe('/flows/split-rent/rent-amount');
  });

  // The last value tells whether the resume screen is still showing right after going back: not
  // while the account is merely slow, but it is when the request fails.
  it.each<[string, Answer, boolean]>([
    ['slow', slowly(1_000), false],
    ['lost at first', offline, true],
  ])('leads home after the last step, if the account is %s', async (_, answer, isShown) => {
    const app = await renderApp({ phone: ON_LAST_STEP });
    await press(CONTINUE);
    await press('confirm-schedule-accept-checkbox');
    await press('accept-membership-fee-checkbox');
    await press('confirm-schedule-submit');
    expect(app.getPath()).toBe('/flows/split-rent/orva-anywhere-how-it-works');

    // Set only now, so that the earlier screens could still load the account normally.
    app.answers['GET /account'] = answer;
    await pressHardwareBack();
    expect(screen.queryByTestId(CONTINUE) !== null).toBe(isShown);
    // From here the account can be read again, and the user must get home without pressing
    // anything.
    delete app.answers['GET /account'];
    await wait(5_000);
    expect(app.getPath()).toBe('/');
  });

  it('leads home from a link to a finished sign-up for bills', async () => {
    const app = await renderApp({
      phone: SPLITS_BILLS,
      url: '/bills-onboarding/resume-onboarding',
    });
    expect(app.getStack()).toEqual(['/bills']);
  });

  it('restarts an expired offer, and the step guards let the user start over', async () => {
    const app = await renderApp({
      phone: OFFER_EXPIRED,
      answers: { [`POST ${RESTART}`]: offline },
    });
    expect(screen.getByTestId('resume-body')).toHaveTextContent(/offer has expired/);
    await press(CONTINUE);
    expect(screen.getByTestId('generic-error-modal')).toBeVisible();
    expect(app.getPath()).toBe('/flows/split-rent/resume-onboarding');

    // The first attempt failed and left the user on the resume screen. Now the request can
    // succeed, and a double press must still send it only once.
    delete app.answers[`POST ${RESTART}`];
    await pressTwice(CONTINUE);
    await wait(2_000);
    // One entry is the failed attempt and the other is the double press; a third would mean that
    // both presses got through.
    expect(getRestarted(app)).toEqual(['SPLIT_RENT', 'SPLIT_RENT']);
    expect(app.getPath()).toBe('/flows/split-rent/create-account');

    // Going back must not bring up the expired offer again.
    await pressHardwareBack();
    expect(screen.queryByText(/offer has expired/)).toBeNull();
  });

  it('restarts only once by itself when the server asks for it, even if that fails', async () => {
    const app = await renderOnboarding({
      phone: MUST_RESTART,
      url: RESUME,
      answers: { [`POST ${RESTART}`]: offline },
    });
    // Leaves time for an unwanted second automatic attempt. The button has to stay enabled, as it
    // is then the user's only way to try again.
    await wait(2_000);
    expect(getRestarted(app)).toHaveLength(1);
    expect(screen.getByTestId(CONTINUE)).toBeEnabled();
  });
});

describe('restarting from the help menu', () => {
  const OPTION = 'restart-onboarding';

  it('signs out only after the restart succeeded', async () => {
    const url = '/onboarding/payment-manual-entry';
    const app = await renderOnboarding({
      phone: MOVER,
      storage: MOVE_IN,
      url,
      answers: { [`POST ${RESTART}`]: offline },
    });
    await press(HELP);
    await tap('Restart sign up');
    // The menu has closed, but the failed restart leaves the user signed in on the same screen.
    expect(screen.queryByTestId(OPTION)).toBeNull();
    expect(app.getPath()).toBe(url);

    delete app.answers[`POST ${RESTART}`];
    await press(HELP);
    await press(OPTION);
    await wait(6_000);
    // Failed requests count too, so there are two. Both name the move-in product the user was
    // signing up for.
    expect(getRestarted(app)).toEqual(['MOVE_IN', 'MOVE_IN']);
    expect(app.getPath()).toBe(SIGNED_OUT);
  });

  // The same screen exists in two route trees, so each test below runs once in each of them.
  describe.each([
    ['/onboarding', renderOnboarding],
    ['/flows/split-rent', renderApp],
  ])('while a landlord is invited in %s', (tree, render) => {
    const CANCEL = 'POST /biller/invite/cancel';
    const CONFIRM = 'cancel-invite-and-restart-modal-cta';

    // Goes as far as the confirmation sheet and stops there, so that each test decides what to
    // press. The answers are in place before the first render.
    async function openSheet(answers: Options['answers']) {
      const app = await render({
        phone: WAITS_FOR_LANDLORD,
        answers,
      });
      await navigate(`${tree}/waiting-for-property-to-confirm`);
      await press(HELP);
      await tap('Cancel invite and restart');
      return app;
    }

    it('asks first, and cancels the invite before the restart', async () => {
      const app = await openSheet({ [CANCEL]: offline });
      expect(app.requestsTo(CANCEL)).toEqual([]);
      await press(CONFIRM);
      // A failed cancel must stop the sequence, or the sign-up would restart while the invite is
      // still open.
      expect(getRestarted(app)).toEqual([]);

      delete app.answers[CANCEL];
      await press(CONFIRM);
      await wait(6_000);
      // Two cancel requests, the failed one and the retry, but a single restart after the one that
      // worked.
      expect(app.requestsTo(CANCEL)).toHaveLength(2);
      expect(getRestarted(app)).toEqual(['SPLIT_RENT']);
      expect(app.getPath()).toBe(SIGNED_OUT);
      expect(app.events('p2p_cancel_invite_restart_cta_clicked')[0]).toMatchObject({
        flow: 'onboarding',
      });
    });

    // The last column lists the arguments of all copyText calls, so an empty list means that
    // nothing was copied. The confirmation text must then be missing as well.
    it.each([
      ['the link', { link: 'https://orva.example/i' }, ['https://orva.example/i']],
      ['nothing while there is no link', offline, []],
    ])('copies %s', async (_, invite, copied) => {
      await openSheet({ 'POST /biller/*/invite/generate': invite });
      await press('copy-invite-link');
      expect(jest.mocked(copyText).mock.calls.flat()).toEqual(copied);
      expect(screen.queryByText('Link copied') !== null).toBe(copied.length > 0);
    });
  });

  // Each function changes the person before the app starts. The boolean tells whether the restart
  // row may appear; the help center and logout rows are expected in every case.
  it.each<[string, boolean, (person: Person) => void]>([
    ['a denied applicant', true, () => {}],
    [
      'a permanently denied applicant',
      false,
      ({ connections }) => (connections[0]!.isOfferBlockingDenial = true),
    ],
    [
      'a denied applicant who completed another product',
      false,
      (person) => {
        // A completed product looks like this in the data: the connection is canceled, and
        // COMPLETE is the reason on its biller connection.
        const moveIn = mover(person);
        moveIn.status = 'CANCELED';
        moveIn.billerConnection!.reason = 'COMPLETE';
      },
    ],
  ])('is offered to %s: %p', async (_, isOffered, prepare) => {
    await renderOnboarding({ phone: DENIED, url: '/onboarding/denied', prepare });
    await press(HELP);
    expect(screen.queryByTestId(OPTION) !== null).toBe(isOffered);
    expect(screen.getByText(/help center/i)).toBeOnTheScreen();
    expect(screen.getByText(/log ?out/i)).toBeOnTheScreen();
  });
});

describe('the schedule guard', () => {
  const SCHEDULE = '/onboarding/customize-your-schedule';
  const STAGE = '/onboarding/credit-check-stage';
  const rent = { phone: APPROVED };
  const moveIn = { phone: APPROVED_MOVER, storage: MOVE_IN };
  const awaitingDocument = {
    offerState: 'PENDING',
    currentEvaluationStep: 'IdentityDocumentVerification',
  };

  // The same pending document check sends a rent applicant to the credit check stage but lets a
  // move-in applicant stay on the schedule. A denied offer sends even the move-in applicant away.
  it.each([
    ['rent', { offerState: 'APPROVED' }, SCHEDULE, rent],
    ['rent', awaitingDocument, STAGE, rent],
    ['move-in', awaitingDocument, SCHEDULE, moveIn],
    ['move-in', { offerState: 'DENIED' }, STAGE, moveIn],
  ])('sends %s with the offer %j to %s', async (_, offer, path, applicant) => {
    // The target screens are replaced by empty ones, so the path depends on the guard and not on
    // what those screens load or where they redirect.
    const app = await renderOnboarding({
      ...applicant,
      url: SCHEDULE,
      flags: { 'web-back-navigation': true, 'move-in-docv-pif': true },
      routes: {
        'onboarding/(schedule)/customize-your-schedule': () => null,
        'onboarding/(credit-check)/_layout': () => <Slot />,
        'onboarding/(credit-check)/credit-check-stage': () => null,
      },
      // Overwrites only the given fields, so the rest of the offer stays as the sandbox built it.
      prepare: (person) => Object.assign(getOffer(person), offer),
    });
    expect(app.getPath()).toBe(path);
  });
});

describe('the survey', () => {
  const ANSWER = '/account/survey-response';
  const choose = (source: string) => press(`hdyhau-option-${source}-button`);
  const submit = () => press('hdyhau-continue-button');
  const openSurvey = (answers?: Options['answers']) =>
    renderOnboarding({
      phone: APPROVED,
      url: '/onboarding/how-did-you-hear-about-us',
      prepare: (person) => done(person, 'SPLIT_RENT', 'SETUP_PAYMENT_METHOD'),
      answers,
    });

  it('sends the last choice once and ends the sign-up, even if the request fails', async () => {
    const app = await openSurvey({
      // Hangs for two seconds and then resolves to the offline answer, which leaves time to act
      // while the request is still open.
      [`POST ${ANSWER}`]: () => new Promise((resolve) => setTimeout(resolve, 2_000, offline)),
    });
    expect(screen.getAllByTestId(/^hdyhau-option-.*-button$/).at(-1)).toHaveTextContent('Other');
    // Submitting without a choice must send nothing.
    await submit();
    expect(app.sent(ANSWER)).toEqual([]);

    await choose('google');
    await choose('other');
    await submit();
    // Checked while the survey request is still pending: the last step completes without waiting
    // for it.
    expect(app.getCompletedSteps()).toEqual(['ACCEPT_OFFER']);
    // A choice made after submitting comes too late. The server must still have received only
    // "other".
    await choose('reddit');
    await submit();
    await wait(2_000);
    expect(app.sent(ANSWER)).toEqual([{ sourceName: 'other' }]);
    // toMatchObject also compares the length of arrays, so this allows exactly one click event,
    // for the first choice; switching to "other" logs no second one.
    expect(app.events('hdyhau_option_clicked')).toMatchObject([{ response_selected: 'google' }]);
    expect(app.events('hdyhau_response_failed')).toMatchObject([{ response_selected: 'other' }]);
    expect(app.getCompletedSteps()).toEqual(['ACCEPT_OFFER']);
  });

  it('leads home once the account can be read', async () => {
    const app = await openSurvey();
    // Makes the sign-up count as finished on the server, while the next line keeps the app from
    // reading that.
    app.person.connections[0]!.status = 'ACTIVE';
    app.answers['GET /account'] = offline;
    await choose('google');
    await submit();
    expect(screen.getByTestId('generic-error-modal')).toBeVisible();
    // Nothing is pressed after this. The app has to reach home by itself, and the survey answer
    // must not be sent a second time.
    delete app.answers['GET /account'];
    await wait(2_000);
    expect(app.sent(ANSWER)).toHaveLength(1);
    expect(app.getPath()).toBe('/');
  });

  it('can be skipped', async () => {
    const app = await openSurvey();
    await press('hdyhau-skip-button');
    expect(app.sent(ANSWER)).toEqual([]);
    expect(app.getCompletedSteps()).toEqual(['ACCEPT_OFFER']);
  });
});

describe('the end screens', () => {
  it('name the product that is not available', async () => {
    const app = await renderApp({ phone: MOVER, storage: MOVE_IN, flags: { 'move-in': false } });
    expect(app.getPath()).toBe('/not-available');
    expect(screen.getByText(/to pay move-in costs/)).toBeVisible();
    // Several apps are rendered in one test, so each must be closed before the next one starts.
    await closeApp();

    await renderInOnboarding(NotAvailableScreen, { phone: APPROVED });
    expect(screen.getByText(/to pay split rent costs/)).toBeVisible();
    await closeApp();

    const bills = await renderApp({
      phone: SPLITS_BILLS,
      storage: { [PersistKey.CATEGORY_TYPE_OVERRIDE]: 'UTILITIES' },
      // Here the person is marked as unavailable, whereas the first case gets to the same screen
      // through a feature flag.
      prepare: (person) => {
        person.unavailable = true;
      },
    });
    expect(bills.getPath()).toBe('/not-available');
    expect(screen.getByText(/to pay household bills/)).toBeVisible();
  });

  it('congratulate, and mention the bank account only to those who pay with it', async () => {
    const BILL = 'GET /bill/*';
    const app = await renderInOnboarding(CongratsPage, {
      phone: APPROVED,
      answers: { [BILL]: { orvaVozezarePayType: 'VIRTUAL_CARD' } },
    });
    expect(screen.getByText('Congrats, Faye!')).toBeVisible();
    expect(screen.queryByText(/Orva bank account/)).toBeNull();

    app.answers[BILL] = { orvaVozezarePayType: 'EARLY_PAY_DDA' };
    // The new pay type only shows once the bill is fetched again, which coming back after this
    // absence brings about.
    await leaveForFourMinutes();
    expect(screen.getByText(/Orva bank account/)).toBeVisible();
  });

  // The person is signing up for move-in, yet the restart must name SPLIT_RENT.
  it('restart the rent application, whatever the product, when the landlord cannot be paid', async () => {
    const app = await renderInOnboarding(P2PNotAvailablePage, { phone: MOVER, storage: MOVE_IN });
    await press('p2p-not-available-cta');
    await wait(6_000);
    expect(getRestarted(app)).toEqual(['SPLIT_RENT']);
    expect(app.getPath()).toBe(SIGNED_OUT);
  });

  // Both open the same link. Only the user whose landlord failed may stay; the denied one is sent
  // to the denied screen.
  it.each([
    [LANDLORD_FAILED, '/p2p-not-available'],
    [DENIED, '/flows/split-rent/denied'],
  ])('keep %s where the server sends them: %s', async (phone, path) => {
    const app = await renderApp({ phone, url: '/p2p-not-available' });
    expect(app.getPath()).toBe(path);
  });
});

describe('an overdue rent payment', () => {
  // Leaves the person with move-in connections only. With no rent connection, switching to rent
  // leads into the sign-up and not home.
  const leaveRent: Options['prepare'] = (person) => {
    person.connections = person.connections.filter(
      ({ categoryType }) => categoryType === 'MOVE_IN',
    );
  };
  const openNotEligible = (dqBpDate?: string, prepare?: Options['prepare']) =>
    renderApp({
      phone: NOT_ELIGIBLE,
      storage: MOVE_IN,
      answers: { 'GET /account/product-eligibility': { eligible: false, dqBpDate } },
      prepare,
    });

  // The first day of a month is a telling case: read as midnight UTC, 2026-03-01 is still 28
  // February in time zones behind UTC, and the message would name the wrong month. Without a date,
  // the month is left out.
  it.each([
    ['2026-03-01', 'Your 2nd rent payment for March is overdue.'],
    [undefined, 'Your 2nd rent payment is overdue.'],
  ])('due on %s is named', async (dqBpDate, text) => {
    await openNotEligible(dqBpDate);
    expect(screen.getByTestId('not-eligible-message')).toHaveTextContent(new RegExp(`^${text}`));
  });

  // The patterns end in $, so the first case also proves that no month parameter is added when the
  // date is missing. An empty list means that no link was opened.
  it.each([
    ['home', undefined, undefined, [expect.stringMatching(/:\/\/pay-now$/)]],
    [
      'home, naming the month',
      '2026-02-28',
      undefined,
      [expect.stringMatching(/:\/\/pay-now\?overrideBpMonth=2026-02-28$/)],
    ],
    ['the sign-up', undefined, leaveRent, []],
  ])(
    'opens pay now only from home, when switching to rent ends at %s',
    async (_, dqBpDate, prepare, links) => {
      const app = await openNotEligible(dqBpDate, prepare);
      await press('not-eligible-cta');
      await wait(2_000);
      expect(app.getPath()).not.toBe('/not-eligible');
      expect(jest.mocked(openLink).mock.calls.flat()).toEqual(links);
    },
  );
});
