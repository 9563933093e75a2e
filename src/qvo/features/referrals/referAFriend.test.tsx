/*
 * Drives the referral feature through the whole rendered app, from the share page of a referrer to
 * the registration of the friend who followed a link. Two tests at the end call the link and
 * message helpers directly. The share sheet is mocked for the file, while fetch is spied on inside
 * the tests that need it.
 */
import { act, screen } from '@testing-library/react-native';

import { getDeeplinkCampaignParameters } from '@qvo/navigation/deeplinkCampaignParameters';
import { logout } from '@qvo/providers/authentication/utils';
import { shareLink } from '@qvo/services/share/share';
import { leaveForFourMinutes, press, renderApp, signIn, wait } from '@qvo/testing/renderApp';

import { buildReferralLink } from './share/referralLink';
import { getShareMessageKey } from './share/shareMessages';

// Answers 'shared' without opening a sheet, so the flow goes on to its success event and the test
// can read the message from the recorded call.
jest.mock('@qvo/services/share/share', () => ({ shareLink: jest.fn(async () => 'shared') }));

const REFERRER = '9195550130';
const APPLICANT = '9195550131';

/**
 * Hands the app a link through a global function, with the parameters as the second argument. The
 * optional call does nothing when that global is not set. 'referral/7' is what readReferralParams
 * turns into the referral id '7'.
 */
const openFriendsLink = () =>
  act(() =>
    (globalThis as { orvaOpenSingularLink?: (...link: unknown[]) => void }).orvaOpenSingularLink?.(
      '',
      { referring_user_id: 'ann', referring_user_name: 'referral/7' },
    ),
  );

/**
 * Pressing the welcome button accepts both agreements, after which the share page takes the place
 * of the welcome page under the same path.
 */
async function openSharePage() {
  const app = await renderApp({ phone: REFERRER, url: '/refer-a-friend' });
  await press('referrals-welcome-cta');
  return app;
}

it('accepts both agreements, then shares a short link that names the referrer', async () => {
  const app = await openSharePage();
  // The spy starts after the page has opened, so calls[0] below is the first request that the
  // share button causes and not one made while loading.
  const fetch = jest.spyOn(globalThis, 'fetch');
  await press('share-your-invite-link-button');

  const { long_link } = JSON.parse(String(fetch.mock.calls[0]?.[1]?.body));
  expect(Object.fromEntries(new URL(long_link).searchParams)).toMatchObject({
    utm_campaign: 'C2C_Referrals_new',
    referring_user_name: `referral/${app.person.customer.referralId}`,
    referral_amount: '2500',
  });
  const { message, url } = jest.mocked(shareLink).mock.calls[0]![0];
  expect(message.endsWith(`Learn more! ${url}`)).toBe(true);
  expect(app.events('referrals_share_succeeded')).toMatchObject([{ creditForReferee: true }]);
});

it('says so when the link service gives no link', async () => {
  await openSharePage();
  // The request itself succeeds but its short_link is empty, which must count as a failure too.
  // Only the next fetch gets this answer.
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('{"short_link":""}'));
  await press('share-your-invite-link-button');
  expect(screen.getByText('Oops, we hit a snag.')).toBeOnTheScreen();
});

it('keeps the page and its sheet through a refetch', async () => {
  await openSharePage();
  await press('how-it-works-modal-link');
  // An open sheet belongs to the mounted page. If the refetch on return brought the loading
  // spinner back, the page would unmount and take the sheet with it.
  await leaveForFourMinutes();
  expect(screen.getByTestId('how-it-works-modal')).toBeOnTheScreen();
});

it('sends home a customer who is not in the program', async () => {
  const app = await renderApp({
    phone: REFERRER,
    url: '/refer-a-friend',
    answers: { 'GET /account/incentives': {} },
  });
  expect(app.getPath()).toBe('/');
});

it.each([
  ['a visitor', undefined, '7'],
  ['the previous user', REFERRER, undefined],
])('registers a sign-up by the link that %s opened: %s, %s', async (_, phone, referralId) => {
  const app = await renderApp({ phone, url: '/dev' });
  openFriendsLink();
  await wait();
  // Signing out takes the user id from a value to nothing, which makes
  // PersistedQueryParamsProvider drop what the link said. A visitor had no id before signing up,
  // so the same link survives and '7' is registered.
  if (phone) await act(logout);
  await wait(2_000);
  await act(async () => void signIn(APPLICANT));
  await wait(3_000);

  const [registration] = app.requestsTo('POST /account/incentives/register');
  expect(registration?.query.referralId).toBe(referralId);
  // The campaign parameters are kept apart from the referral record, so this checks that both are
  // cleared or kept together.
  expect('referring_user_id' in getDeeplinkCampaignParameters()).toBe(Boolean(referralId));
});

it('names nobody in the link of a customer who earns no credit', () => {
  const link = buildReferralLink({
    source: 'settings',
    isReferralsEnabled: false,
    customer: { publicId: 'ann', firstName: 'Ann' },
    amount: '2500',
  });
  // The keys are compared in order and in full, so one extra parameter that names the referrer or
  // an amount fails the test.
  expect([...new URL(link).searchParams.keys()].join(' ')).toBe(
    '_global_redirect _smtype pcn utm_source utm_medium utm_campaign',
  );
});

it('falls back on the control message for an unknown variant', () => {
  expect(getShareMessageKey('treatment-9', false)).toBe('smsMessage.noCredit.body');
});
