/*
 * Shows the property search and records on focus whether a service issue led here.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { OnboardingPropertySearchContainer } from '@qvo/features/property/containers';
import { useTextParams } from '@qvo/navigation/useTextParams';

import { useRelinkAnalytics } from './RelinkAnalyticsFlowProvider';

export function RelinkPropertySearchScreen() {
  const isServiceIssue = useTextParams().isServiceIssueFlow === 'true';
  const setFlow = useRelinkAnalytics()?.setRelinkAnalyticsFlow;
  // The callback is memoized because useFocusEffect runs again whenever it is given a new
  // function.
  useFocusEffect(useCallback(() => setFlow?.({ isServiceIssue }), [setFlow, isServiceIssue]));

  return <OnboardingPropertySearchContainer />;
}
