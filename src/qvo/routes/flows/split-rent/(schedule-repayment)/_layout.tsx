export { ScheduleRepaymentLayout as default } from '@qvo/features/onboarding/layouts/splitRent/ScheduleRepaymentLayout';
