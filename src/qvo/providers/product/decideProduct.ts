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

type Category = ProductConnectionCategoryType;

export interface AccountProducts {
  connections: readonly ProductConnection[];
  /** Bills that were removed can still have payments due. */
  owesForRemovedBills: boolean;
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

const { PENDING, CANCELED } = ProductConnectionStatus;
const { SPLIT_RENT, UTILITIES, DISCARDED } = ProductConnectionCategoryType;

export const isBill = ({ productType }: ProductConnection) =>
  productType === ProductConnectionProductType.MULTI_BILL;

/** All household bills are one product. */
const isOf = (category: Category | undefined) => (connection: ProductConnection) =>
  isMultiBillCategoryType(category) ? isBill(connection) : connection.categoryType === category;

/** Which product is home if there are several. A removed bill stays in use until it is paid. */
const ORDER = [
  'bill in use',
  'rent or loan in use',
  'rent or loan ended',
  'bill begun',
  'bill ended',
  'rent or loan begun',
] as const;

/** The connections of a customer, that of their home first. */
function listProducts({ connections, owesForRemovedBills }: AccountProducts) {
  const getStage = (connection: ProductConnection) => {
    if (connection.status === PENDING) return 'begun';
    const isEnded = connection.status === CANCELED && !(isBill(connection) && owesForRemovedBills);
    return isEnded ? 'ended' : 'in use';
  };
  return connections
    .filter(({ categoryType }) => categoryType !== DISCARDED)
    .map((connection) => {
      const stage = getStage(connection);
      const rank = ORDER.indexOf(`${isBill(connection) ? 'bill' : 'rent or loan'} ${stage}`);
      return { connection, stage, rank };
    })
    .sort((a, b) => a.rank - b.rank);
}

type Product = ReturnType<typeof listProducts>[number];

/** The server can have kinds of bills that are newer than the app. */
const getBillCategory = (products: Product[]): Category =>
  products.find(
    ({ connection }) => isBill(connection) && isKnownCategoryType(connection.categoryType),
  )?.connection.categoryType ?? UTILITIES;

/**
 * Where a start button leads: to the bills if they are home, and nowhere if the product has ended
 * and another is home.
 */
export function decideStarted(started: Category, account: AccountProducts): Category | undefined {
  const products = listProducts(account);
  const [home] = products;
  const own = products.filter(({ connection }) => isOf(started)(connection));
  if (home && isBill(home.connection) && home.stage === 'in use') return getBillCategory(products);
  if (own[0] && own[0] !== home && own.every(({ stage }) => stage === 'ended')) return undefined;
  return own[0] && isMultiBillCategoryType(started) ? getBillCategory(products) : started;
}

/** What a customer in the sign-up for `current` can go back to. Null for one who is at home in it. */
export function findOwnProduct(
  current: Category | undefined,
  account: AccountProducts,
): Category | null | undefined {
  const products = listProducts(account);
  const isCurrent = ({ connection }: Product) => isOf(current)(connection);
  const isAtHome = products.some(
    (each) =>
      isCurrent(each) &&
      (each.stage === 'in use' || (each.stage === 'ended' && each === products[0])),
  );
  if (isAtHome) return null;
  return products.find(
    (each) => !isCurrent(each) && isKnownCategoryType(each.connection.categoryType),
  )?.connection.categoryType;
}

/** Whether the account alone leads to the product, without it being started. */
export function isAccountsOwn(category: Category, account: AccountProducts): boolean {
  const home = listProducts(account).find(({ rank }) => ORDER[rank] !== 'rent or loan begun');
  return home ? isOf(category)(home.connection) : category === SPLIT_RENT;
}

/** Rejects when a lookup got no answer, since the connection may then be a loan or not. */
export async function decideCategoryType(
  account: AccountProducts,
  lookups: LoanLookups,
): Promise<Category> {
  const products = listProducts(account);
  for (const { connection, stage } of products) {
    if (isBill(connection)) return getBillCategory(products);
    if (stage !== 'begun' && (await isLoan(connection, lookups))) {
      return connection.categoryType ?? SPLIT_RENT;
    }
  }
  return SPLIT_RENT;
}

async function isLoan(
  connection: ProductConnection,
  { getOffer, getPaymentStatus }: LoanLookups,
): Promise<boolean> {
  const { categoryType, offerId, billerConnection } = connection;
  const billerAccountPublicId = billerConnection?.billerAccountPublicId;
  if (categoryType === SPLIT_RENT) return true;
  if (!isKnownCategoryType(categoryType) || !offerId || !billerAccountPublicId) return false;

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
