import { signout } from '@qvo/providers/api/codegen/account/account';
import { getLogger } from '@qvo/utils/logger';

import { signOut } from './firebase';

const logger = getLogger('Authentication');

let leaving: Promise<void> | undefined;

/**
 * Signs the user out, once for any number of presses. The cleanup runs when the identity service
 * reports the change.
 */
export function logout(): Promise<void> {
  leaving ??= leave().finally(() => {
    leaving = undefined;
  });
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
