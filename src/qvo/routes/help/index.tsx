export { HelpScreen as default } from '@qvo/features/help/center/HelpLandingPage';
