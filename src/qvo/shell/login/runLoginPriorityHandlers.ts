/*
 * Works through a list of prompts one at a time, asking each whether it applies before running it.
 * Errors from either step are logged and do not reach the caller, so one broken prompt does not
 * block the next.
 */
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('LoginPriorityProvider');

export const LoginPriorityUiAction = {
  ColumnMigration: 'COLUMN_MIGRATION',
  MissingAgreements: 'MISSING_AGREEMENTS',
  NavigateGuidedServiceIntro: 'NAVIGATE_GUIDED_SERVICE_INTRO',
  NavigateOrvaFundsTakeover: 'NAVIGATE_ORVA_FUNDS_TAKEOVER',
  OpenNotificationModal: 'OPEN_NOTIFICATION_MODAL',
  RequestTrackingPermission: 'REQUEST_TRACKING_PERMISSION',
  TriggerSprigSurvey: 'TRIGGER_SPRIG_SURVEY',
} as const;
export type LoginPriorityUiAction =
  (typeof LoginPriorityUiAction)[keyof typeof LoginPriorityUiAction];

export interface LoginPriorityHandler {
  key: LoginPriorityUiAction;
  handler: {
    shouldHandle: () => boolean | Promise<boolean>;
    execute: () => Promise<void>;
    /** Nothing after it happens once it has acted. */
    isTerminal: boolean;
  };
}

/** Runs the handlers in order, stopping after the first terminal one that acts. */
export async function runLoginPriorityHandlers(
  handlers: readonly LoginPriorityHandler[],
): Promise<void> {
  // The order of the list is the priority, and each handler is awaited before the next one is even
  // asked.
  for (const { key, handler } of handlers) {
    if (!(await shouldHandle(key, handler))) continue;
    try {
      await handler.execute();
    } catch (error) {
      logger.error('Login priority handler execute threw', { key }, error);
    }
    // Also reached after a failed action, so a terminal handler ends the run whether or not it
    // succeeded.
    if (handler.isTerminal) return;
  }
}

async function shouldHandle(
  key: LoginPriorityUiAction,
  handler: LoginPriorityHandler['handler'],
): Promise<boolean> {
  try {
    // The await matters: without it, a rejected promise would leave this function uncaught.
    return await handler.shouldHandle();
  } catch (error) {
    logger.error('Login priority handler shouldHandle threw', { key }, error);
    // A failed check counts as not applying, so even a terminal handler is then skipped.
    return false;
  }
}
