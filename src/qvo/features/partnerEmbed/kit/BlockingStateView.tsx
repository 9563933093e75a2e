import type { AnalyticsEvent } from '@varno/analytics/newAnalyticsEvent';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { AppDownloadCta } from './AppDownloadCta';
import { Button } from './Button';
import { PageContainer } from './PageContainer';
import { Typography } from './Typography';

interface Props {
  /** Has `title` and `message`, and optionally `downloadMessage` and `cta`. */
  contentNamespace?: string;
  /** Shown in the download panel when the namespace has no `downloadMessage`. */
  appDownloadContent?: ReactNode;
  /** Placeholder values for the title and the message. */
  replace?: Record<string, string | undefined>;
  onButtonPress?: () => void;
  fireOnMount?: AnalyticsEvent;
}

/** A page that explains why the user cannot continue here. */
export function BlockingStateView({
  contentNamespace = 'partnerGenericError',
  appDownloadContent,
  replace,
  onButtonPress,
  fireOnMount,
}: Props) {
  const { t } = useTranslation(contentNamespace);
  const download = t('downloadMessage', { defaultValue: '' }) || appDownloadContent;
  const cta = t('cta', { defaultValue: '' });

  return (
    <PageContainer maxWidth={400} fireOnMount={fireOnMount}>
      <PageContainer.Content space={4} paddingTop={6}>
        <Typography type="page.title" align="center">
          {t('title', { replace })}
        </Typography>
        <Typography type="body.sm" align="center">
          {t('message', { replace })}
        </Typography>
        {download ? (
          <AppDownloadCta message={download} testID="blocking-state-view-app-download" />
        ) : null}
      </PageContainer.Content>
      {onButtonPress && cta ? (
        <PageContainer.Footer>
          <Button onPress={onButtonPress} testID="blocking-state-view-cta-button">
            {cta}
          </Button>
        </PageContainer.Footer>
      ) : null}
    </PageContainer>
  );
}
