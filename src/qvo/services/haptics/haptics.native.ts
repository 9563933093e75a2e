/*
 * Plays the system's success haptic and turns a failure into a logged warning, so callers can
 * await it without handling errors.
 */
import { NotificationFeedbackType, notificationAsync } from 'expo-haptics';

import { getLogger } from '@qvo/utils/logger';

import type { PlaySuccessHaptic } from './contract';

const logger = getLogger('haptics');

export const playSuccessHaptic: PlaySuccessHaptic = () =>
  notificationAsync(NotificationFeedbackType.Success).catch((error) =>
    logger.warn('the haptic did not play', undefined, error),
  );
