/*
 * Loads the flags when it mounts and offers the service to the tree, together with whether that
 * first load has settled. Children render at once and can check `isInitialized` themselves.
 */
import { type ReactNode, useEffect, useMemo, useState } from 'react';

import { ENABLE_DEV_MENU } from '@qvo/config/environment';
import { getLogger } from '@qvo/utils/logger';

import { ExperimentationContext } from './ExperimentationContext';
import type { ExperimentationService } from './ExperimentationService';
import { usePersistentExperimentationService } from './usePersistentExperimentationService';

const logger = getLogger('ExperimentationProvider');

interface Props {
  service: ExperimentationService;
  children?: ReactNode;
}

/**
 * Chosen once at load, so every render calls the same hook, as React requires.
 */
const useOfferedService = ENABLE_DEV_MENU
  ? usePersistentExperimentationService
  : (service: ExperimentationService) => service;

export function ExperimentationProvider({ service, children }: Props) {
  const [isInitialized, setIsInitialized] = useState(false);
  const offered = useOfferedService(service);

  useEffect(() => {
    // The failure is caught before `finally`, so the app becomes initialized offline too. A later
    // service refreshes again without resetting the state to false.
    service
      .refresh()
      .catch((error) => logger.error('Error loading experiments', undefined, error))
      .finally(() => setIsInitialized(true));
  }, [service]);

  const value = useMemo(() => ({ ...offered, isInitialized }), [offered, isInitialized]);
  return (
    <ExperimentationContext.Provider value={value}>{children}</ExperimentationContext.Provider>
  );
}
