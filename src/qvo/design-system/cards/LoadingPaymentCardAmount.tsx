import { Box } from '@qvo/design-system/layout/Box';

/** Placeholder for a payment's amount. */
export const LoadingPaymentCardAmount = () => (
  <Box width={64} height={24} background="tokens.surface.disabled" radius="sm" />
);
