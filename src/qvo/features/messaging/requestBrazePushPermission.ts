import { braze } from '@qvo/services/braze/braze';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('requestBrazePushPermission');

/** Shows the system's permission prompt. The user's answer is not reported back. */
export function requestBrazePushPermission(): void {
  try {
    braze.requestPushPermission({ alert: true, sound: true, badge: true, provisional: false });
  } catch (error) {
    logger.error('Error requesting Braze push permission', undefined, error);
  }
}
