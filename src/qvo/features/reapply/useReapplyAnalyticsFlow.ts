import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

/** The `flow` in the events of the screens that reapply and step-up share. */
export function useReapplyAnalyticsFlow(): 'reapply' | 'step-up' {
  return useUserOnboardingFlow().isReapply ? 'reapply' : 'step-up';
}
