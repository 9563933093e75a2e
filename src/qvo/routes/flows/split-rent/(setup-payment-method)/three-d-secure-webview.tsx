export { OnboardingThreeDSecureWebviewContainer as default } from '@qvo/features/payments/ThreeDSecureWebView';
