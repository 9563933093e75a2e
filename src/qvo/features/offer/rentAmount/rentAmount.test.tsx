/*
 * Drives the rent step from its containers to the requests and events it produces, with the API
 * client mocked. The tests share `signUp`: its `answers` set what an endpoint gives back, and its
 * `events` hold what was logged. A test changes the answers first, then opens a screen, types and
 * presses, and finally compares the sent requests. The two tables at the end check the outcome
 * event and the amount limits without rendering.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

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
import { HttpError, OrvaError } from '@qvo/providers/api/errors';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { answerForRenter } from '../testing/renter';
import {
  OnboardingAutoPrefilledRentAmountPageContainer,
  OnboardingPrefilledRentAmountPageContainer,
  RentAmountPageContainer,
} from './containers';
import { getPrefillOutcomeEvent } from './prefillOutcome';
import { createRentLimitPayload } from '../useRentAmountLimits';

// Jest hoists this call above the imports, so the hooks under test load with the mocked client.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const ESTIMATE = 'GET /biller/estimated-rent';
const INITIATE = 'POST /offer/initiate';
/**
 * Async because the form awaits `onNext`, which ends up here.
 */
const completeStep = jest.fn(async () => {});

const getAmount = () => screen.getByTestId('rent-amount-input').props.value;
const submit = () => press('rent-amount-submit-button');
const open = () => openScreen(OnboardingAutoPrefilledRentAmountPageContainer, '/rent-amount');

beforeEach(async () => {
  await beginSignUp();
  // The mock lives as long as the module, so without this the counts would include calls from
  // earlier tests.
  completeStep.mockClear();
  signUp.navigation = { completeStep };
  // $950.50 in cents, the estimate in force unless a test replaces it.
  signUp.answers[ESTIMATE] = { estimatedRentAmountCent: 950_50 };
  // A relink posts to the second endpoint, the other flows to the first.
  allowRequests('POST /offer/initiate', 'POST /offer/initiate-evaluate');
});

it('proposes the estimate and asks for an offer over what the renter makes of it', async () => {
  await open();
  // The field works in dollars and drops the trailing zero: 95050 cents reads 950.5.
  expect(getAmount()).toBe('950.5');
  await enter('rent-amount-input', '1200');

  // This press is not awaited, so the next one arrives while the first submission is under way.
  // One request and one completed step show that the repeat had no effect.
  fireEvent.press(screen.getByTestId('rent-amount-submit-button'));
  await submit();
  expect(getSent()).toEqual([['/offer/initiate', { estimatedBillAmountCent: 1200_00 }]]);
  expect(completeStep.mock.calls).toEqual([['ESTIMATE_RENT']]);
  // The whole list is compared, so the order counts too: outcome of the prefill, click, override,
  // success. `enter` changes the text without a key press, which makes the counts 0 and 1 and
  // brings in the mismatch fields.
  expect(signUp.events).toEqual([
    ['prefills_est_rent_inn_success', { prefilled_amount: 950_50 }],
    [
      'rent_amount_cta_clicked',
      {
        flow: 'onboarding',
        rentAmount: 1200,
        onKeyPressOnChangeTextEventMismatch: true,
        onKeyPressOnChangeTextEventStream: ';changeText[1200]',
      },
    ],
    [
      'prefills_est_rent_inn_override',
      { original_prefilled_amount: 950_50, user_entered_amount: 1200_00 },
    ],
    ['rent_amount_cta_success', { flow: 'onboarding', rentAmount: 1200 }],
  ]);
});

it('keeps what is typed while the estimate is asked for again', async () => {
  // An error settles the query, so the form opens without a prefill and can be typed in.
  signUp.answers[ESTIMATE] = new HttpError(503, '');
  await open();
  await enter('rent-amount-input', '1200');
  // This promise never settles, so the invalidated estimate stays in flight. If the hook went back
  // to loading, the spinner would replace the form and the 1200 would be lost.
  signUp.answers[ESTIMATE] = () => new Promise(() => {});
  act(() => void signUp.queryClient.invalidateQueries());
  await wait();
  expect(getAmount()).toBe('1200');
});

it('goes on without an estimate that takes too long', async () => {
  signUp.answers[ESTIMATE] = () => new Promise(() => {});
  await open();
  // No input on the screen means the spinner is still up. The wait below equals
  // `ESTIMATE_TIMEOUT_MS`, after which the form opens without an amount.
  expect(screen.queryByTestId('rent-amount-input')).toBeNull();
  await wait(2_000);
  expect(getAmount()).toBe('');
});

// The route param reaches the field without a check against the limits. 25000 cents shows as 250,
// under the $300 minimum, so the press ends in the field error and no request goes out.
it('says which amounts there are, and sends none beyond them', async () => {
  await openScreen(
    OnboardingPrefilledRentAmountPageContainer,
    '/prefilled?rentAmountInCents=25000',
  );
  expect(getAmount()).toBe('250');
  await submit();
  expect(screen.getByText(/between \$300 and \$10,000/)).toBeOnTheScreen();
  expect(getSent()).toEqual([]);
});

it('lets the renter try again after a failure', async () => {
  signUp.answers[INITIATE] = new HttpError(500, '');
  await open();
  await submit();
  expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();
  expect(completeStep).not.toHaveBeenCalled();

  // The estimate is still in the field, so the second press needs no typing. Two requests against
  // one completed step show that the failure did not move the user on.
  signUp.answers[INITIATE] = {};
  await submit();
  expect(getSent()).toHaveLength(2);
  expect(completeStep).toHaveBeenCalledTimes(1);
});

it('has the offer for another home judged at once', async () => {
  answerForRenter();
  signUp.answers['GET /offer/offer'] = { creditLimitAmount: 0 };
  // The provider sets the flow for everything below it, and a relink is what selects the endpoint
  // that evaluates too. There is no prefill on this path, so the amount is typed.
  const Relink = () => (
    <UserOnboardingFlowProvider value={UserOnboardingFlow.RELINK}>
      <RentAmountPageContainer />
    </UserOnboardingFlowProvider>
  );
  await openScreen(Relink, '/relink/rent-amount');
  await enter('rent-amount-input', '900');
  await submit();
  // The evaluation method is in the body only when the user was read as PIF; $900 goes out as
  // 90000 cents.
  expect(getSent()).toEqual([
    ['/offer/initiate-evaluate', { estimatedBillAmountCent: 900_00, evaluationMethod: 'PIF' }],
  ]);
});

const estimate = { status: 'success', isFetching: false, error: null } as const;
// The timeout row is pending on purpose: without the timeout flag that state yields no event at
// all.
it.each([
  ['a timeout', { ...estimate, status: 'pending' }, true, 'timeout'],
  [
    'no data at the service',
    { ...estimate, status: 'error', error: orvaError() },
    false,
    'no_data',
  ],
  ['a lost line', { ...estimate, status: 'error', error: new Error('x') }, false, 'api_error'],
  ['zero', { ...estimate, data: { estimatedRentAmountCent: 0 } }, false, 'zero_amount'],
  ['less than nothing', { ...estimate, data: { estimatedRentAmountCent: -1 } }, false, 'no_data'],
] as const)('reports %s', (_, query, hasTimedOut, fallback_reason) => {
  expect(getPrefillOutcomeEvent(query, hasTimedOut)).toMatchObject({
    event: 'prefills_est_rent_inn_fallback',
    properties: { fallback_reason },
  });
});

/**
 * Hoisted, so the table above can already use it.
 */
function orvaError() {
  return new OrvaError({ code: 'G20000', message: '' });
}

// The limits themselves are accepted and one cent beyond either is refused.
it.each([
  [300_00, true],
  [299_99, false],
  [10_000_00, true],
  [10_000_01, false],
  ['', false],
])('takes an amount of %s: %s', (amount, isTaken) => {
  const { validator } = createRentLimitPayload(300_00, 10_000_00);
  expect(validator.safeParse(amount).success).toBe(isTaken);
});
