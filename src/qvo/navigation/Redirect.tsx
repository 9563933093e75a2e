import { useFocusEffect, useNavigation, type Href } from 'expo-router';
import { useCallback, useLayoutEffect } from 'react';

import { router } from './router';

const focusChecks = new Set<() => boolean>();

/** Whether the current route only redirects, so the user never sees it. */
export const isRedirecting = () => [...focusChecks].some((isFocused) => isFocused());

/** Replaces the screen with another once it is focused, so a covered screen never navigates. */
export function Redirect({ href }: { href: Href }) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    const isFocused = () => navigation.isFocused();
    focusChecks.add(isFocused);
    return () => void focusChecks.delete(isFocused);
  }, [navigation]);

  // An inline object is new on every render and would redirect again.
  const serializedHref = JSON.stringify(href);
  useFocusEffect(useCallback(() => router.replace(JSON.parse(serializedHref)), [serializedHref]));
  return null;
}
