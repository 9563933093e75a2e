/*
 * Chooses the agreements that go with the order and loads their content. The loan or pay-in-full
 * list comes first, and the general terms are added for a user with another active or canceled
 * product. The full list of types is returned next to the pending agreements, because completion
 * of the payment needs the former and gets it from here.
 */
import {
  MOVE_IN_AGREEMENTS_LOAN,
  MOVE_IN_AGREEMENTS_PIF,
} from '@qvo/features/agreements/agreementTypeLists';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import type { AccountData } from '@qvo/providers/api/codegen/models';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';

import type { MoveInOrder } from './useMoveInOrder';

const { MOVE_IN_TERMS_AND_CONDITIONS, TERMS_AND_CONDITIONS } = AgreementType;

/**
 * An account that has not loaded counts as having no other product. While `current` is undefined,
 * every active or canceled connection counts as another one, since no category equals undefined.
 */
const hasOtherProduct = (
  account: AccountData | undefined,
  current: ProductConnectionCategoryType | undefined,
) =>
  account?.productConnections?.some(
    ({ categoryType, offerState }) =>
      categoryType !== current &&
      (offerState === ProductConnectionOfferState.ACTIVE ||
        offerState === ProductConnectionOfferState.CANCELED),
  ) ?? false;

type Order = Pick<MoveInOrder, 'accountData' | 'categoryType' | 'isLoan' | 'isMoveIn'>;

export function useMoveInAgreements({ accountData, categoryType, isLoan, isMoveIn }: Order) {
  // Only appended below when `hasOtherProduct` holds, so for other users this choice has no
  // effect.
  const terms = isMoveIn ? MOVE_IN_TERMS_AND_CONDITIONS : TERMS_AND_CONDITIONS;
  const types: AgreementType[] = [
    ...(isLoan ? MOVE_IN_AGREEMENTS_LOAN : MOVE_IN_AGREEMENTS_PIF),
    // A user who signed up for another product has only accepted that product's terms.
    ...(hasOtherProduct(accountData, categoryType) ? [terms] : []),
  ];
  const { pendingAgreements, isSettled, reads } = useGetAgreementsContent({
    params: { filter: types },
    isPreview: true,
  });
  return {
    types,
    agreements: pendingAgreements,
    isSettled,
    reads,
  };
}
