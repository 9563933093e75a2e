export { PrefilledCreateAccountScreen as default } from '@qvo/features/onboarding/account/PrefilledCreateAccountScreen';
