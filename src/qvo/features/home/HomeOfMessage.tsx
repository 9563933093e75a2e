import { useEffect, useEffectEvent } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useGetBill } from '@qvo/providers/api/codegen/bills/bills';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { isInUse, isSameProduct } from '@qvo/providers/product/decideProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useAccountProducts } from '@qvo/providers/product/useAccountProducts';
import { useStartProduct } from '@qvo/providers/product/useStartProduct';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { useHomeParam } from './state/useHomeParam';

const { NO_ISSUE } = BillStatusServiceIssueCode;
const { SPLIT_RENT, MOVE_IN, UTILITIES } = ProductConnectionCategoryType;

interface Bill {
  serviceIssueCode?: string;
}

const hasIssue = ({ serviceIssueCode = NO_ISSUE }: Bill) => serviceIssueCode !== NO_ISSUE;

/** What a message can mean: the products in use with a declined payment or an overdue balance. */
function useMeantProducts() {
  const { account, isLoading } = useAccountProducts();
  const { SPLIT_RENT: rent, MOVE_IN: loan } = useAccount().productConnections;
  // Only the rent's home can do these two.
  const isAboutRent = [
    useHomeParam('openLatestPaymentForRescheduling'),
    useHomeParam('openPifLaunchModal'),
  ].some(({ isSet }) => isSet);
  const inUse = [SPLIT_RENT, MOVE_IN, UTILITIES].filter((each) => isInUse(each, account));
  const isChoice = inUse.length > 1;

  const rentId = rent?.billerConnection?.billerAccountPublicId;
  const loanId = loan?.billerConnection?.billerAccountPublicId;
  const isRead = (id: string | undefined) => ({ query: { enabled: isChoice && Boolean(id) } });
  const rentBill = useGetBill({ billerAccountPublicId: rentId }, {}, isRead(rentId));
  const loanBill = useGetBill({ billerAccountPublicId: loanId }, {}, isRead(loanId));
  const bills = useMultiBillStatuses({ enabled: isChoice });

  const isOwed = (id: string | undefined) => account.owedAccounts.includes(id ?? '');
  const found = {
    [SPLIT_RENT]: hasIssue(rentBill.data ?? {}) || isOwed(rentId),
    [MOVE_IN]: hasIssue(loanBill.data ?? {}) || isOwed(loanId),
    [UTILITIES]: bills.billStatuses.some(hasIssue),
  };
  return {
    isLoading: isLoading || [rentBill, loanBill, bills].some((read) => read.isLoading),
    products: inUse.filter((each) =>
      isAboutRent ? each === SPLIT_RENT : found[each as keyof typeof found],
    ),
  };
}

/** A message about a payment only names home: this enters the right one. */
export function HomeOfMessage({ onEntered }: { onEntered: () => void }) {
  const current = useProduct().categoryType;
  const { products, isLoading } = useMeantProducts();
  const startProduct = useStartProduct();
  const isFocused = useIsFocused();

  const enter = useEffectEvent(() => {
    const [first] = products;
    if (first && !products.some((each) => isSameProduct(each, current))) startProduct(first);
    onEntered();
  });
  useEffect(() => {
    if (isFocused && !isLoading) enter();
  }, [isFocused, isLoading]);

  return <FullScreenLoadingSpinner />;
}
