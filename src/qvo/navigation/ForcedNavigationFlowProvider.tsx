import { createContext, useContext, useLayoutEffect, useState, type ReactNode } from 'react';

import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

import { decideEntranceFlow, type EntranceInput } from './decideNavigationFlow';
import type { NavigationFlow } from './types';
import {
  useEntranceInput,
  useForcedNavigationFlowInternal,
} from './useForcedNavigationFlowInternal';

const ForcedNavigationFlowContext = createContext<NavigationFlow | null>(null);

/** The area of the app in which the user belongs; null while that is not known yet. */
export const useForcedNavigationFlow = () => useContext(ForcedNavigationFlowContext);

export function ForcedNavigationFlowProvider({ children }: { children: ReactNode }) {
  const userId = useAuthentication().user?.id;
  const entrance = useEntranceInput();
  const entranceFlow = decideEntranceFlow(entrance);
  const [customerFlow, setCustomerFlow] = useState<NavigationFlow | null>(null);

  return (
    <ForcedNavigationFlowContext.Provider
      value={entranceFlow === undefined ? customerFlow : entranceFlow}
    >
      {userId && <CustomerFlow key={userId} entrance={entrance} onDecide={setCustomerFlow} />}
      {children}
    </ForcedNavigationFlowContext.Provider>
  );
}

interface CustomerFlowProps {
  entrance: EntranceInput;
  onDecide: (flow: NavigationFlow | null) => void;
}

/** Stands apart so that the app can start without the many queries that only a customer needs. */
function CustomerFlow({ entrance, onDecide }: CustomerFlowProps) {
  const flow = useForcedNavigationFlowInternal(entrance);
  // Before the next frame, so that no screen is drawn for a flow that has passed.
  useLayoutEffect(() => onDecide(flow), [flow, onDecide]);
  useLayoutEffect(() => () => onDecide(null), [onDecide]);
  return null;
}
