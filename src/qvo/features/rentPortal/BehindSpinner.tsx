import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });

interface Props {
  isLoading: boolean;
  children: ReactNode;
}

/**
 * Shows a spinner in place of a page whose bill is being read. The page stays mounted after the
 * first time: a page that is mounted anew may read the bill again, which without a network never
 * ends.
 */
export function BehindSpinner({ isLoading, children }: Props) {
  const [hasLoaded, setHasLoaded] = useState(!isLoading);
  if (!hasLoaded && !isLoading) setHasLoaded(true);
  return (
    <>
      {isLoading ? (
        <Box sizing="fluid" alignX="center" alignY="center">
          <LoadingSpinner size="sm" color="light" testID="loading-indicator" />
        </Box>
      ) : null}
      {hasLoaded ? <View style={isLoading ? styles.hidden : styles.shown}>{children}</View> : null}
    </>
  );
}
