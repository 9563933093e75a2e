import { act, screen } from '@testing-library/react-native';

import { recordedCalls } from '@qvo/analytics/recorder';
import { logout } from '@qvo/providers/authentication/utils';
import { brazeStandIn } from '@qvo/services/braze/braze.web';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { SurveyState } from '@qvo/services/sprig/contract';
import { sprigStandIn } from '@qvo/services/sprig/sprig.web';
import { leaveForFourMinutes, press, renderApp, signIn, wait } from '@qvo/testing/renderApp';
import { DateTime } from '@qvo/utils/dates';

import { isReviewDay } from './useAppReview';

jest.mock('@qvo/services/linkOpener/linkOpener', () => ({ openLink: jest.fn(async () => true) }));

const signedIn = { phone: '9195550130', url: '/dev' };
const flags = { 'enable-braze': true, 'enable-iterable': true, 'enable-sprig': true };

/**
 * Flattens each call to one string, such as `changeUser` followed by the id. Joining turns null
 * into an empty string, so `setEmail(null)` becomes `setEmail` after the trim, which is how a
 * cleared address is recognised.
 */
const callsTo = (service: string) =>
  recordedCalls(service).map(({ call, args }) => [call, ...args].join(' ').trim());

/**
 * Without `next` the app stays signed out. The wait after each step gives the effects of the
 * identity change time to run before anything is checked.
 */
async function switchUser(next?: string) {
  await act(logout);
  await wait(2_000);
  if (!next) return;
  await act(async () => void signIn(next));
  await wait(2_000);
}

beforeEach(() => {
  // `mockClear` drops the recorded calls but keeps the default answer of true.
  jest.mocked(openLink).mockClear();
  brazeStandIn.launchUrl = undefined;
});

it('identifies the customer to each service, and lets go of them at sign-out', async () => {
  const app = await renderApp({ ...signedIn, flags });
  const { publicId, email } = app.person.customer;
  expect(callsTo('braze')).toEqual(
    expect.arrayContaining(['enableSDK', `changeUser ${publicId}`, `setEmail ${email}`]),
  );
  expect(callsTo('iterable').at(-1)).toBe(`setEmail ${email}`);

  await switchUser();
  expect(callsTo('braze').at(-1)).toBe('disableSDK');
  expect(callsTo('iterable').at(-1)).toBe('setEmail');
  expect(callsTo('sprig').at(-1)).toBe('logout');
  // Exactly one event is expected although both the identity handler and the later effect call
  // `disable`; the handler comes first and sets the source.
  expect(app.events('braze_sdk_disabled')).toMatchObject([{ source: 'user_logout' }]);
});

it('tells the services nothing while their flags are off', async () => {
  await renderApp({ ...signedIn });
  const calls = ['braze', 'iterable', 'sprig'].flatMap(callsTo);
  // Braze is initialized and then disabled even with its flag off, so those setup calls are
  // filtered out; anything that identifies a customer would remain and fail the test.
  expect(calls.filter((call) => !/^(initialize|disableSDK|configure)/.test(call))).toEqual([]);
});

it('opens a launch link once, never for the next user, and keeps its token private', async () => {
  const url = 'orva://magic-link?token=secret&flow=pay';
  brazeStandIn.launchUrl = url;
  const app = await renderApp({ ...signedIn, flags });
  // Repeats the launch URL as an event, which must be dropped as a duplicate. `launchUrl` stays
  // set during the user switch, so the second session reads it again and must not open it.
  act(() => brazeStandIn.emit({ payload_type: 'push_opened', url }));
  await switchUser('9195550110');

  expect(jest.mocked(openLink).mock.calls).toEqual([[url]]);
  expect(app.events('braze_push_notification_opened')).toMatchObject([
    { source: 'cold_start', url: 'orva://magic-link?token=&flow=pay' },
  ]);
});

it('opens a notification that is tapped while the app runs, and reports a failure', async () => {
  const app = await renderApp({ ...signedIn, flags });
  // The single false answer goes to the `push_opened` link, because the `push_received` event
  // before it does not reach `openLink`.
  jest.mocked(openLink).mockResolvedValueOnce(false);
  act(() => brazeStandIn.emit({ payload_type: 'push_received', url: 'orva://bills' }));
  act(() => brazeStandIn.emit({ payload_type: 'push_opened', url: 'orva://help' }));
  await wait();

  expect(jest.mocked(openLink).mock.calls).toEqual([['orva://help']]);
  expect(app.events('braze_push_notification_open_failed')).toMatchObject([
    { source: 'foreground_event' },
  ]);
});

it('asks the system for the permission only after the sheet’s button', async () => {
  await renderApp({ ...signedIn, flags: { ...flags, 'qvo-push-permission-modal': true } });
  // `syncPushPermission` makes the same request once permission is granted, so a count of 0 here
  // also shows that the sync did not ask.
  const countRequests = () => callsTo('braze').filter((call) => call.includes('Permission')).length;
  expect(screen.getByText('Stay up to date')).toBeOnTheScreen();
  expect(countRequests()).toBe(0);

  await press('enable-notifications-button');
  expect(countRequests()).toBe(1);
});

it.each([
  ['READY', 1],
  ['NO_SURVEY', 0],
] as const)('presents a survey in the state %s %i times', async (state, times) => {
  sprigStandIn.surveyState = SurveyState[state];
  const app = await renderApp({
    ...signedIn,
    flags: { ...flags, 'sprig-financial-health-survey-mar-2026': true },
  });

  expect(callsTo('sprig').filter((call) => call === 'presentSurvey')).toHaveLength(times);
  expect(app.events('sprig_survey_presented')).toHaveLength(times);
});

// Keeps the real bill and overrides just its status. The time away gives the app a chance to ask
// again, and the single recorded call shows that it did not.
it('asks for a store review once when the bill is paid', async () => {
  const app = await renderApp({
    phone: signedIn.phone,
    url: '/settings',
    flags: { 'in-app-review': true },
    answers: {
      'GET /bill/*': async (_, real) => ({ ...(await real<object>()), billStatus: 'COMPLETE' }),
    },
  });
  await leaveForFourMinutes();

  expect(callsTo('storeReview')).toEqual(['requestReview']);
  expect(app.events('in_app_review_viewed')).toHaveLength(1);
});

// February 2026 has 28 days, so its last allowed day is 28 - 3 = 25 and the 26th is refused. The
// last two rows share a day and differ in whether the previous request fell in the same month.
it.each([
  ['2026-06-27', undefined, true],
  ['2026-06-28', undefined, false],
  ['2026-02-26', undefined, false],
  ['2026-01-10', '2025-12-10T12:00:00', true],
  ['2026-01-10', '2026-01-02T12:00:00', false],
])('on %s, last asked %s, may ask for a review: %s', (today, lastAskedAt, expected) => {
  expect(isReviewDay(DateTime.fromISO(today), lastAskedAt)).toBe(expected);
});
