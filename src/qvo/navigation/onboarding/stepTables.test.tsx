/*
 * Checks two decisions of the onboarding navigation without rendering a screen. The first table
 * runs useStepInitialScreens under a query client, an experimentation stub and a given flow, and
 * compares the CREDIT_CHECK route, since the choice of map shows in it. The second calls
 * findReasonToLeave as a plain function on a three-step list whose last step is the current one.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import {
  ExperimentationContext,
  type Experimentation,
} from '@qvo/experimentation/ExperimentationContext';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { findReasonToLeave } from './decideStepAccess';
import { useStepInitialScreens } from './useStepInitialScreens';

jest.mock('expo-router', () => ({ usePathname: () => '/', useSegments: () => [] }));

const { NONE, ONBOARDING, REAPPLY, RELINK, STEP_UP } = UserOnboardingFlow;

// The rows pin the order of the tests in the hook: MULTI_BILL wins over RELINK, RELINK over
// MOVE_IN, and MOVE_IN over REAPPLY. The second row expects undefined because the relink map has
// no CREDIT_CHECK entry.
it.each([
  [RELINK, { productType: 'MULTI_BILL' }, '/bills-onboarding/soft-credit-check'],
  [RELINK, { categoryType: 'MOVE_IN' }, undefined],
  [REAPPLY, { categoryType: 'MOVE_IN' }, '/onboarding/payment-options'],
  [REAPPLY, {}, '/reapply/(reapply)/soft-credit-check'],
  [NONE, { userOnboardingFlow: STEP_UP }, '/reapply/(step-up)/soft-credit-check'],
  [ONBOARDING, {}, '/onboarding/pif-credit-check-entry'],
] as const)('checks the credit in the flow %s with %p at %s', (flow, options, expected) => {
  // An infinite gcTime keeps the client from scheduling a clean-up timer that could outlive the
  // test.
  const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const experimentation = { isFeatureFlagEnabled: () => false } as unknown as Experimentation;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <ExperimentationContext value={experimentation}>
        <UserOnboardingFlowProvider value={flow}>{children}</UserOnboardingFlowProvider>
      </ExperimentationContext>
    </QueryClientProvider>
  );
  const { result } = renderHook(() => useStepInitialScreens(options), { wrapper });
  expect(result.current.CREDIT_CHECK).toBe(expected);
});

const [A, B, C] = ['CREATE_ACCOUNT', 'SELECT_PROPERTY', 'ESTIMATE_RENT'] as const;

it.each([
  ['the step before', B, { [B]: true, [C]: true }, undefined],
  ['the step before a step without a way back', B, { [B]: true }, 'one step behind'],
  ['an earlier step', A, { [B]: true, [C]: true }, undefined],
  ['an earlier step across one without a way back', A, { [C]: true }, `step "${B}" disallows`],
  ['a step that is not in the list', 'ACCEPT_OFFER', {}, 'not found'],
] as const)('judges %s', (_, step, waysBack: Partial<Record<string, boolean>>, reason) => {
  // Steps that a row does not name get canGoBack false.
  const steps = [A, B, C].map((id) => ({
    step: id,
    status: 'NOT_STARTED' as const,
    canGoBack: waysBack[id] ?? false,
  }));
  const found = findReasonToLeave({ step, steps, currentStep: steps[2] });
  // A row without a reason expects undefined; the others need only a part of the message.
  expect(found).toEqual(reason && expect.stringContaining(reason));
});
