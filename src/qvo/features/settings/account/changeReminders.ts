import { DateTime } from '@qvo/utils/dates';
import { getLogger } from '@qvo/utils/logger';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

const logger = getLogger('changeReminders');

const TIME_FORMAT = 'yyyy-MM-dd HH:mm:ss';
const REMINDER_HOURS = 24;

/** Starts the reminder to confirm a change. The change itself continues even if this fails. */
export async function startReminder(key: string): Promise<void> {
  try {
    await persistentStorage.setItem(key, DateTime.now().toFormat(TIME_FORMAT));
  } catch (error) {
    logger.warn('Could not store the time of the change', undefined, error);
  }
}

/** Whether the reminder is still running. One that has ended or is unreadable is removed. */
export async function isReminderRunning(key: string): Promise<boolean> {
  try {
    const stored = await persistentStorage.getItem(key);
    if (!stored) return false;
    const ageInHours = DateTime.now().diff(DateTime.fromFormat(stored, TIME_FORMAT)).as('hours');
    if (ageInHours <= REMINDER_HOURS) return true;
    await persistentStorage.removeItem(key);
  } catch (error) {
    logger.warn('Could not read the time of the change', undefined, error);
  }
  return false;
}
