export { ThreeDSecureWebView as default } from '@qvo/features/payments/ThreeDSecureWebView';
