export { WelcomeRefereeScreen as default } from '@qvo/features/welcome/WelcomeRefereeScreen';
