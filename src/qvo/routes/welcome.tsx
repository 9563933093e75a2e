export { WelcomeScreen as default } from '@qvo/features/welcome/WelcomeScreen';
