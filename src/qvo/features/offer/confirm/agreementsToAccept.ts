import {
  OFFER_ACCEPTANCE_AGREEMENTS,
  OFFER_ACCEPTANCE_WALLET_ELIGIBLE_AGREEMENTS,
} from '@qvo/features/agreements/agreementTypeLists';
import type { AccountData } from '@qvo/providers/api/codegen/models';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { accountHasTag } from '@qvo/providers/api/hooks/useAccount';

const WALLET_TAG = 'WALLET_CX_ENABLED';
const ACCEPTED_BEFORE: readonly unknown[] = ['ACTIVE', 'CANCELED'];

/** The kinds of agreements to ask for; the server knows which form of them the customer gets. */
export function getAgreementsToAccept(
  { tags, productConnections = [] }: AccountData = {},
  currentCategory: ProductConnectionCategoryType | undefined,
): AgreementType[] {
  const agreements = accountHasTag(tags, WALLET_TAG)
    ? OFFER_ACCEPTANCE_WALLET_ELIGIBLE_AGREEMENTS
    : OFFER_ACCEPTANCE_AGREEMENTS;
  // Whoever came with another product has agreed to that product's terms only.
  const hasOtherProduct = productConnections.some(
    ({ categoryType, offerState }) =>
      categoryType !== currentCategory && ACCEPTED_BEFORE.includes(offerState),
  );
  return hasOtherProduct ? [...agreements, AgreementType.TERMS_AND_CONDITIONS] : agreements;
}
