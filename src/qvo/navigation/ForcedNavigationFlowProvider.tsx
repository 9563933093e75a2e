import { createContext, useContext, type ReactNode } from 'react';

import type { NavigationFlow } from './types';
import { useForcedNavigationFlowInternal } from './useForcedNavigationFlowInternal';

const ForcedNavigationFlowContext = createContext<NavigationFlow | null>(null);

/** The area of the app in which the user belongs; null while that is not known yet. */
export const useForcedNavigationFlow = () => useContext(ForcedNavigationFlowContext);

export function ForcedNavigationFlowProvider({ children }: { children: ReactNode }) {
  return (
    <ForcedNavigationFlowContext.Provider value={useForcedNavigationFlowInternal()}>
      {children}
    </ForcedNavigationFlowContext.Provider>
  );
}
