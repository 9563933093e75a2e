import { createContext, useContext } from 'react';

import type { ExperimentationOverrides, ExperimentationService } from './ExperimentationService';

export interface Experimentation extends ExperimentationService, Partial<ExperimentationOverrides> {
  /** Whether flags and experiments have been asked for once, successfully or not. */
  isInitialized: boolean;
}

export const ExperimentationContext = createContext<Experimentation | undefined>(undefined);

/** Nothing outside the provider; only code that also runs there has to test for that. */
export const useExperimentation = () => useContext(ExperimentationContext) as Experimentation;
