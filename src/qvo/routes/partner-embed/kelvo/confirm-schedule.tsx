export { ConfirmScheduleRoute as default } from '@qvo/features/partnerEmbed/kelvo/confirm/ConfirmSchedulePage';
