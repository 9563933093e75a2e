export { HelpLandingPage as default } from '@qvo/features/help/center/HelpLandingPage';
