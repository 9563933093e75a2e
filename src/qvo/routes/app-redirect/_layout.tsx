export { AppRedirectLayout as default } from '@qvo/shell/screens/AppRedirect';
