import { createContext, useContext } from 'react';

import type { ExperimentationOverrides, ExperimentationService } from './ExperimentationService';

export interface Experimentation extends ExperimentationService, Partial<ExperimentationOverrides> {
  /** True once the first fetch of flags has settled, even if it failed. */
  isInitialized: boolean;
}

export const ExperimentationContext = createContext<Experimentation | undefined>(undefined);

/** Undefined outside the provider; only code that also runs there needs to check. */
export const useExperimentation = () => useContext(ExperimentationContext) as Experimentation;
