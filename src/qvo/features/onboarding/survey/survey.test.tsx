/*
 * Drives the survey screen through the sign-up test kit and checks what reaches the server, the
 * event log and the navigation. Each test starts from a freshly opened screen with completeStep
 * replaced by a mock, so finishing the survey shows up as a recorded call.
 */
import { screen } from '@testing-library/react-native';

import { HttpError } from '@qvo/providers/api/errors';
import { beginSignUp, getSent, openScreen, press, signUp } from '@qvo/testing/signUp';

import { OnboardingHowDidYouHearAboutUsContainer } from './OnboardingHowDidYouHearAboutUsContainer';
import { shuffleArray } from './shuffleArray';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const completeStep = jest.fn(async () => {});
const choose = (source: string) => press(`hdyhau-option-${source}-button`);
const submit = () => press('hdyhau-continue-button');

// The mock is shared by the tests, so its calls are cleared here; otherwise the counts below would
// include those of an earlier test. Navigation has to be in place before the screen opens.
beforeEach(async () => {
  await beginSignUp();
  completeStep.mockClear();
  signUp.navigation = { completeStep };
  await openScreen(
    OnboardingHowDidYouHearAboutUsContainer,
    '/onboarding/how-did-you-hear-about-us',
  );
});
afterEach(() => jest.restoreAllMocks());

it('sends the last choice once and ends the sign-up, even when the answer is lost', async () => {
  // There are 12 named sources plus Other, so the 13th button has to be Other, however the named
  // ones are ordered.
  expect(screen.getAllByRole('button').slice(0, 13).at(-1)).toHaveTextContent('Other');
  // Nothing is chosen yet, so this press must send no request.
  await submit();
  expect(getSent()).toEqual([]);

  // The request will fail, yet the step must still complete. The later reddit choice and second
  // press must not lead to another request.
  signUp.answers['POST /account/survey-response'] = new HttpError(500, '');
  await choose('google');
  await choose('other');
  await submit();
  await choose('reddit');
  await submit();
  expect(getSent()).toEqual([['/account/survey-response', { sourceName: 'other' }]]);
  // These two entries are adjacent and last, so the log holds nothing for the pick of other
  // between them and nothing for reddit after the failure.
  expect(signUp.events.slice(-2)).toEqual([
    ['hdyhau_option_clicked', { response_selected: 'google' }],
    ['hdyhau_response_failed', { response_selected: 'other' }],
  ]);
  expect(completeStep.mock.calls).toEqual([['ACCEPT_OFFER']]);
});

// Skipping completes the step without posting an answer.
it('can be skipped', async () => {
  await press('hdyhau-skip-button');
  expect(getSent()).toEqual([]);
  expect(completeStep).toHaveBeenCalledTimes(1);
});

it('deals every order with the same chance', () => {
  const draws = [0.99, 0, 0.5];
  jest.spyOn(Math, 'random').mockImplementation(() => draws.shift()!);
  const letters = ['a', 'b', 'c', 'd'];
  expect(shuffleArray(letters)).toEqual(['c', 'b', 'a', 'd']);
  expect(letters).toEqual(['a', 'b', 'c', 'd']);
});
