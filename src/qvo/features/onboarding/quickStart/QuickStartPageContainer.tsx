/*
 * Connects the quick start page to the stored prefills, the submission, the navigation and the
 * error dialogs. Edits go to the setters of the prefills hook and flow back to the page through
 * its data. On submit, useSubmission sends that data with fire and clears the stored edits once
 * this has succeeded. A failure goes through useErrorMapping, which shows it on the email card, in
 * the connect failure modal or in the general error modal.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useGetResidentPrefill } from '@qvo/providers/api/codegen/billers/billers';
import type { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { AccountErrorCode, GeneralApiErrorCodes } from '@qvo/providers/api/errors';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

import { BillConnectFailedModal } from '../BillConnectFailedModal';
import { useFieldEditEvents } from '../account/useFieldEditEvents';
import { QuickStartPage } from './QuickStartPage';
import { QuickStartPrefillsPropertyDataType, type QuickStartData } from './quickStartData';
import {
  OnboardingQuickStartPrefillsErrorCodes,
  useOnboardingQuickStartPrefillsAPI,
} from './useOnboardingQuickStartPrefillsAPI';
import type { FieldFailure } from './useOnboardingCombinedPrefillsCardTemplate';
import {
  useAnalyticsWrappedOnboardingQuickStartPrefillsData,
  type QuickStartPrefills,
} from './useQuickStartPrefillsData';

const {
  OnboardingQuickStartPrefillsSaveClickedAnalyticsEvent,
  PrefillsResidentAddressOverrideAnalyticsEvent,
} = AnalyticsV2.OnboardingQuickStartEvents;
const { PrefillsEstRentInnOverrideAnalyticsEvent } = AnalyticsV2.PrefillsEvents;

const logger = getLogger('QuickStartPageContainer');

/** Saves edits on the device and submits them together. */
export function QuickStartPageContainer() {
  const { t } = useTranslation('onboardingBillConnectFailedModal');
  const { categoryType } = useProduct();
  const { openChatbot } = useHelpLinks();
  const { modalRef, openModal, closeModal } = useModalRef();
  // Written by the error mapping after a submit, and cleared when the user saves another email or
  // cancels the edit.
  const [emailError, setEmailError] = useState<FieldFailure>();
  // The rent setter below gets a number made from the text of the card: '150000' becomes 150000,
  // while '0' or text without leading digits becomes undefined, which stands for no amount.
  const prefills = useAnalyticsWrappedOnboardingQuickStartPrefillsData();
  const onQuickStartError = useErrorMapping({ setEmailError, openConnectFailure: openModal });
  const { isPending, handleFormSubmit } = useSubmission(prefills, onQuickStartError);
  const { handleFieldChange } = useFieldEditEvents();
  const goToPropertySearch = usePropertySearch(prefills.data);

  return (
    <>
      <QuickStartPage
        prefillsData={prefills.data}
        isLoading={prefills.isLoading}
        isPending={isPending}
        serverErrors={{ email: emailError }}
        categoryType={categoryType}
        onSubmit={handleFormSubmit}
        onNavigateToPropertySearch={goToPropertySearch}
        onNameSave={({ firstName, lastName }) => prefills.setFirstLastNames(firstName, lastName)}
        onEmailSave={async ({ email }) => {
          // The error is cleared after the new email is stored. If storing rejects, the error
          // stays and the card receives the rejection.
          await prefills.setEmail(email);
          setEmailError(undefined);
        }}
        onEmailCancel={() => setEmailError(undefined)}
        onMoneySave={({ rentAmountCent }) =>
          prefills.setEstimatedRentAmountCents(Number.parseInt(rentAmountCent, 10) || undefined)
        }
        onFirstNameChange={() => handleFieldChange('firstName')}
        onLastNameChange={() => handleFieldChange('lastName')}
        onEmailChange={() => handleFieldChange('email')}
      />
      <BillConnectFailedModal
        ref={modalRef}
        title={t('title')}
        bodyLine1={t('bodyLine1')}
        bodyLine2={t('bodyLine2')}
        footerPrimaryButtonCTA={t('reviewAccountCTA')}
        footerSecondaryButtonCTA={t('contactSupportCTA')}
        onFooterSecondaryButtonClicked={() => void openChatbot()}
        closeModal={closeModal}
        testID="onboarding-quick-start-bill-connect-failed-modal"
      />
    </>
  );
}

/**
 * Chooses between the full property search and the unit selection from the data of the latest
 * render.
 */
function usePropertySearch(data: QuickStartData | undefined) {
  const screens = useOnboardingScreens();
  return () => {
    const { type, forProperty } = data?.property ?? {};
    const isUnitMissing = type === QuickStartPrefillsPropertyDataType.RemotePrefillsDataWithoutUnit;
    // The shortcut to the units needs a known property that lacks nothing but its unit. Without a
    // propertyId there is nothing to list units for, so the user starts with the full search.
    if (!isUnitMissing || !forProperty?.propertyId) {
      router.push(screens.ONBOARDING_PROPERTY_SEARCH);
      return;
    }
    // Route params are text, so a propertyId of 7 is passed as '7'.
    router.push({
      pathname: screens.ONBOARDING_UNIT_SELECTION,
      params: { withPrefillData: 'true', property: String(forProperty.propertyId) },
    });
  };
}

/**
 * Runs one submission at a time and passes a failure both to onQuickStartError and to the caller.
 */
function useSubmission(prefills: QuickStartPrefills, onQuickStartError: (error: Error) => void) {
  const { logEvent } = useAnalytics();
  const { fire } = useOnboardingQuickStartPrefillsAPI();
  // The server's original prefill, to compare with the rent the user entered.
  const { data: original } = useGetResidentPrefill();
  const [isPending, setIsPending] = useState(false);
  // Guards against a second press. A ref changes at once, while isPending keeps its old value
  // until the next render, so two quick presses could both get past a check on the state.
  const isRunning = useRef(false);

  // The events are not awaited, so analytics cannot delay the submission.
  const logOverrides = ({ resident, property }: QuickStartData, rent: number) => {
    void logEvent(OnboardingQuickStartPrefillsSaveClickedAnalyticsEvent());
    // A persisted property is one stored on the device, which counts as overriding the prefilled
    // address.
    if (property?.type === QuickStartPrefillsPropertyDataType.Persisted) {
      void logEvent(PrefillsResidentAddressOverrideAnalyticsEvent());
    }
    const prefilledRent = original?.resident?.estimatedRentAmountCent;
    // Needs a prefilled amount from the server as well as a rent stored by the user; without
    // either of them there is no override to report.
    if (prefilledRent && resident.isPersistentRentAmountCent) {
      void logEvent(
        PrefillsEstRentInnOverrideAnalyticsEvent({
          original_prefilled_amount: prefilledRent,
          user_entered_amount: rent,
        }),
      );
    }
  };

  const handleFormSubmit = async (agreements: AgreementType[]) => {
    const { data } = prefills;
    // Returns without an error when a submission is already running or no property is known, since
    // fire needs the property.
    if (isRunning.current || !data?.property) return;
    isRunning.current = true;
    setIsPending(true);
    const { firstName = '', lastName = '', email = '' } = data.resident;
    // fire expects a number, so a missing rent is sent as 0.
    const estimatedBillAmountCent = data.resident.estimatedRentAmountCent ?? 0;
    // Logged before the request, so a failed attempt is counted too and a retry is counted again.
    logOverrides(data, estimatedBillAmountCent);
    try {
      await fire({ firstName, lastName, email, agreements }, data.property, {
        estimatedBillAmountCent,
      });
      // Must come after fire. Clearing earlier would lose the user's edits if a step failed, and
      // the retry would start from the server's prefill.
      await prefills.clearAllOnboardingQuickStartPersistentState();
      logger.info('Quick start form completed - data already persisted via hook');
    } catch (error) {
      // Reports first and then rethrows, so the caller can tell a failed submit from a finished
      // one.
      onQuickStartError(error as Error);
      throw error;
    } finally {
      // Reset after success and failure alike; otherwise a failed attempt would block further
      // ones.
      isRunning.current = false;
      setIsPending(false);
    }
  };
  return { isPending, handleFormSubmit };
}

interface ErrorMappingOptions {
  setEmailError: (error: FieldFailure) => void;
  openConnectFailure: () => void;
}

/**
 * Returns a handler in which a case that shows its own message returns, and a case that merely
 * logs breaks out to the general modal.
 */
function useErrorMapping({ setEmailError, openConnectFailure }: ErrorMappingOptions) {
  const { t } = useTranslation('createAccount');
  const { openErrorModal } = useCommonModal();

  // The code is optional, because a plain Error can arrive as well; it lands in the default case.
  return ({ code, message }: Error & { code?: string }) => {
    switch (code) {
      // Both email errors are shown on the card, where the user can correct the address right
      // away.
      case AccountErrorCode.EmailAlreadyInUse:
        setEmailError({ field: 'email', message: t('emailInUse') });
        return;
      case AccountErrorCode.EmailInvalid:
        setEmailError({ field: 'email', message: t('invalidEmail') });
        return;
      // The account matching failed, which has its own modal with a way to contact support.
      case OnboardingQuickStartPrefillsErrorCodes.BillerConnectMatchStatusCheckFail:
        openConnectFailure();
        return;
      case AccountErrorCode.AccountNotFound:
        logger.warn('Account not found during quick start');
        break;
      case GeneralApiErrorCodes.RATE_LIMIT:
        logger.error('Error creating user account - Too many attempts');
        break;
      default:
        logger.error(`Error creating user account - Unhandled error: ${message}`);
    }
    openErrorModal();
  };
}
