/*
 * Renders what the activity page shows when there are no payments to list: an icon, a headline and
 * a message in one centred column. The component takes no props and decides nothing, so the caller
 * chooses when it appears.
 */
import { useTranslation } from 'react-i18next';

import { EmptyStatePaper } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;
/**
 * A percentage padding is measured against the parent's width, even at the top: a parent 400
 * points wide pushes the column down by 200.
 */
const styles = createStyleSheet(() => ({ column: { paddingTop: '50%' } }));

export function ActivityEmptyState() {
  const { t } = useTranslation('activity');
  return (
    <Stack align="center" space={stacks.spacing_50} style={styles.column}>
      <EmptyStatePaper />
      <Typography type="page.title" color="tokens.text.subdued">
        {t('noActivityHeadline')}
      </Typography>
      <Box width="70%">
        <Typography align="center" color="tokens.text.subdued">
          {t('noActivityMessage')}
        </Typography>
      </Box>
    </Stack>
  );
}
