/*
 * Tests the menu offered to denied applicants and the guard in front of the schedule screens. Both
 * tables set the answers in the shared signUp object first and then run the real hook or layout
 * against them. The menu cases compare option components, and the schedule cases compare the path
 * on which the router settles.
 */
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { LogoutOption } from '@qvo/features/help/LogoutOption';
import { beginSignUp, runHook, SignUp, signUp, wait } from '@qvo/testing/signUp';

import { RestartOnboardingOption } from '../RestartOnboardingOption';
import { ScheduleLayout } from './onboarding/ScheduleLayout';
import { useSignUpMenuOptions } from './useSignUpMenuOptions';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

/**
 * Base connection for both tables. Its offerId matches the 'GET /offer/o' answer below and also
 * enables the offer query in the schedule guard.
 */
const rent = { categoryType: 'SPLIT_RENT', status: 'PENDING', offerId: 'o' };
const finishedMoveIn = {
  categoryType: 'MOVE_IN',
  status: 'CANCELED',
  billerConnection: { reason: 'COMPLETE' },
};

beforeEach(beginSignUp);

it.each([
  ['nobody else', [rent], [HelpCenterOption, RestartOnboardingOption, LogoutOption]],
  [
    'who is denied for good',
    [{ ...rent, isOfferBlockingDenial: true }],
    [HelpCenterOption, LogoutOption],
  ],
  ['who has finished another product', [rent, finishedMoveIn], [HelpCenterOption, LogoutOption]],
])('offers a denied applicant %s the right ways on', async (_, productConnections, options) => {
  signUp.answers['GET /account'] = { productConnections };
  const menus = await runHook(useSignUpMenuOptions);
  // Falsy entries are dropped first, so an option that is switched off counts as absent.
  expect(menus.current.denied.filter(Boolean)).toEqual(options);
});

const awaitingDocument = {
  offerState: 'PENDING',
  currentEvaluationStep: 'IdentityDocumentVerification',
};

// The two awaitingDocument rows differ in category alone: the pending offer keeps SPLIT_RENT out
// and lets MOVE_IN through.
it.each([
  ['SPLIT_RENT', { offerState: 'APPROVED' }, true],
  ['SPLIT_RENT', awaitingDocument, false],
  ['MOVE_IN', awaitingDocument, true],
  ['MOVE_IN', { offerState: 'DENIED' }, false],
] as const)(
  'for %s with the offer %j lets choose a schedule: %p',
  async (category, offer, mayIn) => {
    signUp.product = { categoryType: category };
    // Both flags are on in every row. Without the first, the guard would skip its offer check and
    // not redirect by offer state.
    signUp.flags = ['web-back-navigation', 'move-in-docv-pif'];
    signUp.answers['GET /account'] = { productConnections: [{ ...rent, categoryType: category }] };
    signUp.answers['GET /offer/o'] = offer;
    const app = renderRouter(
      {
        _layout: () => (
          <SignUp>
            <Stack />
          </SignUp>
        ),
        'onboarding/(schedule)/_layout': ScheduleLayout,
        'onboarding/(schedule)/customize-your-schedule': () => null,
        'onboarding/credit-check-stage': () => null,
      },
      { initialUrl: '/onboarding/customize-your-schedule' },
    );
    // The guard shows a placeholder while the offer is loading, so the path is read only after
    // this wait.
    await wait();
    expect(app.getPathname()).toBe(
      mayIn ? '/onboarding/customize-your-schedule' : '/onboarding/credit-check-stage',
    );
  },
);
