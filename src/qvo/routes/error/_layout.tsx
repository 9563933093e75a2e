export { ErrorLayout as default } from '@qvo/shell/screens/BlockingFlowLayout';
