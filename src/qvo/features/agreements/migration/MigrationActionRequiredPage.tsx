/*
 * Shows a fixed notice built from translations, with one button as its way onward. The page loads
 * nothing and takes no parameters, so whoever navigates here must already have decided that the
 * notice applies. Pressing the button logs an event and swaps the page for Home.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SolidExclamationTriangleIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { ListItem } from '@qvo/design-system/cards/BulletListItem';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

const { MigrationActionRequiredDoneClickedAnalyticsEvent } = AnalyticsV2.MigrationAgreementEvents;

const { tokens } = getTheme().colors;

/** Tells a customer who pays through a rent portal that their payment details have changed. */
function MigrationActionRequiredPage() {
  // With the key prefix, `t('title')` reads `actionRequired.title` from the `migrationAgreement`
  // namespace, and the steps below read `actionRequired.step1` and `actionRequired.step2`. A
  // further step needs both an entry in that list and a translation.
  const { t } = useTranslation('migrationAgreement', { keyPrefix: 'actionRequired' });
  const { logEvent } = useAnalytics();

  // The event is not awaited, so slow logging cannot hold the customer here. `replace` takes this
  // page out of the history, so going back from Home does not show the notice again.
  const finish = () => {
    void logEvent(MigrationActionRequiredDoneClickedAnalyticsEvent());
    router.replace(Screens.HOME);
  };

  return (
    <Page>
      <Page.Content>
        <Stack space={4} paddingY={4}>
          <SolidExclamationTriangleIcon width={40} height={40} color={tokens['icon.warning']} />
          <Typography type="hero.md">{t('title')}</Typography>
          <Typography>{t('body')}</Typography>
          <Typography>{t('bodyKeepUsing')}</Typography>
          <Typography type="body.bold">{t('howToUpdate')}</Typography>
          <Surface variant="subdued" radius="lg" padding={4} gap={3}>
            {['step1', 'step2'].map((step) => (
              <ListItem
                key={step}
                text={t(step)}
                textType="body"
                align="top"
                space={2}
                paddingX={0}
              />
            ))}
          </Surface>
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Button
          label={t('doneCta')}
          testID="migration-action-required-done-button"
          onPress={finish}
        />
      </Page.Footer>
    </Page>
  );
}

export const MigrationActionRequiredScreen = () => <MigrationActionRequiredPage />;
