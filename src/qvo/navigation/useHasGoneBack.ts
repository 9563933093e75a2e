import { NavigationContext } from 'expo-router/react-navigation';
import { useCallback, useContext, useEffect, useRef } from 'react';

const BACK_ACTIONS: readonly string[] = ['GO_BACK', 'POP'];

/** Tells a request that ends later whether the user has gone back from its screen. */
export function useHasGoneBack(): () => boolean {
  // Sheets over the screens have no navigator around them.
  const navigation = useContext(NavigationContext);
  const hasGoneBack = useRef(false);

  useEffect(
    () =>
      navigation?.addListener('beforeRemove', ({ data }) => {
        hasGoneBack.current = BACK_ACTIONS.includes(data.action.type);
      }),
    [navigation],
  );
  return useCallback(() => hasGoneBack.current, []);
}
