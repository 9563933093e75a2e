import { useQueryClient } from '@tanstack/react-query';
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { router } from '@qvo/navigation/router';
import { getContinueEvaluationQueryKey } from '@qvo/providers/api/codegen/account/account';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useVerificationScreens, type VerificationKind } from '../useVerificationScreens';

/** Goes back to the waiting screen, which asks for the decision, when the user returns to the app. */
export function useCheckBack(kind: VerificationKind) {
  const getScreen = useVerificationScreens();
  const { categoryType } = useProduct();
  const queryClient = useQueryClient();

  const checkBack = useEffectEvent(() => {
    // The cached response would end the waiting screen right away.
    void queryClient.resetQueries({ queryKey: getContinueEvaluationQueryKey({ categoryType }) });
    router.replace(getScreen(`${kind}_HANG_TIGHT`));
  });
  useFocusEffect(
    useCallback(() => {
      const subscription = AppState.addEventListener('change', (state) => {
        if (state === 'active') checkBack();
      });
      return () => subscription.remove();
    }, []),
  );
}
