import { useCallback, useState } from 'react';

import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import type { UserChangeHandler } from '@qvo/providers/authentication/useIdentityListener';

/**
 * Who is signed in, for hooks that run above the authentication context. Queries are off up
 * there, so `customer` arrives once a screen has loaded the account.
 */
export function useSignedInCustomer() {
  const [userId, setUserId] = useState<string>();
  const { customer } = useAccount({ enabled: false });
  const onUserChanged = useCallback<UserChangeHandler>(({ user }) => setUserId(user?.id), []);

  return { isSignedIn: Boolean(userId), customer: userId ? customer : undefined, onUserChanged };
}
