import { useFocusEffect } from 'expo-router';
import { useCallback, useRef } from 'react';

/**
 * For navigating after a request: runs the navigation now if the screen is focused, when it is
 * focused again if it is covered, and never if it has been closed.
 */
export function useNavigateWhenFocused() {
  const isFocused = useRef(false);
  const waiting = useRef<() => void>(undefined);

  useFocusEffect(
    useCallback(() => {
      isFocused.current = true;
      const navigate = waiting.current;
      waiting.current = undefined;
      navigate?.();
      return () => {
        isFocused.current = false;
      };
    }, []),
  );

  return useCallback((navigate: () => void) => {
    if (isFocused.current) navigate();
    else waiting.current = navigate;
  }, []);
}
