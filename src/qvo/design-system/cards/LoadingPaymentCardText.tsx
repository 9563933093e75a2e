import { Box } from '@qvo/design-system/layout/Box';

/** Placeholder for a payment's label. */
export const LoadingPaymentCardText = () => (
  <Box width={256} height={24} background="tokens.surface.disabled" radius="sm" />
);
