export { OrvaInAppLayout as default } from '@qvo/shell/screens/BlockingFlowLayout';
