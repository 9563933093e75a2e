import { useNavigation } from 'expo-router';

import { useTextParams } from '@qvo/navigation/useTextParams';

type Name =
  | 'findHome'
  | 'openLatestPaymentForRescheduling'
  | 'switchDDAtoVCSuccess'
  | 'showMembershipReactivated'
  | 'openPifLaunchModal';

/** A one-shot request in the home route's parameters, to be cleared once it has been acted on. */
export function useHomeParam(name: Name) {
  const navigation = useNavigation<{ setParams: (params: Record<string, undefined>) => void }>();
  return {
    isSet: useTextParams()[name] === 'true',
    clear: () => navigation.setParams({ [name]: undefined }),
  };
}
