/*
 * Shows an error message with a button that resets the whole query cache and fetches again. The
 * screen does not navigate by itself; it relies on the layout around it to react to the new data.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { BellWithWarning } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';

/** Shown while the app cannot decide the user's flow. Once it can, the layout redirects. */
export function ErrorScreen() {
  const { t } = useTranslation('error');
  const queryClient = useQueryClient();
  const [isLoading, setIsLoading] = useState(false);

  const retry = async () => {
    // The button shows its loading state until the refetches settle. resetQueries resolves even
    // when a refetch fails, and finally also covers a rejection, so the button becomes usable
    // again and the user can retry as often as needed.
    setIsLoading(true);
    try {
      await queryClient.resetQueries();
    } finally {
      setIsLoading(false);
    }
  };

  return (
    <Page backgroundColor="dark">
      <Page.Content fillHeight>
        <Stack space={6} align="center" alignY="center" sizing="fluid">
          <BellWithWarning />
          <Typography type="hero.lg" align="center">
            {t('title')}
          </Typography>
          <Typography align="center">{t('message')}</Typography>
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="dark">
        <Button testID="try-again-button" loading={isLoading} onPress={() => void retry()}>
          {t('button')}
        </Button>
      </Page.Footer>
    </Page>
  );
}
