/*
 * Downloads a Markdown template, fills in the agreement's values and shows the result. The
 * download runs once per mount, so another try needs a new mount. State holds the raw template and
 * the values go in on render, so changed values show without a second download.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import type { Agreement } from '@qvo/providers/api/codegen/models';
import { getErrorMessage } from '@qvo/utils/getErrorMessage';
import { getLogger } from '@qvo/utils/logger';
import { interpolate } from '@qvo/utils/templates/interpolate';

import { MarkdownView } from '../MarkdownView';

const { ScreenMarkdownFileAnalyticsEvent } = AnalyticsV2.MarkdownEvents;

const logger = getLogger('MarkdownPage');

async function fetchText(url: string, signal: AbortSignal): Promise<string> {
  const response = await fetch(url, { signal });
  // fetch also resolves for HTTP errors, so without this check the body of a 404 would be shown as
  // the agreement.
  if (!response.ok) throw new Error('Network response was not ok.');
  return response.text();
}

interface Props extends Pick<Agreement, 'type' | 'url' | 'data'> {
  onError: () => void;
}

export function MarkdownPage({ type, url = '', data, onError }: Props) {
  const { logEvent } = useAnalytics();
  const path = usePathname();
  const [template, setTemplate] = useState<string>();

  // An effect event sees the current props and path without depending on them, so a re-render
  // neither repeats the download nor logs the view twice.
  const load = useEffectEvent((signal: AbortSignal) => {
    void logEvent(ScreenMarkdownFileAnalyticsEvent({ path, type }));
    fetchText(url, signal).then(setTemplate, (error) => {
      // Unmounting aborts the request and so rejects it, which is not a failure to report.
      if (signal.aborted) return;
      logger.warn('Uncaught error fetching markdown file from url', {
        message: getErrorMessage(error),
      });
      onError();
    });
  });
  useEffect(() => {
    const request = new AbortController();
    load(request.signal);
    return () => request.abort();
  }, []);

  // Compared with undefined because an empty file is a loaded template too.
  if (template === undefined) return <FullScreenLoadingSpinner />;
  return <MarkdownView markdown={interpolate(template, data)} testID="agreement-markdown" />;
}
