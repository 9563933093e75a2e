/*
 * Closing page of a provider request: a success icon and two centred texts, with one button in the
 * footer. It takes no parameters and stores nothing, so whatever is done with the request has to
 * happen before navigating here. The button uses dismissTo rather than push, so that the user
 * returns to the provider picker without the request pages left on top of it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { CheckCircleGreenIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';

export function RequestProviderConfirmationPage() {
  const { t } = useTranslation('requestProvider', { keyPrefix: 'confirmation' });
  // The hook supplies the route, so the button follows the set of onboarding screens it returns.
  const screens = useOnboardingScreens();

  return (
    <Page backgroundColor="lighter" testID="request-provider-confirmation-screen">
      <Page.Content fillHeight alignX="center" alignY="center">
        <Stack space={4} align="center" style={styles.column}>
          <CheckCircleGreenIcon width={52} height={52} testID="success-icon" />
          <Typography type="hero.lg" align="center" testID="title-text">
            {t('title')}
          </Typography>
          <Typography align="center" testID="description-text">
            {t('description')}
          </Typography>
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Button
          label={t('doneButton')}
          onPress={() => router.dismissTo(screens.ONBOARDING_BILLS_SELECT_PROVIDER)}
          testID="done-button"
        />
      </Page.Footer>
    </Page>
  );
}

/**
 * Only an upper limit: a wide screen gets short, centred lines, while a narrower one still uses
 * its full width.
 */
const styles = StyleSheet.create({ column: { maxWidth: 400 } });
