/*
 * Creates the account, connects the property and sets the rent, one after another, and marks the
 * matching onboarding step complete after each. The three main requests go through run, which
 * stores the outcome in a shared ref, logs failures and rethrows them, so a failed step keeps the
 * later ones from starting. The account is refetched after each step, whether it succeeded or not.
 * Accepting the agreements runs alongside: it starts once the account request has succeeded, and
 * the sequence doesn't wait for it.
 */
import { useRef } from 'react';

import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { useAcceptDocuments } from '@qvo/features/agreements/useAcceptDocuments';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { useCreateAccount } from '@qvo/providers/api/codegen/account/account';
import { useConnectBiller } from '@qvo/providers/api/codegen/billers/billers';
import type { ConnectBillerRequest } from '@qvo/providers/api/codegen/models';
import { useInitiateOffer } from '@qvo/providers/api/codegen/offers/offers';
import { ConnectedBillerMatchStatus } from '@qvo/providers/api/codegen/schemas/connectedBillerMatchStatus';
import type { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { OnboardingStepStatus } from '@qvo/providers/api/codegen/schemas/onboardingStepStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

import { useSmsMarketingOptIn } from '../account/useSmsMarketingOptIn';

export const OnboardingQuickStartPrefillsErrorCodes = {
  BillerConnectMatchStatusCheckFail: 'QUICK_START_PREFILLS_BILLERCONNECT_MATCHSTATUS_CHECK_FAIL',
} as const;

interface Applicant {
  firstName: string;
  lastName: string;
  email: string;
  /** What the page has named. */
  agreements: AgreementType[];
}

/** The last response or error of each request. */
interface ResponseState {
  createAccountStep: { createAccount?: unknown; acceptAgreements?: unknown };
  selectPropertyStep: { billerConnect?: unknown };
  estimateRentStep: { initiateOffer?: unknown };
}

const { CREATE_ACCOUNT, ESTIMATE_RENT, SELECT_PROPERTY } = OnboardingStepStep;
const logger = getLogger('useOnboardingQuickStartPrefillsAPI');

/** Runs the first three onboarding steps in sequence. */
export function useOnboardingQuickStartPrefillsAPI() {
  const { categoryType } = useProduct();
  const { customer, refetch: refetchAccount } = useAccount();
  const { getOnboardingStepStatus, completeStep } = useOnboardingNavigation();
  const { trackAccountCreated } = useOnboardingFunnelEvents();
  const smsMarketing = useSmsMarketingOptIn(
    logger,
    'failed at Step 1b in createAccount() at updateUserSubscriptionConsent',
  );
  const createAccountRequest = useCreateAccount();
  const { acceptAfterwards, isAccepting } = useAcceptDocuments();
  const connectBiller = useConnectBiller();
  const initiateOffer = useInitiateOffer();
  // A ref, so recording a response doesn't cause a render; responseState has to be called to read
  // the current content.
  const responses = useRef<ResponseState>({
    createAccountStep: {},
    selectPropertyStep: {},
    estimateRentStep: {},
  });

  // A step whose status is already COMPLETE isn't completed again, although its request has been
  // sent again by then.
  const completeUnlessDone = async (step: OnboardingStepStep) => {
    if (getOnboardingStepStatus(step) !== OnboardingStepStatus.COMPLETE) await completeStep(step);
  };

  /** Records the response or error; an error stops the sequence. */
  const run = async <Response>(
    keep: (response: unknown) => void,
    failure: string,
    request: () => Promise<Response>,
  ) => {
    try {
      const response = await request();
      keep(response);
      return response;
    } catch (error) {
      logger.error(failure, undefined, error);
      // The error takes the place of the response, so responseState shows whichever came last.
      keep(error);
      throw error;
    }
  };

  // Isn't awaited: the response may be recorded after createAccount has returned, even during a
  // later step. isPending therefore looks at isAccepting too.
  const accept = (agreements: AgreementType[]) => {
    const failure = 'failed at Step 1a in createAccount() at acceptAgreements';
    void acceptAfterwards(agreements, categoryType, failure).then((response) => {
      responses.current.createAccountStep.acceptAgreements = response;
    });
  };

  const createAccount = async ({ firstName, lastName, email, agreements }: Applicant) => {
    // One of the three details is enough to count as an existing account, so the creation event
    // goes out only when all of them were empty.
    const hadDetails = Boolean(customer?.email || customer?.firstName || customer?.lastName);
    await run(
      (response) => (responses.current.createAccountStep.createAccount = response),
      'failed at Step 1a of createAccount()',
      () =>
        createAccountRequest.mutateAsync({
          data: {
            firstName,
            lastName,
            email,
            phoneNumber: customer?.phone ?? '',
            isConfirmation:
              getOnboardingStepStatus(CREATE_ACCOUNT) === OnboardingStepStatus.NEEDS_CONFIRMATION,
            categoryType,
            marketingConsent: smsMarketing.consent,
          },
        }),
    );
    // Comes after run, so nothing is accepted when the account request has failed.
    accept(agreements);
    if (!hadDetails) {
      // A failure to report is logged and swallowed here, so it can't stop the sign-up.
      await trackAccountCreated(firstName, lastName, email).catch((error) =>
        logger.error('The new account could not be reported to analytics', undefined, error),
      );
    }
    await smsMarketing.subscribe();
    await completeUnlessDone(CREATE_ACCOUNT);
  };

  const connectProperty = async (request: ConnectBillerRequest) => {
    await run(
      (response) => (responses.current.selectPropertyStep.billerConnect = response),
      'failed at Step 2 in billerConnect()',
      async () => {
        const biller = await connectBiller.mutateAsync({ data: request });
        // Thrown inside the request callback, so run treats an unmatched biller like a failed
        // request: the error is recorded instead of the biller, and SELECT_PROPERTY isn't
        // completed.
        if (biller.matchStatus !== ConnectedBillerMatchStatus.MATCHED) {
          throw new OrvaError({
            code: OnboardingQuickStartPrefillsErrorCodes.BillerConnectMatchStatusCheckFail,
            message: 'biller connection matching failed!',
          });
        }
        return biller;
      },
    );
    await completeUnlessDone(SELECT_PROPERTY);
  };

  const setRentAmount = async (estimatedBillAmountCent: number) => {
    await run(
      (response) => (responses.current.estimateRentStep.initiateOffer = response),
      'failed at Step 3 in setRentAmount()',
      () => initiateOffer.mutateAsync({ data: { estimatedBillAmountCent } }),
    );
    await completeUnlessDone(ESTIMATE_RENT);
  };

  // Receives a step that is already running. The refetch finishes before the next step starts, and
  // an error of the step is passed on after it.
  const thenRefetchAccount = async (step: Promise<void>) => {
    try {
      await step;
    } finally {
      await refetchAccount();
    }
  };

  return {
    isPending:
      isAccepting ||
      [createAccountRequest, connectBiller, initiateOffer].some(({ isPending }) => isPending),
    // Rejects with the error of the step that failed, leaving earlier steps done: an unmatched
    // property means that the account exists but no rent was sent. Another call begins with the
    // account request again.
    fire: async (
      applicant: Applicant,
      property: { request: ConnectBillerRequest },
      rent: { estimatedBillAmountCent: number },
    ) => {
      await thenRefetchAccount(createAccount(applicant));
      await thenRefetchAccount(connectProperty(property.request));
      await thenRefetchAccount(setRentAmount(rent.estimatedBillAmountCent));
    },
    responseState: () => responses.current,
  };
}
