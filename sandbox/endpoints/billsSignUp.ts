/*
 * Tells a customer which household billers exist and whether another bill may be added, and
 * connects a biller to the person. `connectHouseholdBiller` creates the connection with a pending
 * offer; `takeFirstEstimate` later gives its account an amount and, if a due date is known, the
 * due and repayment days. Whether a biller is connected is worked out from the person's household
 * accounts each time and not stored.
 */
import { addDays, dayOf, isPlainDate } from '../calendar';
import { offerOf } from '../billing';
import { ApiError } from '../errors';
import { householdAccounts } from '../householdBills';
import { householdBillers, type HouseholdBiller } from '../places';
import { answerLogin } from '../providerLogin';
import { completeStep, connect, isBillCategory, type BillerAccount, type Person } from '../state';
import type { Address } from '../types';
import type { CustomerCall, Handlers } from '../wire';
import { billerAccount } from './billers';

const RECOMMENDED_DAYS_BETWEEN_PAYMENTS = 15;

const isConnected = (person: Person, { billerId }: HouseholdBiller) =>
  householdAccounts(person).some((account) => account.billerId === billerId);

/** The `r` of a biller's sign-up link: "darvel", "lark-internet". */
export const hashOf = (biller: HouseholdBiller) =>
  biller.billerName.toLowerCase().replaceAll(' ', '-');

/** The direct link promises a new customer no fees. The links in mails and ads name a campaign. */
function isPromisedNoFee({ person, context }: CustomerCall): boolean {
  // The campaign is the second part of a comma-separated header: "mail,spring" gives "spring". A
  // missing header or one without a comma gives no campaign and counts as the direct link.
  const [, campaign] = (context.req.header('X-Orva-App-Referring-Source') ?? '').split(',');
  // A bill whose connection is still PENDING does not count, so the promise holds until one gets
  // further.
  const hasBill = person.connections.some(
    ({ productType, status }) => productType === 'MULTI_BILL' && status !== 'PENDING',
  );
  return !campaign && !hasBill;
}

export function connectHouseholdBiller(
  call: CustomerCall,
  biller: HouseholdBiller,
  address: Address,
) {
  const { person } = call;
  // A biller that cannot be matched is a normal reply, but a duplicate is an error. Both are
  // settled before anything on the person changes.
  if (biller.neverMatches) return { matchStatus: 'FAILED' } as const;
  if (isConnected(person, biller)) throw new ApiError('Y60004', 'This bill is already connected.');

  // The argument is evaluated before `connect` runs, so `isPromisedNoFee` looks at the connections
  // as they were without this one.
  const connection = connect(person, {
    category: biller.categoryType,
    name: biller.billerName,
    type: biller.isDirect ? 'DIRECT_INTEGRATION' : 'ORVA_VOZEZARE',
    address,
    billerId: biller.billerId,
    hasNoFee: isPromisedNoFee(call),
  });
  connection.offerState = 'PENDING';
  // An address the customer already has is kept.
  person.customer.address ??= address;
  completeStep(person, biller.categoryType, 'SELECT_PROPERTY');
  return { matchStatus: 'MATCHED' } as const;
}

/** The first estimate of a new bill stands in for the bill itself. */
export function takeFirstEstimate(
  person: Person,
  account: BillerAccount,
  { cents, dueDate }: { cents: number; dueDate: unknown },
): void {
  // Once the account has a start month, a later estimate must not overwrite its posted amount or
  // due day.
  if (account.startMonth !== undefined) return;
  Object.assign(account, { billPulled: true, postedCents: cents });
  completeStep(person, account.categoryType, 'ESTIMATE_RENT');
  // The amount and the completed step stay saved without a usable date; just the days below are
  // skipped.
  if (!isPlainDate(dueDate)) return;

  const dayOfMonth = (date: string) => Number(date.slice(8, 10));
  // A due date of 20 March gives `dueDay` 20. Fifteen days later is 4 April, so `repaymentDay`
  // becomes 4.
  Object.assign(account, { firstDueDate: dueDate.slice(0, 10), dueDay: dayOfMonth(dueDate) });
  const offer = offerOf(person, account);
  if (offer) offer.repaymentDay = dayOfMonth(addDays(dueDate, RECOMMENDED_DAYS_BETWEEN_PAYMENTS));
}

const notEmbedded = () => {
  throw new ApiError('G20000', 'The sandbox has no partner.', 404);
};

export const billsSignUpHandlers = {
  verifyBillerHash: ({ query }) => {
    const biller = householdBillers.find((entry) => hashOf(entry) === query('hash'));
    if (!biller) throw new ApiError('G20000', 'This link is not valid.', 404);
    return { billerId: biller.billerId, categoryType: biller.categoryType };
  },
  getBillerDisplayInfo: ({ param }) => {
    const biller = householdBillers.find((entry) => String(entry.billerId) === param('billerId'));
    if (!biller) throw new ApiError('G20000', 'There is no such biller.', 404);
    return { billerName: biller.billerName, categoryType: biller.categoryType };
  },
  // The set drops repeated groupings and keeps them in the order of the billers.
  getSupportedCategories: () => [
    ...new Set(householdBillers.map((biller) => biller.providerGrouping)),
  ],
  // Without a `providerGrouping` in the query, each biller is compared with its own grouping and
  // so passes.
  getSupportedBiller: ({ person, query }) => ({
    supportedBillers: householdBillers
      .filter(
        ({ providerGrouping }) =>
          providerGrouping === (query('providerGrouping') ?? providerGrouping),
      )
      .map((biller) => ({
        billerId: biller.billerId,
        aggregateId: biller.aggregateId,
        billerName: biller.billerName,
        providerGrouping: biller.providerGrouping,
        isCustomerConnected: isConnected(person, biller),
      })),
  }),
  getProductEligibility: ({ person, category, now }) => {
    const isRenting = person.connections.some(
      ({ productType, status }) =>
        productType === 'RENT' && !['PENDING', 'CANCELED'].includes(status ?? ''),
    );
    // Someone who rents cannot start with a first household bill, but the rule no longer applies
    // once a household account exists.
    if (isBillCategory(category) && isRenting && householdAccounts(person).length === 0) {
      return { eligible: false, ineligibleReason: 'ONLY_ONE_PRODUCT_ALLOWED' };
    }
    // Days are compared as text and strictly, so a repayment due today is not overdue. The first
    // match supplies the month that is reported.
    const overdue = person.payments.find(
      (row) =>
        row.category === 'REPAYMENT' &&
        row.status !== 'COMPLETE' &&
        row.dueDate < dayOf(now()) &&
        person.billerAccounts[row.billerAccountPublicId]?.categoryType === 'SPLIT_RENT',
    );
    return { eligible: !overdue, dqBpDate: overdue?.billPayMonth };
  },
  submitBillerAuth: (call) => answerLogin(billerAccount(call), call.body),

  associateEmbedToken: notEmbedded,
  getEmbedResidentPrefill: notEmbedded,
} satisfies Partial<Handlers>;
