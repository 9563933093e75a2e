export { HomeScreen as default } from '@qvo/features/home/HomeScreen';
