export { EmbedRelinkConfirmAddressScreen as default } from '@qvo/features/embed/relink/relinkScreens';
