/*
 * Offers to extend the payment window to the latest date on the bill, and carries the request
 * through to a success page or an error modal. The bill supplies the date and payment status
 * supplies the amount for the success page, so both are loaded before anything is shown. A press
 * goes through run, which keeps the buttons busy while extend sends the request, settles an
 * unclear outcome by reading the bill again, and then navigates and refreshes the cached queries.
 * Declining, or closing the error modal, leaves for home instead.
 */
import { Analytics } from '@varno/analytics';
import { useNavigation } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { SaveTimeImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  UserFeedbackModal,
  UserFeedbackModalType,
} from '@qvo/design-system/sheets/UserFeedbackModal';
import { RichText } from '@qvo/design-system/theme/RichText';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import {
  getGetBillDetailsQueryKey,
  getGetBillQueryKey,
  useExtendBillPayEndDate,
} from '@qvo/providers/api/codegen/bills/bills';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getEasternDateTime, ordinalSuffixFor } from '@qvo/utils/dates';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

const { stacks } = getTheme().spacing;
const {
  EXTEND_BP_CONFIRMATION_CLICKED,
  EXTEND_BP_CONFIRMATION_MODAL_CLICKED,
  EXTEND_BP_CONFIRMATION_MODAL_VIEWED,
  EXTEND_BP_ERROR,
  EXTEND_BP_SUCCESS,
} = Analytics.Events;

/** Moves the first payment's deadline to the latest date that the property allows. */
export function NeedMoreTimePage() {
  const { t } = useTranslation('extendedBpWindow');
  const { t: tCommon } = useTranslation('common');
  const { logEvent } = useAnalytics();
  const navigation = useNavigation();
  const { billerAccountPublicId } = useAccount();
  const bill = useBillStatus();
  const payments = usePaymentStatus({ billerAccountPublicId });
  const { mutateAsync: extendWindow } = useExtendBillPayEndDate();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { isBusy, run } = useBusyUntilAway();
  const { modalRef, openModal, closeModal } = useModalRef();
  // Latched by useIsReadyOnce so that the refetches started by refresh don't swap the page, and
  // the error modal mounted in it, for the spinner.
  const isReady = useIsReadyOnce(!bill.isInitialLoading && !payments.isLoading);
  if (!isReady) return <FullScreenLoadingSpinner />;

  // A bill without a usable maximumBpEndDate gives an invalid date here. The page still renders,
  // but the date texts are dropped and the primary button is disabled, so extend can't be started
  // without a date.
  const latestDate = getEasternDateTime(bill.data?.maximumBpEndDate);
  // The prefix is a date format for the part before the day: 'MMMM' gives a full month such as
  // March, 'MMM' gives Mar, and 'EEEE, MMMM' puts the weekday in front. The day itself always goes
  // through ordinalSuffixFor.
  const format = (prefix: string) =>
    `${latestDate.toFormat(prefix)} ${ordinalSuffixFor(latestDate.day)}`;
  const values = { maxBPEndDate: format('MMMM') };

  // Resolves to true only when the window was extended, whether the server's reply said so or the
  // bill read back did. The failures resolve to false instead of throwing, so run gets a plain
  // result.
  const extend = async () => {
    void logEvent(EXTEND_BP_CONFIRMATION_CLICKED, { object_name: ObjectType.PRIMARY_CTA });
    if (!billerAccountPublicId) return false;
    const pathParams = { billerAccountPublicId };
    // These three queries hold what an extension changes: the bill, its details and the payment
    // status. Invalidating runs in the background and nothing here waits for it.
    const refresh = () =>
      void invalidateQueryPrefixes([
        getGetBillQueryKey(pathParams),
        getGetBillDetailsQueryKey(pathParams),
        getPaymentStatusQueryKey(pathParams),
      ]);

    try {
      // The inner catch turns a lost reply into success when the bill proves it; the outer one
      // handles whatever is left as a real failure.
      await extendWindow({ pathParams }).catch(async (error: unknown) => {
        // A lost response says nothing about whether the server acted, so the bill is fetched
        // again. If hasExtendedBpWindow is then true, the error is swallowed and the flow goes on
        // to the success events. For other errors the && stops before the refetch.
        const isDone = isResponseLost(error) && (await bill.refetch()).data?.hasExtendedBpWindow;
        // Throws the original error, so the outer catch can still log its code and see that the
        // response was lost.
        if (!isDone) throw error;
      });
    } catch (error) {
      void logEvent(EXTEND_BP_ERROR, {
        error_code: error instanceof OrvaError ? error.code : 'Unknown',
      });
      void logEvent(EXTEND_BP_CONFIRMATION_MODAL_VIEWED, { variant: 'failure' });
      // With the response lost, the extension may still have happened although the read didn't
      // show it, so the cached data can't be relied on. After other errors the caches are left
      // alone.
      if (isResponseLost(error)) refresh();
      openModal();
      return false;
    }
    void logEvent(EXTEND_BP_SUCCESS);
    void logEvent(EXTEND_BP_CONFIRMATION_MODAL_VIEWED, { variant: 'success' });
    // The user may have moved on while the request ran, and replacing the route then would pull
    // them off another screen. The extension still counts: the refresh and the true result follow
    // either way.
    if (navigation.isFocused()) {
      // Replaces this page, so going back from the success page doesn't return to the offer.
      // Params must be strings: an amount of 75000 travels as "75000", and a missing one as "0".
      router.replace({
        pathname: Screens.EXTEND_BP_SUCCESS_FEEDBACK,
        params: {
          paymentAmount: String(getCurrentAmount(payments.downPayment) ?? 0),
          maxBPEndDate: format('MMM'),
          extendedDate: format('EEEE, MMMM'),
        },
      });
    }
    // Comes after the params are built, which use the amount and date this render was showing.
    refresh();
    return true;
  };
  const decline = () => {
    void logEvent(EXTEND_BP_CONFIRMATION_CLICKED, { object_name: ObjectType.SECONDARY_CTA });
    goBackOr(Screens.HOME);
  };
  // The error modal has no retry; its button logs the press and leaves the page.
  const leaveAfterFailure = () => {
    void logEvent(EXTEND_BP_CONFIRMATION_MODAL_CLICKED, {
      variant: 'failure',
      object_name: ObjectType.PRIMARY_CTA,
    });
    goBackOr(Screens.HOME);
  };

  return (
    <Page backgroundColor="lighter" stickyFooter testID="need-more-time-page">
      <Page.Content fillHeight>
        <Stack
          sizing="fluid"
          space={stacks.spacing_100}
          align="left"
          alignY="center"
          padding={stacks.spacing_50}
        >
          <SaveTimeImage />
          <Typography type="hero.lg">{t('needMoreTimeTitle')}</Typography>
          {latestDate.isValid && (
            <>
              <RichText ns="extendedBpWindow" i18nKey="needMoreTimeBodyOne" values={values} />
              <Typography>{t('needMoreTimeBodyTwo', values)}</Typography>
            </>
          )}
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Stack space={stacks.spacing_75}>
          {latestDate.isValid && (
            <Typography type="caption" color="tokens.text.subdued">
              {t('needMoreTimeCTASubtext', { bpMonth: latestDate.toFormat('MMMM') })}
            </Typography>
          )}
          <Button
            label={t('needMoreTimePrimaryCTA')}
            disabled={!latestDate.isValid}
            loading={isBusy}
            onPress={() => void run(extend)}
            testID="need-more-time-primary-cta"
          />
          <Button
            label={t('needMoreTimeSecondaryCTA')}
            color="secondary"
            disabled={isBusy}
            onPress={decline}
            testID="need-more-time-secondary-cta"
          />
        </Stack>
      </Page.Footer>
      <UserFeedbackModal
        ref={modalRef}
        closeModal={closeModal}
        type="warning"
        modalType={UserFeedbackModalType.FULL_SCREEN}
        title={tCommon('errorModalTitle')}
        message={tCommon('errorModalMessage')}
        ctaText={tCommon('errorModalButtonText')}
        onCtaPress={leaveAfterFailure}
        testID="extend-bill-pay-error-modal"
      />
    </Page>
  );
}

export const NeedMoreTimeExtendBP = () => <NeedMoreTimePage />;
