export { PiFConfirmSchedulePageContainer as default } from '@qvo/features/offer/PiFConfirmSchedulePageContainer';
