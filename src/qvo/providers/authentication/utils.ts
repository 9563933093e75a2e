import { create } from 'zustand';

import { signout } from '@qvo/providers/api/codegen/account/account';
import { getLogger } from '@qvo/utils/logger';

import { signOut } from './firebase';

const logger = getLogger('Authentication');

const useLeaving = create<{ leaving?: Promise<void> }>(() => ({}));

/** Whether a sign-out has been asked for. The server can take a while to answer it. */
export const useIsLeaving = () => useLeaving(({ leaving }) => leaving !== undefined);

/**
 * Signs the user out, once for any number of presses. The cleanup runs when the identity service
 * reports the change.
 */
export function logout(): Promise<void> {
  const leaving =
    useLeaving.getState().leaving ??
    leave().finally(() => useLeaving.setState({ leaving: undefined }));
  useLeaving.setState({ leaving });
  return leaving;
}

async function leave(): Promise<void> {
  logger.info('Logging out');
  try {
    await signout();
  } catch (error) {
    logger.warn('API signout failed, continuing with Firebase sign out', undefined, error);
  }
  try {
    await signOut();
  } catch (error) {
    logger.warn(
      'Firebase sign out failed, firebase logout might have already been called',
      undefined,
      error,
    );
  }
}
