export { EmbedRelinkConfirmScheduleScreen as default } from '@qvo/features/embed/relink/relinkScreens';
