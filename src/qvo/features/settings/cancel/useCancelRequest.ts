/*
 * Cancels a customer's membership on the server, then brings the app's payment and account data up
 * to date. The caller gets a `cancel` function and a pending flag, and supplies callbacks for the
 * parts its own screen owns. One run picks the bills to name, sends the request and, if that
 * threw, reads the account back to learn whether the cancellation took effect anyway. It ends
 * either in an error notice or in the refresh followed by the success modal.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { SprigEvent, useSprig } from '@qvo/features/messaging/useSprig';
import { useCancelAccount } from '@qvo/providers/api/codegen/account/account';
import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useAccountReadBack } from '@qvo/providers/api/hooks/useAccountReadBack';
import { useInvalidatePaymentQueries } from '@qvo/providers/api/hooks/useInvalidatePaymentQueries';
import { isBill } from '@qvo/providers/product/decideProduct';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

const { Events } = Analytics;

const logger = getLogger('useCancelMembership');

const { CANCELED, PENDING } = ProductConnectionStatus;

/** A request that names no bills ends the rent, if the customer has one. */
function listBillsNextToRent(connections: readonly ProductConnection[] = []): string[] {
  const inUse = connections.filter(({ status }) => status !== CANCELED && status !== PENDING);
  const isRent = ({ categoryType }: ProductConnection) =>
    categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  // Bills have to be named just when a rent in use must survive the request. With a rent and bills
  // A and B in use the result is [A, B]; with A and B alone, or with a rent that is already
  // canceled, it is empty.
  if (!inUse.some(isRent)) return [];
  return inUse
    .filter(isBill)
    .flatMap(({ billerConnection }) => billerConnection?.billerAccountPublicId ?? []);
}

interface Options {
  billerAccountPublicId: string | undefined;
  /**
   * Decides whether the request may name bills; for a rent it names none.
   */
  isForBills: boolean;
  refetchAccount: () => Promise<unknown>;
  closeConfirmation: () => void;
  /**
   * Takes the place of the general error modal when the server refuses with G20002.
   */
  onRateLimited: () => void;
}

/** Cancels the membership and refreshes what that changes. */
export function useCancelRequest({
  billerAccountPublicId,
  isForBills,
  refetchAccount,
  closeConfirmation,
  onRateLimited,
}: Options) {
  const { logEvent } = useAnalytics();
  const { t } = useTranslation('membership');
  const { openErrorModal, openOutcomeModal } = useCommonModal();
  const { trackAndPresentSurvey } = useSprig();
  const refreshPayments = useInvalidatePaymentQueries({ billerAccountPublicId });
  const { accountData } = useAccount();
  const readBack = useAccountReadBack();
  const { mutateAsync: cancelAccount, isPending } = useCancelAccount();

  const cancel = useSingleFlight(async () => {
    void logEvent(Events.SETTINGS_CANCEL_CONTINUE_TO_CANCEL_CLCKD);
    // Taking the first id apart lets the request below test for an empty list: without a `bill`
    // the body is `{}`, not an empty array of ids.
    const [bill, ...others] = isForBills
      ? listBillsNextToRent(accountData?.productConnections)
      : [];
    try {
      // `finally` closes the confirmation on success and on failure, and still passes a rejection
      // on to the `catch`.
      await cancelAccount({
        data: bill ? { billerAccountPublicIds: [bill, ...others] } : {},
      }).finally(closeConfirmation);
    } catch (error) {
      // An error doesn't prove that nothing was canceled, since a response can get lost after the
      // server has acted. The account counts as proof only if this biller account's connection now
      // has the status CANCELED; a connection that isn't found doesn't.
      const wentThrough = await readBack(
        error,
        ({ productConnections }) =>
          productConnections?.find(
            ({ billerConnection }) =>
              billerConnection?.billerAccountPublicId === billerAccountPublicId,
          )?.status === CANCELED,
      );
      // Returning from here skips the success event, the refresh and the success modal.
      if (!wentThrough) {
        logger.error('cancelAccount - onError', undefined, error);
        void logEvent(Events.CANCEL_MEMBERSHIP_FAILURE);
        const isRateLimited = error instanceof OrvaError && error.code === ResponseErrorCode.G20002;
        return isRateLimited ? onRateLimited() : openErrorModal();
      }
    }
    void logEvent(Events.CANCEL_MEMBERSHIP_SUCCESS);
    // The membership is canceled whether or not the refresh works.
    await refreshPayments()
      .then(refetchAccount)
      .catch((error) => logger.error('Refresh after canceling failed', undefined, error));
    // The customer may have another product, whose home then replaces this page.
    openOutcomeModal({
      type: 'success',
      title: t('cancelMembershipSuccessHeader'),
      message: t('cancelMembershipSuccessBody'),
      messageAlign: 'center',
      ctaText: t('cancelMembershipSuccessCta'),
      onCtaPress: () => trackAndPresentSurvey({ event: SprigEvent.USER_ACCOUNT_CANCEL_CLICKED }),
      testID: 'cancel-membership-success-modal',
    });
  });

  // `isPending` follows the request alone, so it can be false while the read-back or the refresh
  // is still running.
  return { cancel, isPending };
}
