export { ScreenToCome as default } from '@qvo/shell/ScreenToCome';
