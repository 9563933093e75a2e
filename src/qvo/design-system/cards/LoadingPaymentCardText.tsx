import { Box } from '@qvo/design-system/layout/Box';

/** Stands where the label of a payment will. */
export const LoadingPaymentCardText = () => (
  <Box width={256} height={24} background="tokens.surface.disabled" radius="sm" />
);
