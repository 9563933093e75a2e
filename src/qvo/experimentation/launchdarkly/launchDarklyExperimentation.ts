/*
 * Runs one experimentation service over the shared LaunchDarkly client, with its state held in the
 * closure of a plain factory function. Work begins when a start request and a device context have
 * both arrived; initialize then creates the client with the device alone and identifies the user
 * afterwards. From then on sign-ins, refreshes and new device or experiment contexts merge their
 * part into the context the client holds and identify the result. Flag reads go through evaluate,
 * which reports the client's answer and falls back to the caller's default.
 */
import { LDTrackDelegate, type TrackFunction } from '@qvo/analytics/LDTrackDelegate';
import type { AuthenticatedUser } from '@qvo/providers/authentication/AuthenticationContext';
import type { IdentifyResult, LaunchDarklyContext } from '@qvo/services/launchdarkly/contract';
import { getLogger } from '@qvo/utils/logger';

import type { ExperimentationService } from '../ExperimentationService';
import {
  type ContextMember,
  isSameContext,
  LaunchDarklyContextKindUser,
  replaceMembers,
  toUserContext,
  transformContext,
} from './contexts';
import type { useLaunchDarklyClient } from './useLaunchDarklyClient';
import type { useLDEvents } from './useLDEvents';
import type { useStickyFlagExposures } from './useStickyFlagExposures';
import type { useUserContextHolder } from './useUserContextHolder';

type UserContextHolder = ReturnType<typeof useUserContextHolder>;

/** Each reads its flag on every call. */
export interface LaunchDarklySwitches {
  isEnabled: () => boolean;
  isContextApiEnabled: () => boolean;
  isRegisterFlagExposuresApiEnabled: () => boolean;
  isObservabilityEnabled: () => boolean;
  isTrackEnabled: () => boolean;
}

interface Parts {
  client: ReturnType<typeof useLaunchDarklyClient>;
  switches: LaunchDarklySwitches;
  userContexts: Pick<UserContextHolder, 'onUserChanged' | 'refresh'>;
  stickyExposures: ReturnType<typeof useStickyFlagExposures>;
  logVariationDetail: ReturnType<typeof useLDEvents>['logVariationDetail'];
  /**
   * Called at most once, before the identify that adds the user.
   */
  onReady: (service: ExperimentationService) => void;
}

const logger = getLogger('LaunchDarklyExperimentationService');

function logOutcome(step: string, result: IdentifyResult): void {
  if (result.status === 'error') logger.error(`${step}: error`, undefined, result.error);
  if (result.status === 'timeout') logger.warn(`${step}: timeout`);
}

/** Starts the LaunchDarkly client and keeps its device and user contexts current. */
export function newLaunchDarklyExperimentation({
  client,
  switches,
  userContexts,
  stickyExposures,
  logVariationDetail,
  onReady,
}: Parts) {
  // Kept even while the switch is off, since a later start needs it and late server answers are
  // checked against it.
  let user: AuthenticatedUser | null = null;
  let deviceContext: ContextMember | undefined;
  let experimentContext: UserContextHolder['experimentContext'];

  let isMounted = false;
  let isTracking = false;
  let isStartRequested = false;
  let isReady = false;
  let isInitializing = false;
  let isIdentifying = false;
  let isRefreshing = false;

  /** The client can be closed under a service that is still in use. */
  const isUsable = () => isReady && client.isSet();

  // One function for the life of the service, because unmount must hand unregister the same
  // reference that was registered.
  const track: TrackFunction = (event, properties) => {
    if (client.isSet()) client.track(event, properties);
  };

  function requestStart(): void {
    void userContexts.onUserChanged({ user });
    void stickyExposures.onUserChanged({ user });
    if (isStartRequested) return;
    isStartRequested = true;
    void initialize();
  }

  async function initialize(): Promise<void> {
    // requestStart and setDeviceContext both lead here, in either order; the one that completes
    // the pair gets past this line, and isInitializing turns away calls made during the wait.
    if (!isStartRequested || !deviceContext || isReady || isInitializing) return;
    isInitializing = true;
    try {
      const result = await client.initialize(
        transformContext(replaceMembers(undefined, { device: deviceContext })),
        switches.isObservabilityEnabled(),
      );
      if (result.status === 'failed') {
        logger.error('LDClientInit: failed', undefined, result.error);
        return;
      }
      if (result.status === 'timeout') logger.warn('LDClientInit: timeout');
      isReady = true;
      // The wait may outlast the mount. Registering after unmount would leave the function on the
      // delegate, as the unregister step has already been passed.
      if (isMounted && switches.isTrackEnabled()) {
        isTracking = true;
        LDTrackDelegate.register(track);
      }
      onReady(service);
    } catch (error) {
      logger.error('LDClientInit: failed', undefined, error);
    } finally {
      isInitializing = false;
    }
    // Catches up with the user, and with a device context that was replaced during the wait.
    await identifyChangedContexts();
  }

  async function identifyChangedContexts(): Promise<void> {
    if (!isUsable() || isIdentifying || isRefreshing) return;
    isIdentifying = true;
    try {
      // Merging into the client's own context keeps members of other kinds.
      const before = client.getContext();
      const context = transformContext(
        replaceMembers(before, {
          device: deviceContext,
          user: user ? toUserContext(user, experimentContext) : undefined,
        }),
      );
      if (isSameContext(context, before)) {
        logger.warn('IdentifyNew: skipping re-identify with same context');
        return;
      }
      logOutcome('IdentifyNew', await client.identify(context));
    } catch (error) {
      logger.error('IdentifyNew: error', undefined, error);
    } finally {
      isIdentifying = false;
    }
  }

  /** Undefined if the user has changed in the meantime. */
  function withUser(member: ContextMember | undefined): LaunchDarklyContext | undefined {
    // When signed out, both sides are undefined, so the check passes and the user is removed. An
    // answer for 'ann' while the user is bob fails it. isSet comes first because getContext throws
    // on an empty holder.
    if (!client.isSet() || member?.key !== user?.id) return undefined;
    return transformContext(replaceMembers(client.getContext(), { user: member }));
  }

  async function identifyUser(
    member: ContextMember | undefined,
    style: 'partial' | 'full',
  ): Promise<void> {
    const context = withUser(member);
    if (context) await client.identify(context, { style });
  }

  async function reidentify(): Promise<void> {
    const member = await userContexts.refresh();
    // No member means no identify; handing undefined to withUser would, when signed out, identify
    // the device once more.
    const context = member && withUser(member);
    if (!context) return;
    // Unlike identifyChangedContexts, a refresh identifies again even when nothing differs.
    if (isSameContext(context, client.getContext())) {
      logger.warn('ReIdentify: re-identifying with same context');
    }
    logOutcome('ReIdentify', await client.identify(context, { style: 'full' }));
  }

  function evaluate<Value extends string | boolean>(key: string, defaultValue: Value): Value {
    if (!isUsable()) {
      logger.warn(`attempted to evaluate LD flag with key ${key} before client was initialized`);
      return defaultValue;
    }
    const detail = client.variationDetail(key, defaultValue);
    logVariationDetail(client.getContext(), key, detail);
    void stickyExposures.processFlagExposure(key, detail.value);
    // The reports above carry the raw value, while the caller gets only the type it asked for:
    // with the default false, a value of 1 yields false.
    return typeof detail.value === typeof defaultValue ? (detail.value as Value) : defaultValue;
  }

  const service: ExperimentationService = {
    onUserChanged: async (change) => {
      // Set before any await, so that an earlier sign-in still waiting for its answer sees the
      // change.
      user = change.user;
      if (!isReady) {
        if (switches.isEnabled()) requestStart();
        return;
      }
      // Two steps: the bare key goes out at once and may be shed, then the member with the
      // server's attributes follows in the full style.
      await identifyUser(
        user ? { kind: LaunchDarklyContextKindUser, key: user.id } : undefined,
        'partial',
      );
      const member = await userContexts.onUserChanged(change);
      if (member) await identifyUser(member, 'full');
      await stickyExposures.onUserChanged(change);
    },

    refresh: async () => {
      if (!isReady) {
        if (switches.isEnabled()) requestStart();
        return;
      }
      if (isRefreshing) return;
      // Also holds back identifyChangedContexts, so a context change during the refresh starts no
      // identify of its own.
      isRefreshing = true;
      try {
        await reidentify();
        await stickyExposures.refresh();
      } catch (error) {
        logger.error('ReIdentify: error', undefined, error);
      } finally {
        isRefreshing = false;
      }
    },

    isFeatureFlagEnabled: (key) => evaluate(key, false),
    isFeatureFlagKnown: isUsable,
    getExperimentAssignedVariant: ({ variantID, controlValue }) =>
      evaluate(variantID, controlValue),
    supportsOverrides: () => false,

    flush: async () => {
      if (!isUsable()) return;
      try {
        await client.flush();
      } catch (error) {
        logger.error('SDKFlush: failed', undefined, error);
      }
    },
  };

  return {
    service,
    mount: () => {
      isMounted = true;
      // isStartRequested keeps a remount from asking for a second start.
      if (!isReady && !isStartRequested && switches.isEnabled()) requestStart();
    },
    unmount: () => {
      isMounted = false;
      // The client itself stays open; teardownLaunchDarklyClient is what closes it.
      if (isTracking) LDTrackDelegate.unregister(track);
      isTracking = false;
    },
    setDeviceContext: (context: ContextMember | undefined) => {
      deviceContext = context;
      void (isReady ? identifyChangedContexts() : initialize());
    },
    setExperimentContext: (context: typeof experimentContext) => {
      experimentContext = context;
      // Does nothing before the client is ready; the identify at the end of initialize then uses
      // the latest value.
      void identifyChangedContexts();
    },
  };
}
