/*
 * Shows the payments of a multi-bill account as a list by month. The account supplies both the id
 * to query by and the biller names; the payments are sorted, turned into display items by the
 * templates, and handed to the shared page. A payment that matches no template doesn't appear.
 */
import { useMemo } from 'react';

import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getUnread } from '@qvo/providers/api/reads';

import { ActivityListItem } from '../ActivityListItem';
import { unifiedActivityTemplates } from '../activityTemplates';
import { useActivityItemsTemplate } from '../useActivityItemsTemplate';
import { newestFirst } from './activityMonths';
import { ActivityPage } from './ActivityPage';

export function MultiBillActivity() {
  const account = useMultiBillAccount();
  const { billerAccountPublicId, getBillerName } = account;
  const activity = usePaymentStatus(
    { billerAccountPublicId },
    { isActivity: true, product: ProductConnectionProductType.MULTI_BILL },
  );

  const { payments } = activity;
  // newestFirst returns a new array on each call, so its result is memoized; otherwise the hook
  // would rebuild its items on every render.
  const { activityItems } = useActivityItemsTemplate({
    payments: useMemo(() => newestFirst(payments), [payments]),
    templates: unifiedActivityTemplates,
    getBillerName,
  });

  // Both reads count as unread candidates, since the rows need the account for their names as well
  // as the payments. The payment itself is taken out of the item and serves only the test id.
  return (
    <ActivityPage
      rows={activityItems}
      isLoading={activity.isLoading}
      unread={getUnread(activity, account)}
      titleType="page.title"
      monthType="body"
      renderRow={({ payment, ...item }) => (
        <ActivityListItem {...item} testID={`activity-item-${payment.id}`} />
      )}
    />
  );
}
