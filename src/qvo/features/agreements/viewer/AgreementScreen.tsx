/*
 * Looks up the route's agreement and hands it to the Markdown or the PDF page by its source type.
 * Both pages report failure through one callback, which opens the error modal and replaces the
 * page with a retry view. Retrying only clears the flag: the page then mounts again and starts its
 * own load.
 */
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AgreementSourceType } from '@qvo/providers/api/codegen/schemas/agreementSourceType';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { MarkdownPage } from './MarkdownPage';
import { PDFAgreementPage } from './PDFAgreementPage';
import { useRouteAgreement } from './useRouteAgreement';

/** Shows one Markdown or PDF agreement with the customer's values filled in. */
export function AgreementScreen() {
  const { t } = useTranslation('error');
  const { agreement, title, isFetching } = useRouteAgreement({ enabled: true });
  const { openErrorModal } = useCommonModal();
  const [hasFailed, setHasFailed] = useState(false);
  // A refetch on returning to the app must not take away the document or the place in it.
  const hasLoaded = useIsReadyOnce(!isFetching);

  // Memoized because the PDF page lists it among its effect's dependencies, where a new function
  // on each render would abort the download and start another.
  const onError = useCallback(() => {
    setHasFailed(true);
    openErrorModal();
  }, [openErrorModal]);

  if (!hasLoaded) return <FullScreenLoadingSpinner />;
  if (hasFailed) {
    return (
      <Stack space={2} align="center" alignY="center" sizing="fluid" padding={4}>
        <Typography color="tokens.text.subdued" align="center">
          {t('notLoaded')}
        </Typography>
        <LinkButton
          testID="agreement-retry"
          label={t('button')}
          onPress={() => setHasFailed(false)}
        />
      </Stack>
    );
  }
  if (agreement?.sourceType === AgreementSourceType.MARKDOWN) {
    const { type, url, data } = agreement;
    return <MarkdownPage type={type} url={url} data={data} onError={onError} />;
  }
  // An agreement that was not found ends up here too. Its url is undefined, so the load fails and
  // the retry view appears.
  return (
    <PDFAgreementPage
      url={agreement?.url}
      data={agreement?.data}
      fileName={title}
      onError={onError}
    />
  );
}
