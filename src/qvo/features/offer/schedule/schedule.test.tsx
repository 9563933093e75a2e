/*
 * Runs the onboarding schedule screen against canned answers and checks what is sent, what is
 * shown and whether the step is completed. Each test starts a fresh sign-up in beforeEach, may
 * change the answers, flags or experiment variant, and only then opens the screen. Presses go
 * through test ids, and getSent gives the requests in the order they went out, which matters
 * because autopay has to precede the offer.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import {
  allowRequests,
  beginSignUp,
  getSent,
  openScreen,
  press,
  signUp,
} from '@qvo/testing/signUp';
import { HttpError } from '@qvo/providers/api/errors';
import { generateDateRange } from '@qvo/features/reschedule/useRescheduleRangeMultiMonth';

import { answerForRenter } from '../testing/renter';
import { OnboardingCustomizeYourScheduleContainer } from './OnboardingCustomizeYourScheduleContainer';
import { getRepaymentDay } from './repaymentDay';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
// Its answer comes from the experiment service itself.
jest.mock('@qvo/experimentation/consumerHooks', () => ({
  ...jest.requireActual('@qvo/experimentation/consumerHooks'),
  useLatestExperimentVariant: () => mockWarningVariant,
}));
/**
 * Jest hoists the mock above this line and lets its factory refer to outside variables only if
 * their names start with mock. The value is read on each call, so a test can set it before opening
 * the screen.
 */
let mockWarningVariant: string;

const DAYS = 'GET /payment/home/reschedule/options';
const DATA = '/account/onboarding/data';
/**
 * Stands in for the navigation, so a call to it means that the step was finished.
 */
const completeStep = jest.fn(async () => {});
const open = () =>
  openScreen(OnboardingCustomizeYourScheduleContainer, '/onboarding/customize-your-schedule');
/**
 * Fits the standard layout; the layout with amounts uses another prefix for its cells.
 */
const chooseDay = (day: number) => press(`payment-day-picker-day-${day}`);
const submit = () => press('payment-schedule-submit-button');

beforeEach(async () => {
  await beginSignUp();
  mockWarningVariant = 'control';
  completeStep.mockClear();
  signUp.navigation = { completeStep };
  answerForRenter();
  // A window that crosses into April, a month of 30 days, so that day 31 has to be shortened.
  signUp.answers[DAYS] = {
    earliest: '2026-03-08',
    latest: '2026-04-07',
  };
  allowRequests('POST /account/onboarding/data', 'POST /offer/offer');
});

// The stored key named kept has to survive in the sent data, which shows that the autopay choice
// is merged and does not replace what was there.
it('stores the autopay choice and the day, once, and goes on', async () => {
  signUp.answers[`GET ${DATA}`] = { storedData: { kept: 1 } };
  await open();
  await submit();
  // No day is chosen yet, so the press must send nothing.
  expect(getSent()).toEqual([]);

  await press('autopay-enable-cta');
  await press('rent-autopay-modal-danger-primary-button');
  expect(screen.getByTestId('autopay-disable-cta')).toBeOnTheScreen();
  await chooseDay(31);
  expect(screen.getByTestId('selected-payment-day')).toHaveTextContent('31st of the month');

  // Two presses in a row, the first not awaited, so the second lands while the first is still
  // running. One pair of requests proves that it was ignored.
  fireEvent.press(screen.getByTestId('payment-schedule-submit-button'));
  await submit();
  // The card shows the 31st, but the window holds 1 April, so the day sent is min(31, 30) = 30.
  expect(getSent()).toEqual([
    [DATA, { storedData: { kept: 1, autopayOptOut: { autopay_enabled: false } } }],
    ['/offer/offer', { repaymentDay: 30 }],
  ]);
  expect(completeStep.mock.calls).toEqual([['SCHEDULE_REPAYMENT']]);
});

// The number of requests shows where the chain stopped: 1 means that the day was never sent after
// autopay failed, 2 means that the offer request itself failed.
it.each([
  // That choice is asked for first, and its failure is only logged.
  [`POST ${DATA}`, 1, false],
  ['POST /offer/offer', 2, true],
])('stays when %s fails, and can be sent again', async (request, sent, isErrorShown) => {
  signUp.answers[request] = new HttpError(500, '');
  await open();
  await chooseDay(15);
  await submit();
  expect(getSent()).toHaveLength(sent);
  expect(screen.queryByTestId('generic-error-modal') !== null).toBe(isErrorShown);
  expect(completeStep).not.toHaveBeenCalled();

  // Same screen and same chosen day, so this proves that a failed attempt frees the button again.
  signUp.answers[request] = {};
  await submit();
  expect(completeStep).toHaveBeenCalledTimes(1);
});

it('says that the days cannot be read, and asks for them again at the next visit', async () => {
  const days = signUp.answers[DAYS];
  signUp.answers[DAYS] = new HttpError(500, '');
  const visit = await open();
  expect(screen.getByTestId('generic-error-modal')).toBeVisible();
  // Leaves the screen before the answer is put back, so the second visit has to get the days by
  // itself.
  visit.unmount();

  signUp.answers[DAYS] = days;
  await open();
  await chooseDay(15);
  expect(screen.getByTestId('payment-schedule-submit-button')).toBeEnabled();
});

it('warns of a day just before the next rent, which can be taken back', async () => {
  mockWarningVariant = 'treatment';
  await open();
  // 23 lies below the limit of 28 and must pass without a warning; 29 lies above it.
  await chooseDay(23);
  expect(screen.queryByTestId('close-payments-warning-modal')).toBeNull();
  await chooseDay(29);
  expect(screen.getByTestId('continue-with-date-button')).toHaveTextContent(
    'Continue with the 29th',
  );
  await press('choose-another-day-button');
  // Choosing another day resets the field, which brings back the prompt for an empty choice.
  expect(screen.getByTestId('selected-payment-day')).toHaveTextContent('Choose a date');
  // The event still carries 29 although the field is empty by now, because the warned day is kept
  // apart from the form.
  expect(signUp.events.at(-1)).toEqual([
    'cys_close_payments_modal_dismissed',
    { selectedDay: 29, recommendedDay: 15 },
  ]);
});

it('shows the amounts for the chosen day where prices are shown', async () => {
  signUp.flags = ['pricing-onboarding-ux-ga'];
  const asked: unknown[] = [];
  const answer = signUp.answers['GET /payment/home/status'];
  // Wraps the usual answer to record the date of each schedule read, so the last entry belongs to
  // the day just pressed.
  signUp.answers['GET /payment/home/status'] = ({ params }: { params: object }) => {
    asked.push((params as { estimatedRepaymentDate?: string }).estimatedRepaymentDate);
    return answer;
  };
  await open();
  expect(screen.getByTestId('payment-schedule-card')).toHaveTextContent(/\$909\.00.*\$900\.50/);
  await press('variant-payment-day-picker-day-2');
  // Day 2 comes before the 8th, so within this window it can only be the one in April.
  expect(asked.at(-1)).toBe('2026-04-02');
  await press('first-payment-card-info-icon');
  expect(screen.getByTestId('first-payment-info-modal')).toBeOnTheScreen();
});

it.each([
  ['2026-01-08', '2026-02-07', 30, 28],
  ['2026-03-08', '2026-04-07', 31, 30],
  ['2026-01-08', '2026-01-31', 31, 31],
  ['2026-01-08', undefined, 15, 15],
])('between %s and %s asks for day %i as day %i', (earliest, latest, chosen, day) => {
  expect(getRepaymentDay(chosen, generateDateRange(earliest, latest))).toBe(day);
});
