/*
 * Shows the accepted agreements as a list of documents to open. The product type and a pricing
 * flag decide which agreements are requested, and the outcome of the reads decides whether the
 * list or a not-loaded notice appears. A spinner covers the page during each fetch.
 */
import { useTranslation } from 'react-i18next';

import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import {
  MULTI_BILL_SETTINGS_AGREEMENT_TYPES,
  RENT_SETTINGS_AGREEMENT_TYPES,
  SETTINGS_AGREEMENT_TYPES,
} from '@qvo/features/agreements/agreementTypeLists';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { GetAgreementsGroup } from '@qvo/providers/api/codegen/schemas/getAgreementsGroup';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { DocumentList } from './DocumentList';

/**
 * Looked up by product type, so a new type needs its own entry here. Each list holds the common
 * agreements first and then those of the product.
 */
const filters = {
  RENT: [...SETTINGS_AGREEMENT_TYPES, ...RENT_SETTINGS_AGREEMENT_TYPES],
  MULTI_BILL: [...SETTINGS_AGREEMENT_TYPES, ...MULTI_BILL_SETTINGS_AGREEMENT_TYPES],
};

/** The agreements that the customer has accepted. */
export function LegalAgreementsPage() {
  const { t } = useTranslation('legalAgreements');
  const { productType } = useProduct();
  const isNewPricing = useFeatureFlag(AmplitudeFeatureFlag.FrontendPricingQ32025);
  // Both must hold: a multi-bill customer gets no group even with the flag on.
  const hasGroup = isNewPricing && productType === ProductConnectionProductType.RENT;
  // While the product type is unknown, the filter is just the common list.
  const { acceptedAgreements, reads, isFetching } = useGetAgreementsContent({
    params: {
      filter: productType ? filters[productType] : SETTINGS_AGREEMENT_TYPES,
      group: hasGroup ? GetAgreementsGroup.SETTINGS_AGREEMENTS : undefined,
    },
    retryOnMount: true,
  });
  // A single unread entry replaces the whole list, so a partial one is not mistaken for everything
  // the customer accepted.
  const unread = getUnread(...reads);

  return (
    <BehindSpinner isLoading={isFetching}>
      <Page>
        <Page.Content gap={6}>
          <Typography type="page.title" align="center" testID="settings-legal-header">
            {t('header')}
          </Typography>
          {unread.length > 0 ? (
            <NotLoaded reads={unread} />
          ) : (
            <DocumentList documents={acceptedAgreements} testID="legal-agreement-list" />
          )}
        </Page.Content>
      </Page>
    </BehindSpinner>
  );
}
