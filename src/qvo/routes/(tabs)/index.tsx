export { Index as default } from '@qvo/features/home/HomeScreen';
