export { AppRedirectScreen as default } from '@qvo/shell/screens/AppRedirect';
