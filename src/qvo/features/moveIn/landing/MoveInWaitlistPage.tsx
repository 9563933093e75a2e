/*
 * A fixed message page that takes no props and reads no account data. It has no button of its own,
 * so the way out is the header that the layout supplies. Stack here is the layout box, not the
 * navigator of the same name in MoveInLayout.
 */
import { useTranslation } from 'react-i18next';

import { RocketLaunchIcon, SpotClockImage } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { InlineMessage } from '../InlineMessage';

const { stacks } = getTheme().spacing;

/** For a tenant whose property does not take move-in payments yet. */
export function MoveInWaitlistPage() {
  const { t } = useTranslation('moveInWaitlist');
  // Horizontal centring is set on the inner Stack and not on Page.Content, so the InlineMessage
  // below is not centred along with it.
  return (
    <Page>
      <Page.Content fillHeight alignY="center" gap={stacks.spacing_150}>
        <Stack space={stacks.spacing_100} align="center">
          <SpotClockImage />
          <Typography type="hero.lg" weight="extrabold" align="center">
            {t('heading')}
          </Typography>
          <Typography align="center">{t('body')}</Typography>
        </Stack>
        <InlineMessage
          variant="base"
          Icon={RocketLaunchIcon}
          headline={t('inlineMessage.headline')}
          body={t('inlineMessage.body')}
        />
      </Page.Content>
    </Page>
  );
}
