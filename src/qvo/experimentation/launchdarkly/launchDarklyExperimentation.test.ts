/*
 * Drives the experimentation service together with the real context helpers, client wrapper and
 * track delegate, over fakes of the SDK, the switches, the user contexts and the exposure
 * reporting. setUp builds the service, and setUpReady goes on until the client has started. The
 * client wrapper keeps its client in a module-level holder shared by the tests, so each test must
 * end with a teardown, or the next start would find the old client and never reach its own fake.
 */
import { renderHook } from '@testing-library/react-native';

import { LDTrackDelegate } from '@qvo/analytics/LDTrackDelegate';
import type { AuthenticatedUser } from '@qvo/providers/authentication/AuthenticationContext';
import type { LaunchDarklyClient, LaunchDarklyContext } from '@qvo/services/launchdarkly/contract';
import { LDClientFactory } from '@qvo/services/launchdarkly/launchdarkly';

import { toUserContext } from './contexts';
import { newLaunchDarklyExperimentation } from './launchDarklyExperimentation';
import { teardownLaunchDarklyClient, useLaunchDarklyClient } from './useLaunchDarklyClient';

jest.mock('@qvo/services/launchdarkly/launchdarkly', () => ({ LDClientFactory: jest.fn() }));

const FLAG = 'call-us-enabled';
const ann: AuthenticatedUser = { id: 'ann', phone: null, isNewUser: false };
const bob: AuthenticatedUser = { id: 'bob', phone: null, isNewUser: false };
const device = { kind: 'device', key: 'd' };
/**
 * setImmediate fires after the pending promise callbacks have run, so awaiting this lets work
 * finish that the service started without handing back a promise.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

function setUp() {
  let context: LaunchDarklyContext | undefined;
  const sdk = {
    identify: jest.fn<
      ReturnType<LaunchDarklyClient['identify']>,
      Parameters<LaunchDarklyClient['identify']>
    >(async (next) => {
      // The fake remembers the identified context because the service reads it back through
      // getContext, both to merge members into it and to skip an identify that would change
      // nothing.
      context = next;
      return { status: 'completed' };
    }),
    waitForInitialization: jest.fn<ReturnType<LaunchDarklyClient['waitForInitialization']>, []>(
      async () => ({ status: 'complete' }),
    ),
    getContext: () => context,
    variationDetail: jest.fn((_key: string, _default: unknown) => ({ value: true as unknown })),
    track: jest.fn(),
    flush: jest.fn(async () => ({ result: true })),
    close: jest.fn(async () => {}),
  };
  jest.mocked(LDClientFactory).mockReturnValue(sdk);

  const switches = {
    isEnabled: jest.fn(() => true),
    isContextApiEnabled: () => true,
    isRegisterFlagExposuresApiEnabled: () => true,
    isObservabilityEnabled: () => false,
    isTrackEnabled: () => true,
  };
  const parts = {
    client: renderHook(useLaunchDarklyClient).result.current,
    switches,
    userContexts: {
      onUserChanged: jest.fn(async ({ user }: { user: AuthenticatedUser | null }) =>
        user ? toUserContext(user, { plan: user.id }) : undefined,
      ),
      refresh: jest.fn(async () => undefined),
    },
    stickyExposures: {
      onUserChanged: jest.fn(async () => {}),
      refresh: jest.fn(async () => {}),
      processFlagExposure: jest.fn(async () => {}),
    },
    logVariationDetail: jest.fn(),
    onReady: jest.fn(),
  };
  const experimentation = newLaunchDarklyExperimentation(parts);
  // One entry for each identify, undefined where the context had no user.
  const getIdentifiedUsers = () => sdk.identify.mock.calls.map(([{ user }]) => user);
  return { ...parts, sdk, experimentation, service: experimentation.service, getIdentifiedUsers };
}

async function setUpReady() {
  const setting = setUp();
  setting.experimentation.mount();
  setting.experimentation.setDeviceContext(device);
  await settle();
  expect(setting.onReady).toHaveBeenCalledTimes(1);
  // Starting identifies the device once; clearing that call lets tests count from here. The mock's
  // implementation stays.
  setting.sdk.identify.mockClear();
  return setting;
}

let unmount = () => {};
// Unmounting first takes the track function off the delegate; the teardown then empties the shared
// holder. Resetting unmount keeps a later test that never sets it from running this one's again.
afterEach(async () => {
  unmount();
  unmount = () => {};
  await teardownLaunchDarklyClient();
});

it('answers the defaults and reports nothing until the client is there', async () => {
  const { service, switches, experimentation, logVariationDetail, stickyExposures } = setUp();
  // With the switch off, neither mount nor refresh nor a sign-in may create the client, even
  // though the device context is there.
  switches.isEnabled.mockReturnValue(false);
  jest.mocked(LDClientFactory).mockClear();

  experimentation.mount();
  experimentation.setDeviceContext(device);
  await service.refresh();
  await service.onUserChanged({ user: ann });
  await service.flush();

  const experiment = { variantID: 'x', controlValue: 'Control', variantValues: {} };
  expect(service.isFeatureFlagEnabled(FLAG)).toBe(false);
  expect(service.getExperimentAssignedVariant(experiment)).toBe('Control');
  expect(LDClientFactory).not.toHaveBeenCalled();
  expect(logVariationDetail).not.toHaveBeenCalled();
  expect(stickyExposures.processFlagExposure).not.toHaveBeenCalled();
});

it('works on, and takes events, when the service cannot be reached at the start', async () => {
  const { experimentation, sdk, service, stickyExposures } = setUp();
  // A timed-out wait still makes the service ready, unlike a failed one.
  sdk.waitForInitialization.mockResolvedValue({ status: 'timeout' });

  experimentation.mount();
  experimentation.setDeviceContext(device);
  await settle();
  LDTrackDelegate.track('opened', { a: 1 });
  // Unmounting ends the tracking but not the client, so the flag below is still answered by the
  // fake's true and not by the default false.
  experimentation.unmount();

  expect(sdk.track).toHaveBeenCalledWith('opened', { a: 1 });
  expect(LDTrackDelegate.isRegistered()).toBe(false);
  expect(service.isFeatureFlagEnabled(FLAG)).toBe(true);
  expect(stickyExposures.processFlagExposure).toHaveBeenCalledWith(FLAG, true);
});

// The number 1 is no boolean, so the default false is returned; 'Treatment' has the type of the
// default 'Control' and is kept.
it.each([
  [1, false],
  ['Treatment', 'Treatment'],
])('takes a value of the wrong kind for no answer (%s)', async (value, expected) => {
  const { experimentation, sdk, service } = await setUpReady();
  unmount = experimentation.unmount;
  sdk.variationDetail.mockReturnValue({ value });

  const answer =
    typeof expected === 'boolean'
      ? service.isFeatureFlagEnabled(FLAG)
      : service.getExperimentAssignedVariant({
          variantID: 'x',
          controlValue: 'Control',
          variantValues: {},
        });

  expect(answer).toBe(expected);
});

it('remembers who signed in when a later refresh is what starts the client', async () => {
  const { experimentation, service, switches, userContexts, getIdentifiedUsers } = setUp();
  unmount = experimentation.unmount;
  switches.isEnabled.mockReturnValue(false);
  experimentation.mount();
  // Nothing starts yet, but the service stores ann for the start that follows.
  await service.onUserChanged({ user: ann });

  switches.isEnabled.mockReturnValue(true);
  await service.refresh();
  experimentation.setDeviceContext(device);
  await settle();

  expect(userContexts.onUserChanged).toHaveBeenCalledWith({ user: ann });
  // The client starts with the device alone, hence undefined; ann follows in a second identify as
  // soon as it is ready.
  expect(getIdentifiedUsers()).toEqual([undefined, { kind: 'user', key: 'ann' }]);
});

it('identifies a new user at once, then with what the server knows, and forgets them after', async () => {
  const { experimentation, service, sdk, getIdentifiedUsers } = await setUpReady();
  unmount = experimentation.unmount;

  await service.onUserChanged({ user: ann });
  await service.onUserChanged({ user: null });
  // The changed attribute is needed, since an equal context would be skipped.
  experimentation.setDeviceContext({ ...device, os_version: '16' });
  await settle();

  expect(getIdentifiedUsers()).toEqual([
    { kind: 'user', key: 'ann' },
    { kind: 'user', key: 'ann', plan: 'ann' },
    undefined,
    undefined,
  ]);
  // Only the quick identify with the bare key may be shed. The sign-in gives true then false, the
  // sign-out has no second step and gives true, and the device change gives false.
  expect(sdk.identify.mock.calls.map(([, { sheddable }]) => sheddable)).toEqual([
    true,
    false,
    true,
    false,
  ]);
});

it('never identifies the device as a user who has left meanwhile', async () => {
  const { experimentation, service, userContexts, getIdentifiedUsers } = await setUpReady();
  unmount = experimentation.unmount;
  let answer = (_: ReturnType<typeof toUserContext>) => {};
  // Ann's server answer is held back until answer is called, while bob's sign-in gets the default
  // mock.
  userContexts.onUserChanged.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );

  const change = service.onUserChanged({ user: ann });
  await settle();
  await service.onUserChanged({ user: bob });
  // By now the current user is bob, so the late member's key 'ann' no longer matches and is not
  // identified.
  answer(toUserContext(ann, { plan: 'ann' }));
  await change;

  expect(getIdentifiedUsers().at(-1)).toEqual({ kind: 'user', key: 'bob', plan: 'bob' });
});

it('goes on after a step that threw', async () => {
  const { experimentation, service, sdk, userContexts } = await setUpReady();
  unmount = experimentation.unmount;
  // Each mock fails just once, so the later attempts get through only if the service has reset its
  // busy flags after the failure.
  sdk.identify.mockRejectedValueOnce(new Error('broken'));
  userContexts.refresh.mockRejectedValueOnce(new Error('broken'));

  experimentation.setDeviceContext({ ...device, os_version: '16' });
  await settle();
  await service.refresh();
  await service.refresh();
  experimentation.setDeviceContext({ ...device, os_version: '17' });
  await settle();

  expect(userContexts.refresh).toHaveBeenCalledTimes(2);
  // One identify for each device change, the rejected one and the next. The refreshes add none, as
  // the second resolves to no member.
  expect(sdk.identify).toHaveBeenCalledTimes(2);
});

it('answers the defaults when the client has been closed under it', async () => {
  const { experimentation, service, sdk } = await setUpReady();
  unmount = experimentation.unmount;

  // The service's own ready flag stays set, so each call below has to notice the empty holder.
  await teardownLaunchDarklyClient();

  expect(service.isFeatureFlagEnabled(FLAG)).toBe(false);
  await service.onUserChanged({ user: ann });
  await service.refresh();
  await service.flush();
  LDTrackDelegate.track('opened');
  expect(sdk.close).toHaveBeenCalledTimes(1);
  expect(sdk.identify).not.toHaveBeenCalled();
  expect(sdk.track).not.toHaveBeenCalled();
});
