/*
 * Picks the agreements that belong to the current product, fetches their content, and offers the
 * page both the pending ones to show and a function to call at the press. That function returns
 * what the page has named, plus the referral terms if they were accepted earlier. Showing and
 * accepting share one content result, so they work from the same list.
 */
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import {
  CREATE_ACCOUNT_AGREEMENTS,
  CREATE_ACCOUNT_AGREEMENTS_BILLS,
  CREATE_ACCOUNT_AGREEMENTS_MOVE_IN,
} from '@qvo/features/agreements/agreementTypeLists';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { GetAgreementsGroup } from '@qvo/providers/api/codegen/schemas/getAgreementsGroup';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useProduct, type Product } from '@qvo/providers/product/ProductProvider';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

import { useAgreementsToAccept } from './useAgreementsToAccept';

const { REFERRALS_TERMS_AND_CONDITIONS } = AgreementType;

/**
 * The category is tested first, so a move-in product gets the move-in list even if its product
 * type is MULTI_BILL.
 */
function chooseList({ categoryType, productType }: Product): AgreementType[] {
  if (categoryType === ProductConnectionCategoryType.MOVE_IN) {
    return CREATE_ACCOUNT_AGREEMENTS_MOVE_IN;
  }
  return productType === ProductConnectionProductType.MULTI_BILL
    ? CREATE_ACCOUNT_AGREEMENTS_BILLS
    : CREATE_ACCOUNT_AGREEMENTS;
}

/** The sign-up agreements for the current product. */
export function useCreateAccountAgreements() {
  const list = chooseList(useProduct());
  const isPreview = useFeatureFlag(AmplitudeFeatureFlag.FrontendPricingQ32025);
  // The choice is stored as text, so it has to be compared with 'true'; the text 'false' would be
  // truthy.
  const [isReferralAccepted] = usePersistentState({
    key: PersistKey.IS_REFERRAL_ACCEPTED,
    defaultValue: 'false',
  });
  const content = useGetAgreementsContent({
    params: { filter: list },
    isPreview,
    previewType: GetAgreementsGroup.CREATE_ACCOUNT,
  });

  const readNamed = useAgreementsToAccept(content);
  const readToAccept = async () => {
    const named = await readNamed();
    // The welcome page has shown these terms.
    const referral = isReferralAccepted === 'true' ? [REFERRALS_TERMS_AND_CONDITIONS] : [];
    // Undefined is passed on and ends the press. An empty list is truthy and goes on, so with
    // accepted referral terms it becomes a list of just those.
    return named && [...named, ...referral];
  };
  return { pending: content.pendingAgreements, isFetching: content.isFetching, readToAccept };
}
