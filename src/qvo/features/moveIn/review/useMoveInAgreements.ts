import { useTranslation } from 'react-i18next';

import { usePreviewAgreements } from '@qvo/providers/api/codegen/account/account';
import type { AccountData } from '@qvo/providers/api/codegen/models';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';
import { openUrl } from '@qvo/utils/links/openUrl';

import type { MoveInOrder } from './useMoveInOrder';

const {
  CREDIT_SCORE_DISCLOSURE,
  MOVE_IN_INITIAL_PAYMENT_AUTHORIZATION,
  MOVE_IN_TERMS_AND_CONDITIONS,
  MOVE_IN_TRUTH_IN_LENDING_DISCLOSURE,
  TERMS_AND_CONDITIONS,
} = AgreementType;

const MOVE_IN_AGREEMENTS_LOAN = [
  MOVE_IN_TRUTH_IN_LENDING_DISCLOSURE,
  MOVE_IN_INITIAL_PAYMENT_AUTHORIZATION,
  CREDIT_SCORE_DISCLOSURE,
];
const MOVE_IN_AGREEMENTS_PIF = [MOVE_IN_INITIAL_PAYMENT_AUTHORIZATION];

const nameKeys = {
  [MOVE_IN_TRUTH_IN_LENDING_DISCLOSURE]: 'moveInTruthInLendingDisclosure',
  [MOVE_IN_INITIAL_PAYMENT_AUTHORIZATION]: 'paymentAuthorization',
  [CREDIT_SCORE_DISCLOSURE]: 'creditScoreDisclosure',
  [MOVE_IN_TERMS_AND_CONDITIONS]: 'moveInTermsAndConditions',
  [TERMS_AND_CONDITIONS]: 'termsAndConditions',
} as const;

const hasName = (type: AgreementType): type is keyof typeof nameKeys => type in nameKeys;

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

export interface MoveInAgreement {
  type: AgreementType;
  name: string;
  open: () => void;
}

type Order = Pick<MoveInOrder, 'accountData' | 'categoryType' | 'isLoan' | 'isMoveIn'>;

/** What is agreed to with the payment. */
export function useMoveInAgreements({ accountData, categoryType, isLoan, isMoveIn }: Order) {
  const { t } = useTranslation('agreements');
  const terms = isMoveIn ? MOVE_IN_TERMS_AND_CONDITIONS : TERMS_AND_CONDITIONS;
  const types: AgreementType[] = [
    ...(isLoan ? MOVE_IN_AGREEMENTS_LOAN : MOVE_IN_AGREEMENTS_PIF),
    // Whoever came with another product has agreed to that product's terms only.
    ...(hasOtherProduct(accountData, categoryType) ? [terms] : []),
  ];
  const { data, isSuccess, isError, isFetching, refetch } = usePreviewAgreements(
    { categoryType, filter: types },
    { query: { enabled: Boolean(categoryType) } },
  );

  const agreements = (data?.agreements ?? []).map(({ type, url }): MoveInAgreement => ({
    type,
    name: hasName(type) ? t(nameKeys[type]) : type,
    open: () => url && openUrl(url),
  }));
  return {
    types,
    agreements,
    isError,
    /** Whether an answer has come, or none will. */
    isSettled: !isFetching && (isSuccess || isError),
    /** Asks once more for what could not be shown, and tells whether it can be now. */
    reload: async () => !(await refetch()).isError,
  };
}
