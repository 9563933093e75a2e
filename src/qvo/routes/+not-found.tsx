export { NotFoundPage as default } from '@qvo/shell/screens/NotFoundPage';
