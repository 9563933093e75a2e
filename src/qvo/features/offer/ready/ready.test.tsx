/*
 * Checks the closing onboarding page for both kinds of user: its wording, its logged view and its
 * way onward. Unlike a test with a mocked router, this one navigates for real, so the current path
 * can be checked and going back works.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { beginSignUp, openScreen, press, signUp, wait } from '@qvo/testing/signUp';
import { router } from '@qvo/navigation/router';

import { answerForRenter, getPathname } from '../testing/renter';
import { OnboardingReadyToGoContainer } from './OnboardingReadyToGoContainer';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const SURVEY = '/onboarding/how-did-you-hear-about-us';
const open = () => openScreen(OnboardingReadyToGoContainer, '/onboarding/ready-to-go', [SURVEY]);

beforeEach(async () => {
  await beginSignUp();
  answerForRenter();
});

it('names the first month, and can be finished again by those who come back', async () => {
  await open();
  expect(screen.getByText('Ready to go for April!')).toBeOnTheScreen();
  const finish = screen.getByTestId('ready-to-go-submit');
  // Two presses in a row should open the survey once. If it had been pushed twice, the single back
  // below would land on the survey again.
  fireEvent.press(finish);
  fireEvent.press(finish);
  await wait();
  expect(getPathname()).toBe(SURVEY);

  act(() => router.back());
  await wait();
  expect(getPathname()).toBe('/onboarding/ready-to-go');
  // The button must work again after the return, so its busy state can't outlast the time away.
  await press('ready-to-go-submit');
  expect(getPathname()).toBe(SURVEY);
});

it('speaks of one payment to those who pay in full', async () => {
  // A limit of 0 makes the user pay in full, which selects the header without a month and sets
  // is_pif in the event.
  signUp.answers['GET /offer/offer'] = { creditLimitAmount: 0 };
  await open();
  expect(screen.getByText('Ready to go!')).toBeOnTheScreen();
  expect(signUp.events.at(-1)).toEqual([
    'screen_onboarding_ready_to_go',
    { path: '/onboarding/ready-to-go', is_pif: true },
  ]);
});
