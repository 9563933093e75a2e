/*
 * Tells the user that they are on the waitlist, with a main card for the heading and message and a
 * second card for a short note beside a rocket icon. The screen takes no props, loads nothing
 * itself and offers no button of its own, so all that varies is the translated text.
 */
import { useTranslation } from 'react-i18next';

import { BellWithWarning, RocketLaunchIcon } from '@qvo/assets/icons';
import { Card } from '@qvo/design-system/cards/Card';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useForgetVisit } from '@qvo/navigation/useForgetVisit';

/**
 * Read once when the module loads, so the spacing doesn't follow a later theme change.
 */
const { stacks } = getTheme().spacing;

export function WaitlistPage() {
  const { t } = useTranslation('onboardingWaitlist');
  // Runs for its effect alone: nothing is returned to the markup, so the call is easy to mistake
  // for a leftover.
  useForgetVisit();
  return (
    <Page>
      <Page.Content fillHeight alignY="center">
        <Stack space={stacks.spacing_100}>
          <Card>
            <Stack space={stacks.spacing_100} align="center">
              <BellWithWarning />
              <Typography type="hero.md" align="center" testID="waitlist-heading">
                {t('heading')}
              </Typography>
              <Typography align="center" testID="waitlist-message">
                {t('message')}
              </Typography>
            </Stack>
          </Card>
          <Card>
            <Columns space={stacks.spacing_75} alignY="center">
              <Column sizing="content">
                <RocketLaunchIcon />
              </Column>
              <Column>
                <Typography type="body.bold">{t('inlineMessage.headline')}</Typography>
                <Typography>{t('inlineMessage.body')}</Typography>
              </Column>
            </Columns>
          </Card>
        </Stack>
      </Page.Content>
    </Page>
  );
}
