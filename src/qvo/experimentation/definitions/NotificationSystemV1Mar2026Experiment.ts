/*
 * Defines a one-treatment experiment for the notification system. Control is given only as
 * controlValue, so variantValues lists just the treatment.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const NotificationSystemV1Mar2026VariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const NotificationSystemV1Mar2026Experiment: ExperimentDefinition<
  typeof NotificationSystemV1Mar2026VariantValues
> = {
  variantID: 'notification-system-v1-mar-2026',
  controlValue: CONTROL,
  variantValues: NotificationSystemV1Mar2026VariantValues,
};
