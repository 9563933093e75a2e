/*
 * Runs the pay-in-full gate, approval page and confirmation screen against canned server answers.
 * Each test sets the answers it needs, opens a screen, presses through it, and then checks the
 * requests sent and the router calls made. The router is a mock, so navigation shows up as
 * recorded calls and the screen under test stays open.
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
import { router } from '@qvo/navigation/router';
import { HttpError } from '@qvo/providers/api/errors';

import { answerForRenter } from '../testing/renter';
import { PifApprovalGate } from './PifApprovalGate';
import { PiFConfirmSchedulePageContainer } from '../PiFConfirmSchedulePageContainer';

// Jest hoists these mocks above the imports, so the screens load with the fake client and router
// already in place.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/navigation/router', () => ({ router: { replace: jest.fn(), push: jest.fn() } }));

const DATA = '/account/onboarding/data';
const ADD_CARD = '/onboarding/add-card';
const TECH_ISSUE = '/onboarding/tech-issue';
const openGate = () =>
  openScreen(PifApprovalGate, '/onboarding/pif-approval-gate', [ADD_CARD, TECH_ISSUE]);

beforeEach(async () => {
  await beginSignUp();
  // Empties the recorded pushes, because a later test compares the whole list of calls and not
  // just the last one.
  jest.mocked(router.push).mockClear();
  answerForRenter();
  // A credit limit of 0 is the pay-in-full case that lets the gate show the approval page; the
  // table below overrides it with 900_00 for the credit line case.
  signUp.answers['GET /offer/offer'] = { offerState: 'APPROVED', creditLimitAmount: 0 };
  allowRequests('POST /offer/offer/accept');
});

it.each([
  ['a credit line', { creditLimitAmount: 900_00 }, { offerId: 'offer' }, ADD_CARD],
  ['no offer', {}, { offerId: undefined }, TECH_ISSUE],
])('sends those with %s on', async (_, offer, connection, path) => {
  answerForRenter(connection);
  signUp.answers['GET /offer/offer'] = offer;
  await openGate();
  expect(router.replace).toHaveBeenLastCalledWith(path);
});

it('shows what the first month costs, and keeps the autopay choice on the way to the card', async () => {
  // The stored choice is off, so one pass through the modal should turn it on, which the saved
  // body further down confirms with true.
  signUp.answers[`GET ${DATA}`] = { storedData: { autopayOptOut: { autopay_enabled: false } } };
  await openGate();
  expect(screen.getByTestId('pif-approval-rent-due')).toHaveTextContent(
    /\$909\.00Includes.\$900\.00.rent \+ \$9\.00/,
  );
  await press('autopay-disable-cta');
  await press('rent-autopay-modal-danger-primary-button');

  // The first save fails, so the error modal must show and the user must stay. Swapping the answer
  // then lets the same button succeed on a second press.
  signUp.answers[`POST ${DATA}`] = new HttpError(500, '');
  await press('pif-approval-cta');
  expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();
  signUp.answers[`POST ${DATA}`] = {};
  await press('pif-approval-cta');
  expect(getSent(DATA).at(-1)).toEqual([
    DATA,
    { storedData: { autopayOptOut: { autopay_enabled: true } } },
  ]);
  // Two presses but a single push: the failed save didn't navigate.
  expect(jest.mocked(router.push).mock.calls).toEqual([[ADD_CARD]]);
});

it('accepts once, and goes by the choice that is stored', async () => {
  await openScreen(PiFConfirmSchedulePageContainer, '/onboarding/pif-accept-offer');
  // The box is still unticked, so this press must send nothing.
  await press('pif-confirm-schedule-submit');
  expect(getSent()).toEqual([]);

  await press('pif-confirm-schedule-accept-checkbox');
  // Pressed twice with no wait between, to prove that the second press doesn't send another
  // acceptance.
  fireEvent.press(screen.getByTestId('pif-confirm-schedule-submit'));
  await press('pif-confirm-schedule-submit');
  expect(getSent()).toEqual([
    [
      '/offer/offer/accept',
      { agreements: ['CREDIT_LINE_AGREEMENT', 'AUTOPAY_AUTHORIZATION'], autopayOptOut: false },
    ],
  ]);
  expect(router.replace).toHaveBeenCalledWith('/onboarding/ready-to-go');
});
