import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });

interface Props {
  isLoading: boolean;
  /** Of the spinner. */
  testID?: string;
  children: ReactNode;
}

/**
 * Shows a spinner in place of a page that is loading. After the first load the page is only hidden,
 * never unmounted: remounting would refetch its queries, which loops forever when offline.
 */
export function BehindSpinner({ isLoading, testID = 'loading-indicator', children }: Props) {
  const hasLoaded = useIsReadyOnce(!isLoading);
  return (
    <>
      {isLoading ? (
        <Box sizing="fluid" alignX="center" alignY="center">
          <LoadingSpinner size="sm" color="light" testID={testID} />
        </Box>
      ) : null}
      {hasLoaded ? <View style={isLoading ? styles.hidden : styles.shown}>{children}</View> : null}
    </>
  );
}
