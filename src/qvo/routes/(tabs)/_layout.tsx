export { default } from '@qvo/shell/TabLayout';
