import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

/** Leaves a screen that has nothing to show. A covered screen waits until it is focused. */
export function useGoBackWhen(shouldLeave: boolean) {
  useFocusEffect(
    useCallback(() => {
      if (shouldLeave) goBackOr(Screens.HOME);
    }, [shouldLeave]),
  );
}
