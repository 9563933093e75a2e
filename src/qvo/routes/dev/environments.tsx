export { Environments as default } from '@qvo/features/dev/environments/Environments';
