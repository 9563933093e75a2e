import { createContext, useContext, useLayoutEffect, useState, type ReactNode } from 'react';

import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

import { decidePreAccountFlow, type PreAccountInput } from './decideNavigationFlow';
import type { NavigationFlow } from './types';
import {
  usePreAccountInput,
  useForcedNavigationFlowInternal,
} from './useForcedNavigationFlowInternal';

const ForcedNavigationFlowContext = createContext<NavigationFlow | null>(null);

/** The area of the app in which the user belongs; null while that is not known yet. */
export const useForcedNavigationFlow = () => useContext(ForcedNavigationFlowContext);

export function ForcedNavigationFlowProvider({ children }: { children: ReactNode }) {
  const userId = useAuthentication().user?.id;
  const preAccount = usePreAccountInput();
  const preAccountFlow = decidePreAccountFlow(preAccount);
  const [customerFlow, setCustomerFlow] = useState<NavigationFlow | null>(null);

  return (
    <ForcedNavigationFlowContext.Provider
      value={preAccountFlow === undefined ? customerFlow : preAccountFlow}
    >
      {userId && <CustomerFlow key={userId} preAccount={preAccount} onDecide={setCustomerFlow} />}
      {children}
    </ForcedNavigationFlowContext.Provider>
  );
}

interface CustomerFlowProps {
  preAccount: PreAccountInput;
  onDecide: (flow: NavigationFlow | null) => void;
}

/** A separate component, so a signed-out start does not load the queries that only a customer needs. */
function CustomerFlow({ preAccount, onDecide }: CustomerFlowProps) {
  const flow = useForcedNavigationFlowInternal(preAccount);
  // Before the next frame, so that no screen renders for a stale flow.
  useLayoutEffect(() => onDecide(flow), [flow, onDecide]);
  useLayoutEffect(() => () => onDecide(null), [onDecide]);
  return null;
}
