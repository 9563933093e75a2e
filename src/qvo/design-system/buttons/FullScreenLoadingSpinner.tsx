/*
 * Centers a small spinner in a box with the full height of its parent.
 */
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';

export const FullScreenLoadingSpinner = ({ testID }: { testID?: string }) => (
  <Box sizing="fluid" height="100%" alignX="center" alignY="center" testID={testID}>
    <LoadingSpinner size="sm" color="light" />
  </Box>
);
