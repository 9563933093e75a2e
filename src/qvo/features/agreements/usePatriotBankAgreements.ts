/*
 * Gathers the documents of the card-issuing bank and decides whether they apply. The bill status,
 * taken from the rent or from one of several bills depending on the product, tells whether the
 * customer pays by virtual card, and that or the bypass switches on the agreement fetch. The
 * fetched terms lead the list and two fixed links follow. The reads behind the decision are
 * returned as well, and serve as the default terms of the accept call.
 */
import { useTranslation } from 'react-i18next';

import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import type { Read } from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

import type { AgreementContent } from './agreementContent';
import { useAcceptDocuments } from './useAcceptDocuments';
import { useGetAgreementsContent } from './useGetAgreementsContent';

const PATRIOT_TERMS = [AgreementType.PATRIOT_TERMS_AND_CONDITIONS];
const { VIRTUAL_CARD } = BillStatusOrvaVozezarePayType;

export type BankDocument = Pick<AgreementContent, 'name' | 'testID' | 'onPress'>;

interface Options {
  /** Loads the agreement even if the customer does not pay by virtual card. */
  backfillBypass?: boolean;
  /** The bill that a multi-bill payment is for. */
  billerAccountPublicId?: string;
}

function useVirtualCardBill(billerAccountPublicId: string | undefined) {
  const isMultiBill = useProduct().productType === ProductConnectionProductType.MULTI_BILL;
  const { isOrvaVozezare } = useAccount();
  const rent = useBillStatus(!isMultiBill);
  const bills = useMultiBillStatuses({ enabled: isMultiBill });
  if (!isMultiBill) {
    const paysByVirtualCard = rent.isOrvaVozezare && rent.payType === VIRTUAL_CARD;
    // Without isOrvaVozezare on the account the list is empty, so whoever checks the reads does
    // not depend on the rent status.
    return { paysByVirtualCard, reads: isOrvaVozezare ? [rent] : [] };
  }
  // An id that matches no bill leaves this undefined, and the comparison below then gives false.
  const bill = bills.billStatuses.find(
    (status) => status.billerAccountPublicId === billerAccountPublicId,
  );
  return { paysByVirtualCard: bill?.orvaVozezarePayType === VIRTUAL_CARD, reads: [bills] };
}

/** The terms of the bank that issues the virtual cards, which every cardholder has to accept. */
export function usePatriotBankAgreements({
  backfillBypass = false,
  billerAccountPublicId,
}: Options = {}) {
  const { t } = useTranslation('agreements');
  const { paysByVirtualCard, ...bill } = useVirtualCardBill(billerAccountPublicId);
  const { agreements, ...content } = useGetAgreementsContent({
    params: { filter: PATRIOT_TERMS },
    enabled: backfillBypass || paysByVirtualCard,
  });
  const { accept } = useAcceptDocuments();
  // With the bypass the agreement loads whatever the bill says, so the bill reads are left out.
  const reads = backfillBypass ? content.reads : [...bill.reads, ...content.reads];

  const cardholderAgreements = agreements.filter(
    ({ type }) => type === AgreementType.PATRIOT_TERMS_AND_CONDITIONS,
  );
  const patriotAgreements: BankDocument[] = [
    ...cardholderAgreements,
    {
      testID: 'patriot-fee-schedule',
      name: t('patriotFeeSchedule'),
      onPress: () => openUrl(OrvaLink.SHORT_LONG_FORM_AGREEMENT),
    },
    {
      testID: 'patriot-privacy-policy',
      name: t('patriotPrivacyPolicy'),
      onPress: () => openUrl(OrvaLink.PRIVACY_POLICY),
    },
  ];

  // The bypass alone loads the terms but does not set patriotAgreementsEnabled. The check counts
  // cardholderAgreements because patriotAgreements holds the two links even when no terms were
  // found.
  return {
    patriotAgreementsEnabled: paysByVirtualCard && cardholderAgreements.length > 0,
    patriotAgreements,
    cardholderAgreement: cardholderAgreements.at(0),
    /** Without `terms` if the payment lock has checked them. */
    acceptPatriotBankAgreements: (terms: Read[] = reads) =>
      accept([cardholderAgreements.at(0)], { terms }),
    reads,
  };
}
