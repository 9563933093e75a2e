export { CustomizeSchedulePage as default } from '@qvo/features/billsOnboarding/schedule/CustomizeSchedulePage';
