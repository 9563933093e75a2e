/*
 * Combines a feature flag, a persisted "shown" mark and the bill list into one decision, and hands
 * back the setter that ends the greeting.
 */
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** The welcome sheet greets a user without bills until they press its button. */
export function useShouldShowMultiBillStartupModal() {
  const { isFeatureFlagEnabled } = useExperimentation();
  const { billStatuses, isLoading, hasFailed } = useMultiBillStatuses();
  const [hasShown, setHasShown] = usePersistentState({
    key: PersistKey.SHOWN_MULTIBILL_WELCOME_MODAL,
    defaultValue: 'false',
  });

  // An empty list proves nothing while loading or after a failure, so both are ruled out before
  // the user counts as having no bills.
  const hasNoBills = !isLoading && !hasFailed && billStatuses.length === 0;
  return {
    shouldShowModal:
      isFeatureFlagEnabled(AmplitudeFeatureFlag.ControlCenterToggle) &&
      hasShown === 'false' &&
      hasNoBills,
    setHasShownModal: () => void setHasShown('true'),
  };
}
