import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { useIsScreenFocused } from '@qvo/design-system/sheets/useIsScreenFocused';
import { router } from '@qvo/navigation/router';
import { getContinueEvaluationQueryKey } from '@qvo/providers/api/codegen/account/account';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useVerificationScreens, type VerificationKind } from '../useVerificationScreens';

/** Goes back to the waiting screen, which asks for the decision, when the user returns to the app. */
export function useCheckBack(kind: VerificationKind) {
  const getScreen = useVerificationScreens();
  const { categoryType } = useProduct();
  const queryClient = useQueryClient();
  const isFocused = useIsScreenFocused();

  const checkBack = useEffectEvent(() => {
    // The cached response would end the waiting screen right away.
    void queryClient.resetQueries({ queryKey: getContinueEvaluationQueryKey({ categoryType }) });
    router.replace(getScreen(`${kind}_HANG_TIGHT`));
  });
  useEffect(() => {
    if (!isFocused) return undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') checkBack();
    });
    return () => subscription.remove();
  }, [isFocused]);
}
