import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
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

  const onError = useCallback(() => {
    setHasFailed(true);
    openErrorModal();
  }, [openErrorModal]);

  if (!hasLoaded) return <FullScreenLoadingSpinner />;
  if (hasFailed) {
    return (
      <Box sizing="fluid" alignX="center" alignY="center" padding={6}>
        <Button testID="agreement-retry" onPress={() => setHasFailed(false)}>
          {t('button')}
        </Button>
      </Box>
    );
  }
  if (agreement?.sourceType === AgreementSourceType.MARKDOWN) {
    const { type, url, data } = agreement;
    return <MarkdownPage type={type} url={url} data={data} onError={onError} />;
  }
  return (
    <PDFAgreementPage
      url={agreement?.url}
      data={agreement?.data}
      fileName={title}
      onError={onError}
    />
  );
}
