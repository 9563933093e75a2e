export { EmbedPropertyMismatchScreen as default } from '@qvo/features/embed/blocking/blockingScreens';
