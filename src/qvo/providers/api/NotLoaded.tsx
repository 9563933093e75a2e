import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

import { readQuietly } from './failedReads';
import type { Read } from './reads';

/** Takes the place of what these reads would show: a spinner, or a way to try again. */
export function NotLoaded({ reads }: { reads: Read[] }) {
  const { t } = useTranslation('error');
  const client = useQueryClient();
  const [isRetrying, setIsRetrying] = useState(false);
  const failed = reads.filter(({ data, isError }) => data === undefined && isError);

  const retry = async () => {
    setIsRetrying(true);
    await Promise.allSettled(failed.map(({ queryKey }) => readQuietly(client, queryKey)));
    setIsRetrying(false);
  };

  return (
    <Stack space={2} align="center" padding={4}>
      {failed.length === 0 ? (
        <LoadingSpinner size="sm" color="light" testID="loading-indicator" />
      ) : (
        <>
          <Typography type="body.sm" color="tokens.text.subdued" align="center">
            {t('notLoaded')}
          </Typography>
          <LinkButton
            testID="not-loaded-retry"
            label={t('button')}
            loading={isRetrying}
            onPress={retry}
          />
        </>
      )}
    </Stack>
  );
}
