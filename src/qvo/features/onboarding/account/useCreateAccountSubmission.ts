/*
 * Carries one press of the create-account button through to the next screen. After validation it
 * reads the agreements, creates the account, starts accepting the agreements, reports a new
 * account, refreshes the account query and then calls onSuccess. Failures before the account
 * exists end the press; analytics failures after it are only logged. Errors of the create request
 * become either a message on the email field or the general error sheet. The form comes from
 * context, so the hook has to be used inside a form provider.
 */
import { Analytics } from '@varno/analytics';
import { useQueryClient } from '@tanstack/react-query';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useAcceptDocuments } from '@qvo/features/agreements/useAcceptDocuments';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { useCreateAccount } from '@qvo/providers/api/codegen/account/account';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { wasDoneAnyway } from '@qvo/providers/api/confirmChange';
import type { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { OnboardingStepStatus } from '@qvo/providers/api/codegen/schemas/onboardingStepStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { AccountErrorCode, GeneralApiErrorCodes } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import type { CreateAccountValues } from './createAccountSchema';

interface Options {
  /** Whether the account already had a name or email. */
  hasDetails: boolean;
  /** Resolves to undefined if the press has to end. */
  readAgreementsToAccept: () => Promise<AgreementType[] | undefined>;
  /**
   * Sent as it is; undefined means that no choice is known.
   */
  marketingConsent?: boolean;
  /**
   * Awaited, so the press stays in flight until this resolves. A promise that never settles keeps
   * further presses out.
   */
  onSuccess?: () => Promise<void>;
}

const { Events } = Analytics;
const { CREATE_ACCOUNT } = OnboardingStepStep;
const logger = getLogger('CreateAccount');

export function useCreateAccountSubmission(options: Options) {
  const { logEvent } = useAnalytics();
  const queryClient = useQueryClient();
  const { categoryType } = useProduct();
  const { customer, queryKey } = useAccount();
  const { getOnboardingStepStatus } = useOnboardingNavigation();
  const { trackAccountCreated } = useOnboardingFunnelEvents();
  const { mutateAsync: createAccount } = useCreateAccount();
  const { acceptAfterwards } = useAcceptDocuments();
  const onCreateAccountError = useErrorMapping();
  const { handleSubmit } = useFormContext<CreateAccountValues, unknown, CreateAccountValues>();

  // Runs only if the form is valid.
  const submit = handleSubmit(async ({ firstName, lastName, email, dateOfBirth }) => {
    const { hasDetails, readAgreementsToAccept, marketingConsent, onSuccess } = options;
    void logEvent(Events.SIGNUP_ACCOUNT_CREATION_CTA_CLICKED);
    const agreements = await readAgreementsToAccept();
    // Stops before anything is created. An empty list does not stop here, since it is truthy.
    if (!agreements) return;
    // Read before the request, so it describes the step as it stood when the account was
    // submitted.
    const status = getOnboardingStepStatus(CREATE_ACCOUNT);
    try {
      await createAccount({
        data: {
          firstName,
          lastName,
          email,
          emailVerified: false,
          phoneNumber: customer?.phone ?? '',
          isConfirmation: status === OnboardingStepStatus.NEEDS_CONFIRMATION,
          categoryType,
          marketingConsent,
          dateOfBirth,
        },
      });
    } catch (error) {
      // Handed to wasDoneAnyway to find out whether the change was stored despite the error. It
      // asks the server directly instead of using cached queries.
      const isSaved = async () => {
        const [account, { steps }] = await Promise.all([
          callEndpoint('getAccount', { params: { categoryType } }),
          callEndpoint('getOnboardingStatus', { params: { categoryType, fastTrack: false } }),
        ]);
        const saved = account.customer;
        return (
          // The form may hold just what the account already had.
          steps?.some(
            (step) => step.step === CREATE_ACCOUNT && step.status === OnboardingStepStatus.COMPLETE,
          ) &&
          saved?.firstName === firstName &&
          saved.lastName === lastName &&
          saved.email?.toLowerCase() === email.toLowerCase()
        );
      };
      // If the account turns out to be saved, control falls through to the same steps as after a
      // normal success.
      if (!(await wasDoneAnyway(error, isSaved))) {
        onCreateAccountError(error as Error);
        return;
      }
    }
    // Not awaited, so accepting does not hold up the next screen. It comes after the creation, so
    // a failed account leaves nothing accepted.
    void acceptAfterwards(agreements, categoryType);
    // An account that already had a name or email is not reported as new. The flag was taken at
    // the start of the press, so the refresh below cannot change it.
    if (!hasDetails) {
      await trackAccountCreated(firstName, lastName, email).catch((error) =>
        logger.error('The new account could not be reported to analytics', undefined, error),
      );
    }
    // Waits for the active account queries to refetch before onSuccess, so what follows can see
    // the new details.
    await queryClient.invalidateQueries({ queryKey });
    await onSuccess?.();
  });

  // A press during a running one does not submit again. The wrapper also keeps the press event
  // from being passed to the form handler.
  return useSingleFlight(() => submit());
}

function useErrorMapping() {
  const { t } = useTranslation('createAccount');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { setError } = useFormContext<CreateAccountValues>();

  // Logs the failure whatever its code, then chooses where to show it: cases that return have put
  // a message on the email field, and cases that break go on to the error sheet.
  return (error: Error & { code?: string }) => {
    const { message, code } = error;
    // Spreading an empty or undefined value adds nothing, so the event carries only the parts that
    // exist.
    void logEvent(Events.SIGNUP_ERROR_ON_CTA, {
      ...(message && { error: message }),
      ...(code && { code }),
    });

    switch (code) {
      case AccountErrorCode.EmailAlreadyInUse:
        void logEvent(Events.SIGNUP_EMAIL_ALREADY_IN_USE);
        setError('email', { message: t('emailInUse') });
        return;
      case AccountErrorCode.EmailInvalid:
        setError('email', { message: t('invalidEmail') });
        return;
      case AccountErrorCode.AccountNotFound:
        void logEvent(Events.SIGNUP_ACCOUNT_NOT_FOUND);
        break;
      case GeneralApiErrorCodes.RATE_LIMIT:
        logger.error('Error creating user account - Too many attempts');
        break;
      // Errors without a code land here as well, such as a plain HTTP failure.
      default:
        logger.error(`Error creating user account - Unhandled error: ${message}`);
    }
    openErrorModal();
  };
}
