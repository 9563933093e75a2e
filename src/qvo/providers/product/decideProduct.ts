import type {
  PaymentStatusFull,
  ProductConnection,
  RiskOffer,
} from '@qvo/providers/api/codegen/models';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { isAnswer } from '@qvo/providers/api/failedReads';
import { getLogger } from '@qvo/utils/logger';
import { isLoanProduct } from '@qvo/utils/payments';
import { isKnownCategoryType, isMultiBillCategoryType } from '@qvo/utils/payments/bills';

const logger = getLogger('ProductHandler');

export interface AccountProducts {
  connections: readonly ProductConnection[];
  /** Whether some connection splits household bills, and the category of the first that does. */
  hasMultiBillConnection: boolean;
  multiBillCategoryType?: ProductConnectionCategoryType;
}

export interface LoanLookups {
  getOffer: (pathParams: { offerId: string }) => Promise<RiskOffer>;
  getPaymentStatus: (
    pathParams: { billerAccountPublicId: string },
    params: {
      product?: ProductConnectionCategoryType | ProductConnectionProductType;
      generalizedSchedule: boolean;
    },
  ) => Promise<PaymentStatusFull[]>;
}

const isPossibleLoanProduct = ({ categoryType, offerId, billerConnection }: ProductConnection) =>
  categoryType === ProductConnectionCategoryType.SPLIT_RENT ||
  (isKnownCategoryType(categoryType) &&
    Boolean(offerId && billerConnection?.billerAccountPublicId));

/** The connections that may be the user's loan: the active ones first, then the former ones. */
function getPossibleLoans(connections: readonly ProductConnection[]): ProductConnection[] {
  const possible = connections.filter(isPossibleLoanProduct);
  const { ACTIVE, PENDING } = ProductConnectionStatus;
  return [
    ...possible.filter(({ status }) => status === ACTIVE),
    ...possible.filter(({ status }) => status !== ACTIVE && status !== PENDING),
  ];
}

const isBill = ({ productType }: ProductConnection) =>
  productType === ProductConnectionProductType.MULTI_BILL;

/** Removed bills are no reason to take an active customer's home away. */
export function hasMovedOnFromBills(connections: readonly ProductConnection[]): boolean {
  const { ACTIVE, CANCELED } = ProductConnectionStatus;
  const bills = connections.filter(isBill);
  return (
    bills.length > 0 &&
    bills.every(({ status }) => status === CANCELED) &&
    connections.some(({ status }) => status === ACTIVE)
  );
}

/** The bill that the account already splits wins over a product that was started. */
export function correctStarted(
  started: ProductConnectionCategoryType,
  { connections, hasMultiBillConnection, multiBillCategoryType }: AccountProducts,
): ProductConnectionCategoryType {
  const { PENDING, CANCELED } = ProductConnectionStatus;
  const isSplittingBills = connections.some(
    (each) => isBill(each) && each.status !== PENDING && each.status !== CANCELED,
  );
  if (!isSplittingBills && !isMultiBillCategoryType(started)) return started;
  return hasMultiBillConnection &&
    multiBillCategoryType &&
    isMultiBillCategoryType(multiBillCategoryType)
    ? multiBillCategoryType
    : started;
}

/** Rejects when a lookup got no answer, since the connection may then be a loan or not. */
export async function decideCategoryType(
  account: AccountProducts,
  lookups: LoanLookups,
): Promise<ProductConnectionCategoryType> {
  if (account.hasMultiBillConnection && !hasMovedOnFromBills(account.connections)) {
    return account.multiBillCategoryType ?? ProductConnectionCategoryType.UTILITIES;
  }
  for (const connection of getPossibleLoans(account.connections)) {
    if (await isLoan(connection, lookups)) {
      return connection.categoryType ?? ProductConnectionCategoryType.SPLIT_RENT;
    }
  }
  return ProductConnectionCategoryType.SPLIT_RENT;
}

async function isLoan(
  connection: ProductConnection,
  { getOffer, getPaymentStatus }: LoanLookups,
): Promise<boolean> {
  const { categoryType, offerId = '', billerConnection } = connection;
  if (categoryType === ProductConnectionCategoryType.SPLIT_RENT) return true;

  const billerAccountPublicId = billerConnection?.billerAccountPublicId ?? '';
  try {
    const offer = await getOffer({ offerId });
    const payments = await getPaymentStatus(
      { billerAccountPublicId },
      {
        product: isMultiBillCategoryType(categoryType)
          ? ProductConnectionProductType.MULTI_BILL
          : categoryType,
        generalizedSchedule: true,
      },
    );
    return isLoanProduct(connection, offer, payments);
  } catch (error) {
    logger.error(
      `Unable to determine if product is a loan product using offerId ${offerId} and billerAccountPublicId ${billerAccountPublicId}`,
      undefined,
      error,
    );
    if (!isAnswer(error)) throw error;
    return false;
  }
}
