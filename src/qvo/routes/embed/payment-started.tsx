export { EmbedPaymentStartedScreen as default } from '@qvo/features/embed/blocking/blockingScreens';
