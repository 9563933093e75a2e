/*
 * Picks the base list of agreement types by the account's wallet tag, then appends the terms and
 * conditions when the account also has a different product that was accepted before. An account
 * without product connections gets the base list.
 */
import {
  OFFER_ACCEPTANCE_AGREEMENTS,
  OFFER_ACCEPTANCE_WALLET_ELIGIBLE_AGREEMENTS,
} from '@qvo/features/agreements/agreementTypeLists';
import type { AccountData } from '@qvo/providers/api/codegen/models';
import { AccountTagName } from '@qvo/providers/api/codegen/schemas/accountTagName';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { accountHasTag } from '@qvo/providers/api/hooks/useAccount';

/**
 * Typed as unknown so that `includes` takes any offer state, undefined too. A state outside this
 * list, such as DENIED, adds nothing.
 */
const ACCEPTED_BEFORE: readonly unknown[] = ['ACTIVE', 'CANCELED'];

/** The agreement types to request. The server picks the customer's version of each. */
export function getAgreementsToAccept(
  { tags, productConnections = [] }: AccountData = {},
  currentCategory: ProductConnectionCategoryType | undefined,
): AgreementType[] {
  const agreements = accountHasTag(tags, AccountTagName.WALLET_CX_ENABLED)
    ? OFFER_ACCEPTANCE_WALLET_ELIGIBLE_AGREEMENTS
    : OFFER_ACCEPTANCE_AGREEMENTS;
  // A customer from another product has only accepted that product's terms.
  const hasOtherProduct = productConnections.some(
    ({ categoryType, offerState }) =>
      categoryType !== currentCategory && ACCEPTED_BEFORE.includes(offerState),
  );
  // Copies before adding, because the base lists are shared constants. Without an addition the
  // constant itself is returned, so a caller must not modify the result.
  return hasOtherProduct ? [...agreements, AgreementType.TERMS_AND_CONDITIONS] : agreements;
}
