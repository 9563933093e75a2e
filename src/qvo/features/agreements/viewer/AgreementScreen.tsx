import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AgreementSourceType } from '@qvo/providers/api/codegen/schemas/agreementSourceType';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { MarkdownPage } from './MarkdownPage';
import { PDFAgreementPage } from './PDFAgreementPage';
import { useRouteAgreement } from './useRouteAgreement';

/** Shows one Markdown or PDF agreement with the customer's values filled in. */
export function AgreementScreen() {
  const { agreement, title, isFetching } = useRouteAgreement({ enabled: true });
  // A refetch on returning to the app must not take away the document or the place in it.
  const hasLoaded = useIsReadyOnce(!isFetching);

  if (!hasLoaded) return <FullScreenLoadingSpinner />;
  if (agreement?.sourceType === AgreementSourceType.MARKDOWN) {
    return <MarkdownPage type={agreement.type} url={agreement.url} data={agreement.data} />;
  }
  return <PDFAgreementPage url={agreement?.url} data={agreement?.data} fileName={title} />;
}
