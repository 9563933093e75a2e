/*
 * Shows a single transaction and keeps following it when a reschedule replaces its id. A local
 * hook turns the route and the current product into a payment query, finds the row and hands back
 * a callback that switches to a new id. The screen then picks between two layouts: a list of paid
 * parts for a move-in payment settled in pieces, or the ordinary breakdown, which receives that
 * callback. The footer button comes from a separate helper that weighs the payment, its siblings
 * and the account's state, and it is absent when the helper returns nothing.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { TransactionListItem } from '@qvo/features/activity/TransactionListItem';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { useOutstandingBalance } from '@qvo/features/fees/useOutstandingBalance';
import { useServiceIssuePaymentLabel } from '@qvo/features/home/useServiceIssuePaymentLabel';
import { router } from '@qvo/navigation/router';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useRefetchQueries } from '@qvo/providers/api/hooks/useRefetchQueries';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getPaymentKey } from '@qvo/utils/payments/getPaymentKey';
import { useLastFound } from '@qvo/utils/useLastFound';

import { CustomPaymentTransactionBreakdown } from './details/CustomPaymentTransactionBreakdown';
import { CustomPaymentTransactionList } from './details/CustomPaymentTransactionList';
import { getPaidParts } from './details/getPaidParts';
import { PaymentBreakdown } from './details/PaymentBreakdown';
import { getFooterAction } from './details/transactionActions';
import { TransactionDetailsPaymentMethods } from './details/TransactionDetailsPaymentMethods';
import { TransactionNotLoaded } from './details/TransactionNotLoaded';

const { stacks } = getTheme().spacing;

/**
 * Three lookups are tried in turn: the row with the known id, the row sharing a payment key with
 * the last one found, and finally the last row shown.
 */
function useTransaction() {
  const { id, billerAccountPublicId, overrideBpMonth } = useTextParams();
  const { categoryType } = useProduct();
  const isMoveIn = categoryType === ProductConnectionCategoryType.MOVE_IN;
  // A month override or a move-in product rules out the activity query. A product that is not
  // known yet does not, so without an override the activity query can start at once.
  const isActivity = !overrideBpMonth && !isMoveIn;
  // The two queries take different options. The one for a month or a move-in needs the product, so
  // it waits until the category is known: with an override and no category, enabled is false and
  // nothing is fetched.
  const read = usePaymentStatus(
    { billerAccountPublicId },
    isActivity ? { isActivity } : { overrideBpMonth, product: categoryType },
    { enabled: isActivity || Boolean(categoryType) },
  );
  // The empty default lets the searches below run before any data has arrived.
  const { payments = [], refetch } = read;

  // A reschedule gives the row a new id. Until the new row is found, the old one stays on the screen.
  const [movedPublicId, setMovedPublicId] = useState<string>();
  // Once a moved id is set, the route's id is no longer consulted, since it names the row from
  // before the reschedule. The two ids live in different fields: the route matches on id, the
  // reschedule on userPaymentPublicId.
  const current = payments.find((row) =>
    movedPublicId ? row.userPaymentPublicId === movedPublicId : row.id === id,
  );
  // Remembers the last direct match so its payment key is still available after its id has
  // vanished from the list.
  const previous = useLastFound(current);
  // When the response to a reschedule is lost, the new id is never learned.
  const moved = previous && payments.find((row) => getPaymentKey(row) === getPaymentKey(previous));
  // Suppose the route names row A and a reschedule turns it into row B with the same payment key,
  // but no new id was reported. The direct search fails, the remembered A supplies the key, and B
  // is found and shown.
  const payment = useLastFound(current ?? moved);
  const updatePaymentId = async (paymentDetailId: string) => {
    // Set before the refetch, so the fresh list is already searched by the new id when it arrives.
    setMovedPublicId(paymentDetailId);
    // Awaited so that the caller's promise settles only after the list has been read again.
    await refetch();
  };

  return { read, payment, payments, isMoveIn, updatePaymentId };
}

/** One payment, deposit or fee in detail, with what can still be done about it. */
export function TransactionDetails() {
  const { t } = useTranslation('transactionDetails');
  const { billerAccountPublicId, withRescheduleOpen } = useTextParams();
  const { read, payment, payments, isMoveIn, updatePaymentId } = useTransaction();
  const { shouldHandleMmfEnforcement } = useMmfEnforcement();
  const { productConnection } = useProductConnection();
  const { outstandingBalance } = useOutstandingBalance();
  const { getServiceIssuePaymentLabel } = useServiceIssuePaymentLabel();
  // This refetch serves pull to refresh and is separate from the one inside the local hook, which
  // reads only the payment list again after a reschedule.
  const { isRefetching, refetch } = useRefetchQueries();
  if (!payment) return <TransactionNotLoaded read={read} />;

  // A partly paid move-in counts even with a single part, and a settled one counts only with two
  // or more. A move-in paid in one go therefore gets the ordinary breakdown, as does every payment
  // of another product.
  const isPaidInParts =
    isMoveIn &&
    (payment.status === PaymentStatusFullStatus.PARTIAL_PAID || getPaidParts(payment).length > 1);
  // The connection's status is withheld for a move-in, so the helper decides that case without a
  // rent status.
  const action = getFooterAction({
    payment,
    payments,
    isMoveIn,
    rentStatus: isMoveIn ? undefined : productConnection?.status,
    outstandingBalance: outstandingBalance?.totalAmount,
    shouldHandleMmfEnforcement,
  });

  // Route params are text, so the reschedule flag is compared with the string 'true'; any other
  // value, or none, leaves the picker closed.
  return (
    <Page
      backgroundColor="lighter"
      refreshing={isRefetching}
      onRefresh={() => void refetch()}
      testID="transaction-details"
    >
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <TransactionListItem
            {...payment}
            compact={false}
            ordinalLabelColor="tokens.text.default"
            serviceIssueText={getServiceIssuePaymentLabel(payment)}
          />
          {isPaidInParts ? (
            <>
              <CustomPaymentTransactionBreakdown
                payment={payment}
                testID="transaction-details-transaction-breakdown"
              />
              <CustomPaymentTransactionList
                payment={payment}
                testID="transaction-details-custom-payment-transaction-list"
              />
            </>
          ) : (
            <PaymentBreakdown
              payment={payment}
              billerAccountPublicId={billerAccountPublicId}
              withRescheduleOpen={withRescheduleOpen === 'true'}
              updatePaymentId={updatePaymentId}
            />
          )}
          <TransactionDetailsPaymentMethods
            paymentMethod={payment.paymentMethod}
            category={payment.category}
            depositSource={payment.displayItems?.sourceName}
          />
        </Stack>
      </Page.Content>
      {action && (
        <Page.Footer>
          <Button
            label={t(action.labelKey)}
            onPress={() => router.navigate(action.href)}
            testID="transaction-details-cta"
          />
        </Page.Footer>
      )}
    </Page>
  );
}
