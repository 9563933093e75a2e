import { useQueryClient } from '@tanstack/react-query';
import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useContactSupport } from '@qvo/utils/links/useContactSupport';

import { readQuietly } from './failedReads';
import { getFailed, getReadState, getUnread, type Read } from './reads';

/** Takes the place of what these reads would show: a spinner, or a way to try again. */
export function NotLoaded({ reads }: { reads: Read[] }) {
  const { t } = useTranslation('error');
  const client = useQueryClient();
  const [isRetrying, setIsRetrying] = useState(false);
  const failed = getFailed(reads);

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

const isAllRead = (reads: Read[]) =>
  reads.some(({ data }) => data !== undefined) &&
  reads.every((read) => getUnread(read).length === 0 && !read.isFetching);

interface PageNotLoadedProps {
  reads: Read[];
  /** Shown if the server refuses one of them, since trying again would not help. */
  refused?: ReactNode;
  /** Shown if all of them were read and the page still has no subject, as from an old link. */
  missing?: ReactNode;
}

/**
 * Takes the place of a page that says or accepts nothing until these reads have data. Some of these
 * pages have no way back, so it leads to support.
 */
export function PageNotLoaded({ reads, refused, missing }: PageNotLoadedProps) {
  const { t } = useTranslation('onboardingTechIssue');
  const contactSupport = useContactSupport();
  const failed = getFailed(reads);
  if (refused && failed.some((read) => getReadState(read) === 'refused')) return refused;
  if (missing && isAllRead(reads)) return missing;
  if (failed.length === 0) return <FullScreenLoadingSpinner />;
  return (
    <Page>
      <Page.Content fillHeight alignY="center">
        <NotLoaded reads={reads} />
        <Stack align="center">
          <LinkButton
            testID="contact-support"
            size="sm"
            color="secondary"
            label={t('techIssueCTA')}
            onPress={contactSupport}
          />
        </Stack>
      </Page.Content>
    </Page>
  );
}
