export { OrvaInAppScreen as default } from '@qvo/shell/screens/OrvaInAppScreen';
