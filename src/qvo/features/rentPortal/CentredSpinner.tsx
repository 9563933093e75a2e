import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';

/** Stands in for a page until its bill is known. */
export const CentredSpinner = () => (
  <Box sizing="fluid" alignX="center" alignY="center">
    <LoadingSpinner size="sm" color="light" testID="loading-indicator" />
  </Box>
);
