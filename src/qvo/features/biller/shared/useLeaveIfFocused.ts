import { useNavigation } from 'expo-router';

import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

/**
 * Navigates after a request, unless the user has left in the meantime. Returns whether it did, as
 * `useBusyUntilAway` expects.
 */
export function useLeaveIfFocused() {
  const navigation = useNavigation();
  return (leave: () => void = () => goBackOr(Screens.BILLS)) => {
    const isFocused = navigation.isFocused();
    if (isFocused) leave();
    return isFocused;
  };
}
