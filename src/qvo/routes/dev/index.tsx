export { DevMenu as default } from '@qvo/features/dev/DevMenu';
