export { ConfirmSchedulePage as default } from '@qvo/features/partnerEmbed/kelvo/confirm/ConfirmSchedulePage';
