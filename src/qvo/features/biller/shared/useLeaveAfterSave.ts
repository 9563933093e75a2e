import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';

/** Leaves after a request, by default by going back. Returns true, for `useBusyUntilAway`. */
export function useLeaveAfterSave() {
  const navigateWhenFocused = useNavigateWhenFocused();
  return (leave = () => goBackOr(Screens.BILLS)) => {
    navigateWhenFocused(leave);
    return true;
  };
}
