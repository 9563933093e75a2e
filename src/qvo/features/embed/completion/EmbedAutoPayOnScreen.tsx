/*
 * Shows a static page telling the renter that autopay is on, followed by three numbered steps and
 * the app store links. The month in the header is not fetched here: it comes from the bpMonth
 * route parameter, which checkBill fills when it sends a user to Screens.EMBED_AUTO_PAY.
 */
import { useTranslation } from 'react-i18next';

import { HeroPhoneImage, OneCircleIcon, ThreeCircleIcon, TwoCircleIcon } from '@qvo/assets/icons';
import { AppStoreLinks } from '@qvo/design-system/cards/AppStoreLinks';
import { Card } from '@qvo/design-system/cards/Card';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useTextParams } from '@qvo/navigation/useTextParams';

/**
 * The position of an icon decides which text goes beside it: index 0 reads bullet1 and index 2
 * reads bullet3. A fourth icon would therefore need a bullet4 text in the embedAutoPayOn
 * namespace.
 */
const STEP_ICONS = [OneCircleIcon, TwoCircleIcon, ThreeCircleIcon];

export function EmbedAutoPayOnScreen() {
  const { t } = useTranslation('embedAutoPayOn');
  const { bpMonth } = useTextParams();
  return (
    <Page>
      <Page.Content gap={6}>
        <Stack space={4} align="center">
          <HeroPhoneImage />
          <Typography type="hero.md" align="center">
            {t('header', { bpMonth })}
          </Typography>
          <Typography align="center">{t('body')}</Typography>
        </Stack>
        <Card color="tokens.background.lighter">
          <Stack space={4}>
            <Typography type="body.bold">{t('subHeader')}</Typography>
            {STEP_ICONS.map((Icon, index) => (
              <Stack key={index} horizontal space={3}>
                <Icon />
                <Box sizing="fluid">
                  <Typography>{t(`bullet${index + 1}`)}</Typography>
                </Box>
              </Stack>
            ))}
            <Divider />
            <AppStoreLinks message={t('appDownload')} pageName="embedAutoPay" />
          </Stack>
        </Card>
      </Page.Content>
    </Page>
  );
}
