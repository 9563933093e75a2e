import { useFocusEffect, type Href } from 'expo-router';
import { useCallback } from 'react';

import { router } from './router';

/** Replaces the screen with another once it is focused, so a covered screen never navigates. */
export function Redirect({ href }: { href: Href }) {
  // An inline object is new on every render and would redirect again.
  const serializedHref = JSON.stringify(href);
  useFocusEffect(useCallback(() => router.replace(JSON.parse(serializedHref)), [serializedHref]));
  return null;
}
