import type { DimensionValue } from 'react-native';

import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';

interface SkeletonProps {
  width?: DimensionValue;
  height?: number;
}

const Skeleton = ({ width = '100%', height = getTheme().spacing.spacing_150 }: SkeletonProps) => (
  <Box
    width={width}
    height={height}
    radius="sm"
    background="tokens.surface.disabled"
    testID="skeleton"
  />
);

/** The outline of `EmbedPayNowReviewPage`. */
export const EmbedPayNowReviewLoading = () => (
  <Page>
    <Page.Content gap={6}>
      <Stack space={6} align="center">
        <Skeleton width={224} />
        <Skeleton height={185} />
      </Stack>
      <Stack space={3}>
        <Skeleton width={150} />
        <Skeleton height={124} />
        <Skeleton height={124} />
      </Stack>
      <Skeleton height={48} />
    </Page.Content>
  </Page>
);
