import type {
  PaymentStatusFull,
  ProductConnection,
  RiskOffer,
} from '@qvo/providers/api/codegen/models';
import { BillerConnectionReason } from '@qvo/providers/api/codegen/schemas/billerConnectionReason';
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
  /** The biller accounts with a debt. What was canceled stays in use until it is paid. */
  owedAccounts: readonly string[];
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

export const isSameProduct = (a: Category | undefined, b: Category | undefined) =>
  a === b || [a, b].every(isMultiBillCategoryType);

/** Which product is home if there are several. Of the rent and a loan in use, it is the older one. */
const ORDER = [
  'bill in use',
  'rent or loan in use',
  'rent ended',
  'loan ended',
  'bill begun',
  'bill ended',
  'rent or loan begun',
] as const;

/** Whether something is canceled next to another product, so that only a debt keeps it in use. */
export const mayOweNextToAnother = ({ connections }: Pick<AccountProducts, 'connections'>) =>
  connections.some(({ categoryType, billerConnection }) => {
    const own = connections.filter(isOf(categoryType));
    return (
      billerConnection?.reason !== BillerConnectionReason.COMPLETE &&
      own.length < connections.length &&
      own.every(({ status }) => status === CANCELED)
    );
  });

/** The connections of a customer, that of their home first. */
function listProducts({ connections, owedAccounts }: AccountProducts) {
  const getStage = ({ status, billerConnection }: ProductConnection) => {
    if (status === PENDING) return 'begun';
    const isOwed = owedAccounts.includes(billerConnection?.billerAccountPublicId ?? '');
    return status === CANCELED && !isOwed ? 'ended' : 'in use';
  };
  const getKind = (connection: ProductConnection, stage: ReturnType<typeof getStage>) => {
    if (isBill(connection)) return 'bill';
    if (stage !== 'ended') return 'rent or loan';
    return connection.categoryType === SPLIT_RENT ? 'rent' : 'loan';
  };
  return connections
    .filter(({ categoryType }) => categoryType !== DISCARDED)
    .map((connection) => {
      const stage = getStage(connection);
      const rank = ORDER.findIndex((each) => each === `${getKind(connection, stage)} ${stage}`);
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

/** Whether the customer uses the product or still owes something for it. */
export const isInUse = (category: Category, account: AccountProducts) =>
  listProducts(account).some(
    ({ connection, stage }) => stage === 'in use' && isOf(category)(connection),
  );

/** Whether there is still something to cancel. A debt keeps also a canceled product in use. */
export const canBeCanceled = (category: Category, { connections }: AccountProducts) =>
  connections.some(
    (each) => isOf(category)(each) && each.status !== CANCELED && each.status !== PENDING,
  );

/** The denial of an application takes the place of the rent's home, and has no way out. */
const isDeniedRent = (category: Category, account: AccountProducts) =>
  category === SPLIT_RENT &&
  !isInUse(category, account) &&
  account.connections.some((each) => isOf(category)(each) && each.isOfferBlockingDenial);

/** A rent that has ended keeps its home, which offers to reapply. */
export const hasHome = (category: Category, account: AccountProducts) =>
  isInUse(category, account) ||
  (category === SPLIT_RENT &&
    !isDeniedRent(category, account) &&
    account.connections.some((each) => isOf(category)(each) && each.status === CANCELED));

/**
 * Where a start button leads: nowhere if the bills are home, or if the product has ended and another
 * is home.
 */
export function decideStarted(started: Category, account: AccountProducts): Category | undefined {
  const products = listProducts(account);
  const [home] = products;
  const own = products.filter(({ connection }) => isOf(started)(connection));
  if (hasHome(started, account)) {
    return isMultiBillCategoryType(started) ? getBillCategory(products) : started;
  }
  if (home?.stage === 'in use' && (isBill(home.connection) || isDeniedRent(started, account))) {
    return undefined;
  }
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
