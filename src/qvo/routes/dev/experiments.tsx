export { ExperimentsScreen as default } from '@qvo/features/dev/flags/ExperimentsScreen';
