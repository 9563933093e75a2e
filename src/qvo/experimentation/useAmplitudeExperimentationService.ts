/*
 * Adapts the Amplitude Experiment client to the common service interface. The holder keeps the
 * user that goes with each fetch, and reads are answered by the client's variants. When a fetch
 * fails, the caller gets the error while one background loop keeps trying, and its success
 * replaces the service object so that consumers render again.
 */
import { useState } from 'react';

import { untilNextTry } from '@qvo/providers/api/failedReads';
import { ExperimentationClientFactory } from '@qvo/services/amplitudeExperiment/amplitudeExperiment';
import type { ExperimentUser } from '@qvo/services/amplitudeExperiment/contract';

import type { ExperimentationService, ExperimentUserProperties } from './ExperimentationService';

/** The user that experiments are assigned to. Properties outlive a sign-out. */
function createExperimentUserHolder() {
  let held: ExperimentUser = { user_properties: { qvo_enabled: true } };
  return {
    getExperimentUser: () => held,
    // A null user clears the id and leaves the properties in place.
    setExperimentUser: (user: { id: string } | null) => {
      held = { ...held, user_id: user?.id };
    },
    mergeExperimentUserProperties: (properties: ExperimentUserProperties) => {
      // A shallow merge: new values win, and properties that aren't mentioned, such as
      // `qvo_enabled`, stay.
      held = { ...held, user_properties: { ...held.user_properties, ...properties } };
    },
  };
}

const useExperimentUserHolder = () => useState(createExperimentUserHolder)[0];

/** Changes identity when flags arrive after a failure, so every flag is reevaluated. */
export function useAmplitudeExperimentationService(): ExperimentationService {
  const holder = useExperimentUserHolder();

  // The initializer runs once, so the client and the retry state last as long as the component.
  const [service, setService] = useState((): ExperimentationService => {
    const client = ExperimentationClientFactory({
      getUser: async () => holder.getExperimentUser(),
    });
    const fetchLatest = () => client.fetch(holder.getExperimentUser());
    // Calls itself with 2, 3 and so on after each failure, and `untilNextTry` gets that count. The
    // user is read anew at each try, so one who signed in meanwhile is the one fetched. The
    // promise settles after the first success.
    const repeatUntilRead = async (failures = 1): Promise<void> => {
      await untilNextTry(failures);
      await fetchLatest().catch(() => repeatUntilRead(failures + 1));
    };
    let repeating: Promise<void> | undefined;
    const fetchVariants = async () => {
      try {
        await fetchLatest();
      } catch (error) {
        // Failures during a running loop join it and start no second one.
        repeating ??= repeatUntilRead().then(() => {
          repeating = undefined;
          // The copy has the same functions and client; just its identity is new.
          setService((before) => ({ ...before }));
        });
        throw error;
      }
    };

    return {
      onUserChanged: async ({ user }) => {
        holder.setExperimentUser(user);
        await fetchVariants();
      },
      refresh: async (id, properties) => {
        // A missing id keeps the held user, whereas `onUserChanged` with null clears it.
        if (id) holder.setExperimentUser({ id });
        if (properties) holder.mergeExperimentUserProperties(properties);
        await fetchVariants();
      },
      // Any value other than 'on', a missing one included, reads as disabled.
      isFeatureFlagEnabled: (key) => client.variant(key).value === 'on',
      getFeatureFlagPayload: (key) => client.variant(key).payload,
      getExperimentAssignedVariant: ({ variantID }) => client.variant(variantID).value,
      supportsOverrides: () => false,
      flush: async () => {},
    };
  });
  return service;
}
