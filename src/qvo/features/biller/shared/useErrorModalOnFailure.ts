import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';

/** Opens the app's error sheet when a load fails, unless another screen covers this one. */
export function useErrorModalOnFailure(hasFailed: boolean) {
  const { openErrorModal } = useCommonModal();
  const navigation = useNavigation();

  const report = useEffectEvent(() => {
    if (navigation.isFocused()) openErrorModal();
  });
  useEffect(() => {
    if (hasFailed) report();
  }, [hasFailed]);
}
