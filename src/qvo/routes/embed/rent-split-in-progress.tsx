export { EmbedRentSplitInProgressScreen as default } from '@qvo/features/embed/blocking/blockingScreens';
