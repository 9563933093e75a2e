import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { BillConnectFailedModal } from '@qvo/features/property/BillConnectFailedModal';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useGetResidentPrefill } from '@qvo/providers/api/codegen/billers/billers';
import { AccountErrorCode, GeneralApiErrorCodes } from '@qvo/providers/api/errors';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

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

const editEvents = {
  firstName: Analytics.Events.SIGNUP_ACCOUNT_CREATION_FIRST_NAME_EDIT,
  lastName: Analytics.Events.SIGNUP_ACCOUNT_CREATION_LAST_NAME_EDIT,
  email: Analytics.Events.SIGNUP_ACCOUNT_CREATION_EMAIL_EDIT,
};
type Field = keyof typeof editEvents;

/** Keeps what the user changes, and sends everything at once. */
export function QuickStartPageContainer() {
  const { t } = useTranslation('onboardingBillConnectFailedModal');
  const { categoryType } = useProduct();
  const { openChatbot } = useHelpLinks();
  const { modalRef, openModal, closeModal } = useModalRef();
  const [emailError, setEmailError] = useState<FieldFailure>();
  const prefills = useAnalyticsWrappedOnboardingQuickStartPrefillsData();
  const reportFailure = useErrorMapping({ setEmailError, openConnectFailure: openModal });
  const { isPending, submit } = useSubmission(prefills, reportFailure);
  const handleFieldChange = useFirstEdits();
  const goToPropertySearch = usePropertySearch(prefills.data);

  const hasLoaded = useIsReadyOnce(!prefills.isLoading);
  if (!hasLoaded) return <FullScreenLoadingSpinner />;

  return (
    <>
      <QuickStartPage
        prefillsData={prefills.data}
        isLoading={false}
        isPending={isPending}
        serverErrors={{ email: emailError }}
        categoryType={categoryType}
        onSubmit={submit}
        onNavigateToPropertySearch={goToPropertySearch}
        onNameSave={({ firstName, lastName }) => prefills.setFirstLastNames(firstName, lastName)}
        onEmailSave={async ({ email }) => {
          await prefills.setEmail(email);
          setEmailError(undefined);
        }}
        onEmailCancel={() => setEmailError(undefined)}
        onMoneySave={({ rentAmountCent }) =>
          prefills.setEstimatedRentAmountCents(Number.parseInt(rentAmountCent, 10) || undefined)
        }
        onFieldChange={handleFieldChange}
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

function useFirstEdits() {
  const { logEvent } = useAnalytics();
  const edited = useRef(new Set<Field>());
  return (field: Field) => {
    if (edited.current.has(field)) return;
    edited.current.add(field);
    void logEvent(editEvents[field]);
  };
}

function usePropertySearch(data: QuickStartData | undefined) {
  const screens = useOnboardingScreens();
  return () => {
    const { type, forProperty } = data?.property ?? {};
    const isUnitMissing = type === QuickStartPrefillsPropertyDataType.RemotePrefillsDataWithoutUnit;
    if (!isUnitMissing || !forProperty?.propertyId) {
      router.push(screens.ONBOARDING_PROPERTY_SEARCH);
      return;
    }
    router.push({
      pathname: screens.ONBOARDING_UNIT_SELECTION,
      params: { withPrefillData: 'true', property: String(forProperty.propertyId) },
    });
  };
}

function useSubmission(prefills: QuickStartPrefills, reportFailure: (error: Error) => void) {
  const { logEvent } = useAnalytics();
  const { fire } = useOnboardingQuickStartPrefillsAPI();
  // Without the category, so that the answer is the one that no choice of the user has changed.
  const { data: original } = useGetResidentPrefill();
  const [isPending, setIsPending] = useState(false);
  const isRunning = useRef(false);

  const logOverrides = ({ resident, property }: QuickStartData, rent: number) => {
    void logEvent(OnboardingQuickStartPrefillsSaveClickedAnalyticsEvent());
    if (property?.type === QuickStartPrefillsPropertyDataType.Persisted) {
      void logEvent(PrefillsResidentAddressOverrideAnalyticsEvent());
    }
    const prefilledRent = original?.resident?.estimatedRentAmountCent;
    if (prefilledRent && resident.isPersistentRentAmountCent) {
      void logEvent(
        PrefillsEstRentInnOverrideAnalyticsEvent({
          original_prefilled_amount: prefilledRent,
          user_entered_amount: rent,
        }),
      );
    }
  };

  const submit = async () => {
    const { data } = prefills;
    if (isRunning.current || !data?.property) return;
    isRunning.current = true;
    setIsPending(true);
    const { firstName = '', lastName = '', email = '' } = data.resident;
    const estimatedBillAmountCent = data.resident.estimatedRentAmountCent ?? 0;
    logOverrides(data, estimatedBillAmountCent);
    try {
      await fire({ firstName, lastName, email }, data.property, { estimatedBillAmountCent });
      await prefills.clearAllOnboardingQuickStartPersistentState();
      logger.info('Quick start form completed - data already persisted via hook');
    } catch (error) {
      reportFailure(error as Error);
      throw error;
    } finally {
      isRunning.current = false;
      setIsPending(false);
    }
  };
  return { isPending, submit };
}

interface ErrorMappingOptions {
  setEmailError: (error: FieldFailure) => void;
  openConnectFailure: () => void;
}

function useErrorMapping({ setEmailError, openConnectFailure }: ErrorMappingOptions) {
  const { t } = useTranslation('createAccount');
  const { openErrorModal } = useCommonModal();

  return ({ code, message }: Error & { code?: string }) => {
    switch (code) {
      case AccountErrorCode.EmailAlreadyInUse:
        setEmailError({ field: 'email', message: t('emailInUse') });
        return;
      case AccountErrorCode.EmailInvalid:
        setEmailError({ field: 'email', message: t('invalidEmail') });
        return;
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
