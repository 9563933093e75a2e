import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

/** Whether the screen has the focus. False at its first display: the focus is reported after that. */
export function useIsFocused(): boolean {
  const [isFocused, setIsFocused] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setIsFocused(true);
      return () => setIsFocused(false);
    }, []),
  );
  return isFocused;
}
