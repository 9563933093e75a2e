export { ScheduleLayout as default } from '@qvo/features/onboarding/layouts/onboarding/ScheduleLayout';
