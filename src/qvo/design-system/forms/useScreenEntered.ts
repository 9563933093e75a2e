import { NavigationContext } from 'expo-router/react-navigation';
import { useContext, useEffect, useEffectEvent } from 'react';

interface TransitionEvent {
  data?: { closing?: boolean };
}

/** Calls back once, when the screen's entry transition has ended. Outside a screen it never does. */
export const useScreenEntered = (onEntered: () => void) => {
  const navigation = useContext(NavigationContext);
  const handleEntered = useEffectEvent(onEntered);

  useEffect(() => {
    const unsubscribe = navigation?.addListener(
      'transitionEnd' as never,
      ({ data }: TransitionEvent) => {
        unsubscribe?.();
        // A field mounted after the transition must not steal the focus from the screen on top.
        if (!data?.closing) handleEntered();
      },
    );
    return unsubscribe;
  }, [navigation]);
};
