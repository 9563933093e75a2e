/*
 * Works out which product a payment message is about, switches to it if needed and reports back
 * through `onEntered`. Products in use are narrowed down by bill issues, declined payments and
 * owed balances. The component waits while one of the unanswered reads is loading, or while any is
 * unanswered and no product has been found, and acts once the screen is focused.
 */
import { useEffect, useEffectEvent } from 'react';

import { useGetBill } from '@qvo/providers/api/codegen/bills/bills';
import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import {
  useGetOutstandingBalance,
  usePaymentStatus,
} from '@qvo/providers/api/codegen/payments/payments';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnanswered } from '@qvo/providers/api/reads';
import { isInUse, isSameProduct } from '@qvo/providers/product/decideProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useAccountProducts } from '@qvo/providers/product/useAccountProducts';
import { useStartProduct } from '@qvo/providers/product/useStartProduct';
import { getOwedCents } from '@qvo/utils/payments/getOwedCents';
import { isDeclined } from '@qvo/utils/payments/isDeclined';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { useHomeParam } from './state/useHomeParam';

const { NO_ISSUE } = BillStatusServiceIssueCode;
const { SPLIT_RENT, MOVE_IN, UTILITIES } = ProductConnectionCategoryType;

interface Bill {
  serviceIssueCode?: string;
}

/**
 * A missing code counts as no issue, so a bill that has not loaded reports none.
 */
const hasIssue = ({ serviceIssueCode = NO_ISSUE }: Bill) => serviceIssueCode !== NO_ISSUE;

/** Whether the rent or the loan has an issue. A payment that is declined today is in no balance yet. */
function useHasIssue(connection: ProductConnection | undefined, isEnabled: boolean) {
  const billerAccountPublicId = connection?.billerConnection?.billerAccountPublicId;
  // Without a biller account id there is nothing to ask about, so both queries stay disabled.
  const options = { query: { enabled: isEnabled && Boolean(billerAccountPublicId) } };
  const bill = useGetBill({ billerAccountPublicId }, {}, options);
  const payments = usePaymentStatus(
    { billerAccountPublicId },
    { product: connection?.categoryType, isActivity: true },
    options,
  );
  return {
    hasIssue: hasIssue(bill.data ?? {}) || Boolean(payments.data?.some(isDeclined)),
    reads: [bill, payments],
  };
}

/** What a message can mean: the products in use with a declined payment or an overdue balance. */
function useMeantProducts() {
  const { account, reads } = useAccountProducts();
  const { SPLIT_RENT: rent, MOVE_IN: loan } = useAccount().productConnections;
  // Only the rent's home can do these two.
  const isAboutRent = [
    useHomeParam('openLatestPaymentForRescheduling'),
    useHomeParam('openPifLaunchModal'),
  ].some(({ isSet }) => isSet);
  // The order here is the order of preference, because `enter` starts the first product left after
  // filtering: rent, then the loan, then utilities.
  const inUse = [SPLIT_RENT, MOVE_IN, UTILITIES].filter((each) => isInUse(each, account));
  // With a single product in use there is nothing to choose between, so the reads below are not
  // enabled.
  const isChoice = inUse.length > 1;

  const rentIssue = useHasIssue(rent, isChoice);
  const loanIssue = useHasIssue(loan, isChoice);
  const bills = useMultiBillStatuses({ enabled: isChoice });
  const balance = useGetOutstandingBalance({}, { query: { enabled: isChoice } });

  const owed = getOwedCents(balance.data, account.connections);
  // A category can have several connections; one owed account among them is enough.
  const isOwed = (category: ProductConnectionCategoryType) =>
    account.connections.some(
      ({ categoryType, billerConnection }) =>
        isSameProduct(categoryType, category) &&
        owed.has(billerConnection?.billerAccountPublicId ?? ''),
    );
  const found = {
    [SPLIT_RENT]: rentIssue.hasIssue,
    [MOVE_IN]: loanIssue.hasIssue,
    [UTILITIES]: bills.billStatuses.some(hasIssue),
  };
  // The unanswered reads go along with the products, because the component both waits on them and
  // hands them to PageNotLoaded.
  return {
    unread: getUnanswered(...reads, ...rentIssue.reads, ...loanIssue.reads, bills, balance),
    products: inUse.filter((each) =>
      isAboutRent ? each === SPLIT_RENT : found[each as keyof typeof found] || isOwed(each),
    ),
  };
}

/** A message about a payment only names home: this enters the right one. */
export function HomeOfMessage({ onEntered }: { onEntered: () => void }) {
  const current = useProduct().categoryType;
  const { products, unread } = useMeantProducts();
  const startProduct = useStartProduct();
  const isFocused = useIsFocused();

  // What has failed may be the one that tells, unless another already does.
  const isWaiting = unread.some(({ isLoading }) => isLoading || products.length === 0);

  // As an effect event this sees the latest products without making them dependencies, so a later
  // change in them does not enter again.
  const enter = useEffectEvent(() => {
    const [first] = products;
    // If rent and utilities are found and utilities is current, nothing is switched. If the
    // current product matches neither, rent is started. With nothing found the current product
    // stays, and `onEntered` is called all the same.
    if (first && !products.some((each) => isSameProduct(each, current))) startProduct(first);
    onEntered();
  });
  useEffect(() => {
    // Waiting for focus keeps a screen in the background from switching the product; gaining focus
    // runs the effect again.
    if (isFocused && !isWaiting) enter();
  }, [isFocused, isWaiting]);

  return <PageNotLoaded reads={unread} />;
}
