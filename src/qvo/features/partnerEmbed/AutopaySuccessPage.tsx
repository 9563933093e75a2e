/*
 * Shows the autopay success state by handing a text namespace, a month and an optional analytics
 * event to the shared blocking view. The part specific to this page is a numbered list of what
 * happens next, passed in as the download content. Both the view and the list take their texts
 * from the same namespace, the list under its download prefix.
 */
import type { AnalyticsEvent } from '@varno/analytics/newAnalyticsEvent';
import { useTranslation } from 'react-i18next';

import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';

import { BlockingStateView } from './kit/BlockingStateView';
import { Divider } from './kit/Divider';
import { Typography } from './kit/Typography';

const NAMESPACE = 'partnerAutopaySuccess';

interface Props {
  /**
   * Filled into the page's texts through replace.
   */
  bpMonth?: string;
  fireOnMount?: AnalyticsEvent;
}

export const AutopaySuccessPage = ({ bpMonth, fireOnMount }: Props) => (
  <BlockingStateView
    contentNamespace={NAMESPACE}
    replace={{ bpMonth }}
    fireOnMount={fireOnMount}
    appDownloadContent={<WhatToExpect />}
  />
);

/**
 * Badges count from 1 but the translated list is indexed from 0, so badge 1 shows list.0 and badge
 * 3 shows list.2. A fourth step needs both a new text and a longer array here.
 */
function WhatToExpect() {
  const { t } = useTranslation(NAMESPACE, { keyPrefix: 'download' });
  return (
    <Stack space={4} width="100%">
      <Typography type="body.bold">{t('listTitle')}</Typography>
      {[1, 2, 3].map((number) => (
        <Stack key={number} horizontal space={3} testID={`autopay-success-item-${number}`}>
          <Box alignX="center" radius="full" style={styles.badge}>
            <Typography type="number" color="text.onDark">
              {number}
            </Typography>
          </Box>
          <Box sizing="fluid">
            <Typography type="body.sm">{t(`list.${number - 1}`)}</Typography>
          </Box>
        </Stack>
      ))}
      <Divider />
      <Typography align="center">{t('text')}</Typography>
    </Stack>
  );
}

const styles = createStyleSheet(({ colors, spacing }) => ({
  badge: {
    width: spacing.spacing_150,
    height: spacing.spacing_150,
    backgroundColor: colors.kelvo.icon.primary,
  },
}));
