export { EmbedInvalidProduct as default } from '@qvo/features/embed/blocking/blockingScreens';
