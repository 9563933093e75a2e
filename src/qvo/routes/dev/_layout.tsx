export { DevMenuLayout as default } from '@qvo/features/dev/DevMenuLayout';
