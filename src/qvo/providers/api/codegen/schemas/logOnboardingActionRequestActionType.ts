/*
 * Logged onboarding actions use the action types of log entries.
 */
import { ActionLogEntryActionType } from './actionLogEntryActionType';

export const LogOnboardingActionRequestActionType = ActionLogEntryActionType;
export type LogOnboardingActionRequestActionType = ActionLogEntryActionType;
