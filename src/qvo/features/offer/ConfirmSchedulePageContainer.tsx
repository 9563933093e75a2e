/*
 * Loads what the user must see before accepting an offer, turns it into props for the schedule
 * page, and runs the acceptance. The account comes first: its offer id enables the offer and
 * autopay reads, and its data selects the agreements. The reads are then grouped twice, once to
 * decide whether the page can be shown and once, more broadly, as the terms handed to the
 * acceptance. Failures open one of two modals, and success goes through the caller's callback.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  useAutopayOptOutExperiment,
  useAutopayOptOutV2Experiment,
} from '@qvo/experimentation/eligibility/autopayOptOut';
import { useOrvaVozezareDDAPortalAmplitudeExperiment } from '@qvo/experimentation/eligibility/orvaVozezareDDAPortal';
import { usePricingOnboardingUxGA } from '@qvo/experimentation/eligibility/usePricingOnboardingUxGA';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { useMapPaymentsToPaymentSchedulePayment } from '@qvo/features/fees/useMapPaymentsToPaymentSchedulePayment';
import { Redirect } from '@qvo/navigation/Redirect';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { GetAgreementsGroup } from '@qvo/providers/api/codegen/schemas/getAgreementsGroup';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getUnread } from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { ordinalSuffixFor } from '@qvo/utils/dates';
import { PropertyPassthroughFeeModal } from '@qvo/features/fees/PropertyPassthroughFeeModal';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useAcceptance } from './useAcceptance';
import { useAutopayToAccept } from './useAutopayToAccept';
import { useTechIssueScreen } from './useTechIssueScreen';
import { getAgreementsToAccept } from './confirm/agreementsToAccept';
import type { ConfirmSchedulePageProps } from './confirm/ConfirmScheduleForm';
import { ConfirmSchedulePage } from './confirm/ConfirmSchedulePage';
import { getConfirmTexts } from './confirm/confirmTexts';
import { CustomErrorModal } from './confirm/CustomErrorModal';
import { LearnAboutMembershipFeeModal } from './confirm/LearnAboutMembershipFeeModal';
import { useFeeFootnotes } from './confirm/useFeeFootnotes';
import { useFinishAcceptance, type OnAcceptOfferSuccess } from './confirm/useFinishAcceptance';
import { useMapOverrideFieldValuesForConfirmSchedule } from './confirm/useMapOverrideFieldValuesForConfirmSchedule';

const { ConfirmScheduleChangeCardCtaClickedAnalyticsEvent } = AnalyticsV2.ConfirmScheduleEvents;
/** These errors come with a message that is meant for the user. */
const EXPLAINED_CODES: readonly string[] = [ResponseErrorCode.O80006, ResponseErrorCode.O80007];

/**
 * These go to the page unchanged through `pageOptions`, so an option added here needs no other
 * wiring in the container.
 */
type PageOptions = Pick<
  ConfirmSchedulePageProps,
  | 'showCardAuthorizationCheckbox'
  | 'showAgreementsDisclaimer'
  | 'showRentAutopayToggle'
  | 'isRentAutopayToggleOn'
  | 'onRentAutopayToggleChanged'
>;

export interface ConfirmSchedulePageContainerProps extends PageOptions {
  headerText?: string;
  subHeaderText?: string;
  /** Shows `subHeaderText`, or nothing, instead of the default. */
  overrideSubHeaderText?: boolean;
  isPrimaryButtonDisabled?: boolean;
  isPrimaryButtonLoading?: boolean;
  /** Skips fetching the offer. */
  offer?: RiskOffer;
  onSubmitCTAClickEventProperties?: Record<string, unknown>;
  onAcceptOfferSuccess?: OnAcceptOfferSuccess;
  /**
   * Without it the page gets no change-card handler at all, and the click event isn't logged.
   */
  onChangeCardClicked?: () => void;
}

/**
 * Gathers the experiments and account traits that alter the page. Any one of the three opt-out
 * switches turns on `isAnyAutopayOptOutEnabled`, while `showOaHeader` needs all of its conditions.
 * An empty `headerText` still counts as given and turns that header off, because the test is for
 * undefined.
 */
function useLayoutVariant(headerText: string | undefined) {
  const { isPricingOnboardingUxGAEnabled } = usePricingOnboardingUxGA();
  const { isAutopayOptOutEnabled } = useAutopayOptOutExperiment();
  const optOutV2 = useAutopayOptOutV2Experiment();
  const { enabled: hasPortalPages } = useOrvaVozezareDDAPortalAmplitudeExperiment();
  const { isOnboarding, isReapply, isRelink } = useUserOnboardingFlow();
  const { isOrvaVozezare } = useAccount();
  return {
    isPricingOnboardingUxGAEnabled,
    isAnyAutopayOptOutEnabled:
      isAutopayOptOutEnabled ||
      optOutV2.isAutopayOptOutFebBpToggleEnabled ||
      optOutV2.isAutopayOptOutMarchBpToggleEnabled,
    isOrvaVozezare,
    showOaHeader:
      hasPortalPages &&
      (isOnboarding || isReapply || isRelink) &&
      isOrvaVozezare &&
      headerText === undefined,
  };
}

/** Shows the schedule and accepts the offer. The caller navigates afterwards. */
export function ConfirmSchedulePageContainer({
  headerText,
  subHeaderText,
  overrideSubHeaderText,
  isPrimaryButtonDisabled = false,
  isPrimaryButtonLoading = false,
  offer: givenOffer,
  onChangeCardClicked,
  onAcceptOfferSuccess,
  onSubmitCTAClickEventProperties,
  ...pageOptions
}: ConfirmSchedulePageContainerProps) {
  const { t } = useTranslation('confirmSchedule');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { categoryType } = useProduct();
  const { isReapply, isRelink } = useUserOnboardingFlow();
  // Refetches even when cached data is fresh. The spinner below waits for `isFetchedAfterMount`,
  // so a cached account alone doesn't reveal the page.
  const account = useAccount({ refetchOnMount: 'always' });
  const { offerId } = account;
  // Stays disabled until the account supplies an offer id, and for good when the caller passes an
  // offer.
  const loadedOffer = useGetOffer(
    { offerId },
    { query: { enabled: Boolean(offerId) && !givenOffer, refetchOnMount: 'always' } },
  );
  // A given offer wins over the loaded one. Until either has a day, the repayment label gets an
  // empty ordinal.
  const repaymentDay = (givenOffer ?? loadedOffer.data)?.repaymentDay;
  const autopay = useAutopayToAccept({ enabled: Boolean(offerId) });
  // The filter is built from the account data, so this waits for the account. Starting earlier
  // would request agreements for a filter that may still change.
  const agreements = useGetAgreementsContent({
    params: { filter: getAgreementsToAccept(account.accountData, categoryType) },
    isPreview: true,
    previewType: GetAgreementsGroup.ACCEPT_OFFER,
    enabled: account.isFetched,
    mergeResolvedAgreements: isRelink || isReapply,
  });

  const {
    modalRef: membershipSheetRef,
    openModal: openMembershipSheet,
    closeModal: closeMembershipSheet,
  } = useModalRef();
  const { modalRef: passthroughSheetRef, openModal: openPassthroughSheet } = useModalRef();
  const {
    modalRef: errorSheetRef,
    openModal: openErrorSheet,
    closeModal: closeErrorSheet,
  } = useModalRef();
  const [errorText, setErrorText] = useState('');
  // The server's message is shown just for the explained codes; anything else, including errors
  // that aren't an `OrvaError`, gets the common modal. The text is set before the sheet opens so
  // that it doesn't open with the previous message.
  const explainFailure = (error: unknown) => {
    if (error instanceof OrvaError && EXPLAINED_CODES.includes(error.code)) {
      setErrorText(error.message);
      openErrorSheet();
    } else {
      openErrorModal();
    }
  };
  // The page gets this card only if there is a previous complete connection; otherwise `card` is
  // that falsy connection value.
  const { defaultCard } = useCards();
  const previousConnection = usePreviousCompleteProductConnection();
  const { schedule: read, propertyPassthroughFeeAmount } =
    useMapOverrideFieldValuesForConfirmSchedule();
  const variant = useLayoutVariant(headerText);
  // Splits off the two fields that serve the texts and labels, so they aren't spread into the page
  // as props. `variant` keeps all of them for `getConfirmTexts`.
  const { isOrvaVozezare, showOaHeader, ...layout } = variant;
  // Opt-out layouts switch on `hasInlineColor` for the footnotes, so a change to those experiments
  // affects the fees as well as the texts.
  const { feesItems, feesReads } = useFeeFootnotes({
    passthroughFeeCents: propertyPassthroughFeeAmount,
    onPressPassthroughFee: openPassthroughSheet,
    hasInlineColor: layout.isAnyAutopayOptOutEnabled,
  });
  // These reads decide whether the page can be shown. With a given offer the offer query never
  // runs, so it is left out rather than waited for.
  const pageReads = [read, ...(givenOffer ? [] : [loadedOffer]), ...autopay.reads];
  // The terms add the fee and agreement reads to the page's own. Those extra reads don't replace
  // the page when they are unread, but they are still passed to the acceptance. `autopayOptOut` is
  // the inverse of the toggle: autopay on sends false.
  const { accept, isBusy } = useAcceptance({
    agreements: agreements.resolvedAgreements,
    autopayOptOut: !autopay.autopayEnabled,
    terms: [...pageReads, ...feesReads, ...agreements.reads],
    clickProperties: onSubmitCTAClickEventProperties,
    onAccepted: useFinishAcceptance(onAcceptOfferSuccess),
    onFailure: explainFailure,
  });

  const { autopayEnabled } = autopay;
  const texts = getConfirmTexts(t, {
    ...variant,
    headerText,
    subHeaderText,
    overrideSubHeaderText,
    autopayEnabled,
  });

  // The first payment's label takes the 'DDA' translation context for `isOrvaVozezare` accounts
  // and the plain text for the rest.
  const schedule = useMapPaymentsToPaymentSchedulePayment({
    isOnboardingOrRelink: true,
    downpaymentLabel: t('confirmScheduleRentPaymentFirstPaymentLabel', {
      context: isOrvaVozezare ? 'DDA' : undefined,
    }),
    repaymentLabel: t('confirmScheduleRepaymentLabel', {
      ordinalDate: repaymentDay ? ordinalSuffixFor(repaymentDay) : '',
    }),
    onPressMembershipIcon: openMembershipSheet,
  });

  // Only the first load gets the spinner. During a refetch the page stays and Confirm is disabled.
  const hasLoaded = useIsReadyOnce(account.isFetchedAfterMount && !schedule.paymentsLoading);
  // Called before the early return below, as hooks must run in the same order on every render,
  // although its result is used just for refused reads.
  const techIssueScreen = useTechIssueScreen();

  // The event isn't awaited, so slow logging doesn't hold up the caller's navigation.
  const changeCard = () => {
    void logEvent(ConfirmScheduleChangeCardCtaClickedAnalyticsEvent());
    onChangeCardClicked?.();
  };

  // Autopay reads are in this list too, so an unread one replaces the whole page, modals included.
  const unread = getUnread(...pageReads);
  if (unread.length > 0)
    return <PageNotLoaded reads={unread} refused={<Redirect href={techIssueScreen} />} />;
  // The spinner and the button follow different rules. A refetch after the first load keeps the
  // payments on screen but disables Confirm until they are back, so the user can't confirm amounts
  // that are being replaced. Unsettled agreements disable it as well, while autopay loading and a
  // running acceptance show it as loading.
  return (
    <>
      <ConfirmSchedulePage
        {...pageOptions}
        {...texts}
        {...layout}
        autopayEnabled={autopayEnabled}
        isPaymentsLoading={!hasLoaded}
        paymentItems={schedule.paymentItems}
        membershipPaymentCard={schedule.membershipPaymentCard}
        feesItems={feesItems}
        resolvedAgreements={agreements.resolvedAgreements}
        card={previousConnection && defaultCard}
        onChangeCardClicked={onChangeCardClicked && changeCard}
        isPrimaryButtonDisabled={
          isPrimaryButtonDisabled ||
          !agreements.isSettled ||
          schedule.paymentsLoading ||
          !schedule.paymentsFetched
        }
        isPrimaryButtonLoading={isPrimaryButtonLoading || autopay.isLoading || isBusy}
        onPrimarySubmitButtonClicked={accept}
      />
      <LearnAboutMembershipFeeModal ref={membershipSheetRef} closeModal={closeMembershipSheet} />
      <PropertyPassthroughFeeModal ref={passthroughSheetRef} />
      <CustomErrorModal
        ref={errorSheetRef}
        testId="accept-offer-error-modal"
        header={t('acceptOfferErrorModalHeader')}
        body={errorText}
        closeModal={closeErrorSheet}
        closeButtonLabel={t('acceptOfferErrorModalCloseButtonLabel')}
      />
    </>
  );
}
