import { Box } from '@qvo/design-system/layout/Box';

/** Stands where the amount of a payment will. */
export const LoadingPaymentCardAmount = () => (
  <Box width={64} height={24} background="tokens.surface.disabled" radius="sm" />
);
