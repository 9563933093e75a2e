/*
 * Runs the whole app against a fake server and checks that its navigation holds while data loads,
 * fails or changes. The first group mounts a text field as an extra route, types into it, disturbs
 * the requests and then reads the field again: text that is still there proves that the screen
 * stayed mounted. The other tests sign in and look at the path, the error page or the query cache.
 * Answers are looked up by method and path in `app.answers`, which a test may change after the app
 * has rendered.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';

import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { useAccountOnboardingData } from '@qvo/providers/api/hooks/useAccountOnboardingData';
import { queryClient } from '@qvo/providers/api/queryClient';
import { logout } from '@qvo/providers/authentication/utils';
import {
  enter,
  leaveForFourMinutes,
  navigate,
  renderApp,
  signIn,
  wait,
} from '@qvo/testing/renderApp';
import { slowly, type Answer, type Answers } from '@qvo/testing/server';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { useForcedNavigationFlow } from './ForcedNavigationFlowProvider';
import { router } from './router';
import { NavigationFlow } from './types';

const ACTIVE_RENTER = '2125550100';
const APPROVED_RENTER = '2125550105';
const LOAN_CUSTOMER = '9195550120';
const MOVING_IN = '2125550141';

/**
 * The same error type and message that React Native's `fetch` rejects with when there is no
 * connection.
 */
const offline = new TypeError('Network request failed');

/** Loses its text if the loading gate unmounts the screens. Shows the flow as its label. */
function Draft() {
  // Local state on purpose: a remount starts again from the empty string, which is how the tests
  // notice one.
  const [text, setText] = useState('');
  const flow = useForcedNavigationFlow() ?? undefined;
  const { mergeOnboardingData } = useAccountOnboardingData({ enabled: false });
  return (
    <TextInput
      testID="draft"
      accessibilityLabel={flow}
      value={text}
      onChangeText={setText}
      onSubmitEditing={() => mergeOnboardingData({ text }).catch(() => {})}
    />
  );
}

/**
 * Resolves once the field holds `typed`, so whatever a test does next happens to a mounted, edited
 * screen.
 */
async function startTyping(options: Parameters<typeof renderApp>[0]) {
  const app = await renderApp({ ...options, routes: { draft: Draft } });
  await navigate('/draft');
  await enter('draft', 'typed');
  return app;
}

/**
 * Queries the tree at each call, because props read before an update would be stale.
 */
const getDraft = () => screen.getByTestId('draft').props;

describe('a background request', () => {
  it.each<[string, string, Answers, Answers]>([
    ['a failed account refetch at home', ACTIVE_RENTER, {}, { 'GET /account': offline }],
    ['a failed account refetch in the sign-up', APPROVED_RENTER, {}, { 'GET /account': offline }],
    [
      'a retry of the onboarding data',
      APPROVED_RENTER,
      { 'GET /account/onboarding/data': offline },
      { 'GET /account/onboarding/data': slowly(2_000) },
    ],
  ])('keeps the screen: %s', async (_, phone, answers, laterAnswers) => {
    const app = await startTyping({ phone, answers });
    // Taken before the disturbance, so that the final check compares the flow with its own earlier
    // value.
    const flow = getDraft().accessibilityLabel;

    // Changed only after the first load. In the third case this replaces the failing answer with
    // one that succeeds after 2 seconds.
    Object.assign(app.answers, laterAnswers);
    await leaveForFourMinutes();
    // Outlasts the 2-second answer, so the check also covers the moment it arrives.
    await wait(3_000);

    expect(getDraft()).toMatchObject({ value: 'typed', accessibilityLabel: flow });
  });

  it('keeps the screen when a move-in loan turns active during the bank challenge', async () => {
    const app = await startTyping({
      phone: MOVING_IN,
      storage: { [PersistKey.CATEGORY_TYPE_OVERRIDE]: 'MOVE_IN' },
    });
    const [loan] = app.person.connections;
    await callEndpoint('acceptOffer', {
      pathParams: { offerId: loan?.offerId },
      data: { categoryType: 'MOVE_IN' },
    });

    app.answers['GET /payment/*/status'] = slowly(2_000);
    await leaveForFourMinutes();
    await wait(3_000);

    // Confirms that the offer really turned the loan active; without this the next check could
    // pass with nothing having changed.
    expect(loan?.status).toBe('ACTIVE');
    expect(getDraft().value).toBe('typed');
  });

  it('starts the screens over after a cache reset, where the user was', async () => {
    const app = await startTyping({ phone: ACTIVE_RENTER });

    app.answers['GET /account'] = slowly(200);
    // `resetQueries` puts queries back to their initial state, unlike a refetch, which keeps the
    // old data. The screens are therefore expected to mount anew: the text is gone, but the draft
    // route is still the open one.
    act(() => void queryClient.resetQueries());
    await wait(2_000);

    expect(getDraft()).toMatchObject({ value: '', accessibilityLabel: NavigationFlow.HOME });
  });
});

it.each<[string, Answer]>([
  ['GET /account', null],
  ['GET /account', { customer: {}, productConnections: {} }],
  ['GET /account/auth/session', {}],
  ['GET /account/onboarding/status', { steps: {} }],
  ['GET /account/flow/onboarding', {}],
])('treats %s with %j as a failed request', async (request, answer) => {
  await renderApp({ phone: APPROVED_RENTER, answers: { [request]: answer } });
  await wait(6_000);

  expect(screen.getByText('Try again')).toBeOnTheScreen();
});

it.each(['GET /offer/*', 'GET /payment/*/status'])(
  'takes a loan customer home once %s works again',
  async (request) => {
    let failures = 0;
    // Throws on calls 1 and 2 and passes call 3 and later ones on to the real answer.
    const failTwice: Answer = async (_, real) => {
      if (++failures > 2) return real();
      throw offline;
    };
    const app = await renderApp({ answers: { [request]: failTwice } });

    act(() => void signIn(LOAN_CUSTOMER));
    // A set keeps the order of first insertion, so ten samples collapse to `/error` followed by
    // `/`, and any other path seen at a sample would fail the test.
    const paths = new Set<string>();
    for (let second = 0; second < 10; second += 1) {
      await wait(1_000);
      paths.add(app.getPath());
    }
    expect([...paths]).toEqual(['/error', '/']);
  },
);

describe('signing in', () => {
  it('goes by the flags of the user, not those of the device', async () => {
    const app = await renderApp({ flags: { 'onboarding-foundation': false } });

    // Switched on after the app has started with the flag off, so the resume page can only come
    // from flags fetched later.
    app.sandbox.state.flags.flags['onboarding-foundation'] = true;
    act(() => void signIn(APPROVED_RENTER));
    await wait(2_000);

    expect(app.getPath()).toBe('/flows/split-rent/resume-onboarding');
  });

  it('leaves no welcome page to go back to', async () => {
    const app = await renderApp();
    await navigate('/auth/phone');

    act(() => void signIn(ACTIVE_RENTER));
    await wait(2_000);

    expect(app.getPath()).toBe('/');
    expect(router.canGoBack()).toBe(false);
  });
});

it('drops the saves of a user who has signed out', async () => {
  const app = await startTyping({ phone: APPROVED_RENTER });
  app.answers['POST /account/onboarding/data'] = slowly(5_000);
  fireEvent(screen.getByTestId('draft'), 'submitEditing');
  // A second save, submitted while the first still waits for its 5-second answer.
  fireEvent(screen.getByTestId('draft'), 'submitEditing');
  await wait();

  act(() => void logout());
  await wait();
  act(() => void signIn('2125550104'));
  // Longer than two 5-second saves in a row, so a second request would have shown up by now if
  // sign-out had not dropped it.
  await wait(12_000);

  expect(app.sent('/account/onboarding/data')).toHaveLength(1);
  const cached = JSON.stringify(queryClient.getQueriesData({}));
  // The text of the first user must not reach the cache that the next user reads.
  expect(cached).not.toContain('typed');
});
