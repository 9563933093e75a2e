/*
 * Gathers the stored embed client, the partner schedule, the default card and, for an offer, the
 * agreement documents into one record. While a source is loading, or when one ends without what is
 * needed, the result has no `data`; `isFetching` then tells the caller whether to wait or to show
 * an error.
 */
import { useEffect, useState } from 'react';

import {
  OFFER_ACCEPTANCE_AGREEMENTS,
  OFFER_ACCEPTANCE_WALLET_ELIGIBLE_AGREEMENTS,
} from '@qvo/features/agreements/agreementTypeLists';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { AccountTagName } from '@qvo/providers/api/codegen/schemas/accountTagName';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { PreviewAgreementsGroup } from '@qvo/providers/api/codegen/schemas/previewAgreementsGroup';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { accountHasTag } from '@qvo/providers/api/hooks/useAccount';
import { getEmbedClient } from '@qvo/providers/embed/useEmbedStore';
import { capitalizeFirstLetter } from '@qvo/utils/text';

import { usePartnerSchedule } from '../usePartnerSchedule';

/**
 * An undefined id means that the store has not answered yet. A missing client and a failed read
 * both end the waiting, without giving an id that the record could use.
 */
function useEmbedClientId() {
  const [clientId, setClientId] = useState<string>();
  useEffect(() => {
    getEmbedClient().then(
      (stored) => setClientId(stored ?? ''),
      () => setClientId(''),
    );
  }, []);
  return { isHydrating: clientId === undefined, clientId };
}

/** Everything that the confirmation shows, as one record that exists only when it is complete. */
export function usePartnerConfirmScheduleInformation() {
  const { isHydrating, clientId } = useEmbedClientId();
  const { status, account, schedule, reads, isFetching: isScheduleFetching } = usePartnerSchedule();
  const cards = useCards();
  const { defaultCard } = cards;

  const hasOffer = status === ProductConnectionStatus.PENDING;
  const offerAgreements = accountHasTag(account.accountData?.tags, AccountTagName.WALLET_CX_ENABLED)
    ? OFFER_ACCEPTANCE_WALLET_ELIGIBLE_AGREEMENTS
    : OFFER_ACCEPTANCE_AGREEMENTS;
  // Waits for the account, because its tags choose the list of agreements and an earlier read
  // could ask for the wrong list.
  const documents = useGetAgreementsContent({
    params: { filter: [...offerAgreements, AgreementType.TERMS_AND_CONDITIONS] },
    enabled: account.isFetched && hasOffer,
    isPreview: true,
    previewType: PreviewAgreementsGroup.ACCEPT_OFFER,
  });

  // Without an offer the document read is disabled, so only an offer waits for it to settle.
  const isFetching =
    isHydrating || isScheduleFetching || cards.isLoading || (hasOffer && !documents.isSettled);
  // Nobody can agree to documents that could not be listed.
  const lacksDocuments = hasOffer && !documents.hasData;
  if (isFetching || !clientId || !schedule || !defaultCard || lacksDocuments) return { isFetching };

  const { downPayment, repayment, membershipFee, billPaymentFeePercent } = schedule;
  // `totalToday` is the down payment alone; the repayment and the membership fee stay out of the
  // amount on the button. `terms` collects the reads behind the record for the offer lock, with
  // the document reads only when there is an offer.
  const data = {
    lookupProductConnectionStatus: status,
    embedClientId: clientId,
    offerId: account.offerId,
    billerAccountPublicId: account.billerAccountPublicId,
    hasFetchedAgreements: hasOffer,
    agreements: hasOffer ? documents.resolvedAgreements : [],
    downPayment: { ...downPayment, billPaymentFeePercent },
    repayment: { ...repayment, billPaymentFeePercent },
    membershipFee: {
      partialTitle: membershipFee.title,
      amountInCents: membershipFee.amountInCents,
    },
    totalToday: { amountInCents: downPayment.amountInCents },
    paymentMethod: {
      brand: defaultCard.brand,
      type: capitalizeFirstLetter(defaultCard.cardType ?? ''),
      masked: defaultCard.cardMask ?? '',
    },
    terms: [...reads, cards, ...(hasOffer ? documents.reads : [])],
  };
  return { isFetching, data };
}

/**
 * Derived from the hook, so a new field reaches the type by itself; `NonNullable` removes the
 * incomplete case.
 */
export type ConfirmScheduleInformation = NonNullable<
  ReturnType<typeof usePartnerConfirmScheduleInformation>['data']
>;
