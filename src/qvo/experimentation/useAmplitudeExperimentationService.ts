import { useState } from 'react';

import { ExperimentationClientFactory } from '@qvo/services/amplitudeExperiment/amplitudeExperiment';
import type { ExperimentUser } from '@qvo/services/amplitudeExperiment/contract';

import type { ExperimentationService, ExperimentUserProperties } from './ExperimentationService';

/** The user that experiments are assigned to. Properties outlive a sign-out. */
function createExperimentUserHolder() {
  let held: ExperimentUser = { user_properties: { qvo_enabled: true } };
  return {
    getExperimentUser: () => held,
    setExperimentUser: (user: { id: string } | null) => {
      held = { ...held, user_id: user?.id };
    },
    mergeExperimentUserProperties: (properties: ExperimentUserProperties) => {
      held = { ...held, user_properties: { ...held.user_properties, ...properties } };
    },
  };
}

const useExperimentUserHolder = () => useState(createExperimentUserHolder)[0];

export function useAmplitudeExperimentationService(): ExperimentationService {
  const holder = useExperimentUserHolder();

  const [service] = useState((): ExperimentationService => {
    const client = ExperimentationClientFactory({
      getUser: async () => holder.getExperimentUser(),
    });
    const fetchVariants = () => client.fetch(holder.getExperimentUser());

    return {
      onUserChanged: async ({ user }) => {
        holder.setExperimentUser(user);
        await fetchVariants();
      },
      refresh: async (id, properties) => {
        if (id) holder.setExperimentUser({ id });
        if (properties) holder.mergeExperimentUserProperties(properties);
        await fetchVariants();
      },
      isFeatureFlagEnabled: (key) => client.variant(key).value === 'on',
      getFeatureFlagPayload: (key) => client.variant(key).payload,
      getExperimentAssignedVariant: ({ variantID }) => client.variant(variantID).value,
      supportsOverrides: () => false,
      flush: async () => {},
    };
  });
  return service;
}
