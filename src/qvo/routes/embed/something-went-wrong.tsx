export { EmbedSomethingWentWrongScreen as default } from '@qvo/features/embed/blocking/blockingScreens';
