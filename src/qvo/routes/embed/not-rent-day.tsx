export { EmbedNotRentDayScreen as default } from '@qvo/features/embed/blocking/blockingScreens';
