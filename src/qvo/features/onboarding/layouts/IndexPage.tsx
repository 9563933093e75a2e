import { useFocusEffect, useNavigation } from 'expo-router';
import { useCallback } from 'react';

import { router } from '@qvo/navigation/router';

/** Empty: the navigation provider redirects to the user's current step. */
export function IndexPage() {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      // A link opened it on top of that step.
      if (navigation.getState()?.index) router.back();
    }, [navigation]),
  );
  return null;
}
