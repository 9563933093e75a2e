/*
 * Ties the operations for sign-in, onboarding and account settings to React hooks by naming rows
 * of the endpoint table. createMutation returns an options builder and a hook; createQuery returns
 * a key builder, query options and a hook, so what a name on the left receives depends on its
 * position alone. Query options begin with use when the path holds :customerPublicId and with get
 * otherwise, which the codegen test enforces. The three functions at the end skip the hooks and
 * hand their inputs and an optional abort signal straight to callEndpoint.
 */
import type { DataOf } from '../endpoints';
import { createMutation, createQuery } from '../hooks';
import { callEndpoint } from '../request';

// Signing in
export const [getGenerateMagicLinkMutationOptions, useGenerateMagicLink] =
  createMutation('generateMagicLink');
/**
 * The customer is a braced part of this path, {customerPublicId}, so the caller supplies the id as
 * a path parameter. Paths with :customerPublicId keep that placeholder up to orvaApiClient
 * instead.
 */
export const [getValidateMagicLinkMutationOptions, useValidateMagicLink] =
  createMutation('validateMagicLink');
export const [getValidateAuthTokenMutationOptions, useValidateAuthToken] =
  createMutation('validateAuthToken');
export const [getGenerateAuthTokenMutationOptions, useGenerateAuthToken] =
  createMutation('generateAuthToken');
/**
 * Neither form of the customer id is in this path, so the token in the body is the one input, and
 * the request can be made before a customer is known.
 */
export const [getValidatePartnerAuthTokenMutationOptions, useValidatePartnerAuthToken] =
  createMutation('validatePartnerAuthToken');
export const [getGeneratePartnerAuthTokenMutationOptions, useGeneratePartnerAuthToken] =
  createMutation('generatePartnerAuthToken');
export const [getPostLoginMutationOptions, usePostLogin] = createMutation('postLogin');
export const [getSignoutMutationOptions, useSignout] = createMutation('signout');
/**
 * A reply without a non-empty sessionId counts as a failed request. The query runs as soon as a
 * user is signed in, even while the session is missing, whereas a query such as useGetFunds waits
 * for the session.
 */
export const [getGetSessionQueryKey, useGetSessionQueryOptions, useGetSession] =
  createQuery('getSession');
export const [getEvaluateNewDeviceLoginMutationOptions, useEvaluateNewDeviceLogin] =
  createMutation('evaluateNewDeviceLogin');
export const [getSendNotificationMutationOptions, useSendNotification] =
  createMutation('sendNotification');
export const [
  getValidateEmailTwoFactorMagicLinkMutationOptions,
  useValidateEmailTwoFactorMagicLink,
] = createMutation('validateEmailTwoFactorMagicLink');
export const [getEmailStartVerificationMutationOptions, useEmailStartVerification] =
  createMutation('emailStartVerification');
/**
 * Like validateMagicLink, this takes the customer id from the caller as a path parameter, next to
 * the token in the body.
 */
export const [getEmailVerifyMutationOptions, useEmailVerify] = createMutation('emailVerify');
export const [getUpdateEmailMutationOptions, useUpdateEmail] = createMutation('updateEmail');
export const [getUpdatePhoneEmailVerificationMutationOptions, useUpdatePhoneEmailVerification] =
  createMutation('updatePhoneEmailVerification');
export const [getUpdatePhoneSmsVerificationMutationOptions, useUpdatePhoneSmsVerification] =
  createMutation('updatePhoneSmsVerification');
/**
 * Gives up after 30 seconds instead of the usual 60 for a POST, because the sheet over it cannot
 * be closed meanwhile.
 */
export const [getUpdatePhoneVerifyMutationOptions, useUpdatePhoneVerify] =
  createMutation('updatePhoneVerify');
/**
 * Named get and not use because the path has no customer in it. The flags are therefore requested
 * even when nobody is signed in or a sign-out is running.
 */
export const [getGetStickyFlagsQueryKey, getGetStickyFlagsQueryOptions, useGetStickyFlags] =
  createQuery('getStickyFlags');
export const [
  getGetExperimentContextQueryKey,
  useGetExperimentContextQueryOptions,
  useGetExperimentContext,
] = createQuery('getExperimentContext');
/**
 * Its reply can carry a fresh experiment context, of the same type that getExperimentContext
 * returns.
 */
export const [getRegisterFlagExposuresMutationOptions, useRegisterFlagExposures] =
  createMutation('registerFlagExposures');

// Onboarding, verification and agreements
export const [
  getInitializeAccountQueryKey,
  useInitializeAccountQueryOptions,
  useInitializeAccount,
] = createQuery('initializeAccount');
/**
 * isConfirmation is a required field of the body, so a caller has to send false explicitly rather
 * than leave it out.
 */
export const [getCreateAccountMutationOptions, useCreateAccount] = createMutation('createAccount');
/**
 * A POST handled as a query: mounting the hook sends it, and the body takes the place of
 * parameters, as with initializeAccount above.
 */
export const [
  getEmbedQuickOnboardingQueryKey,
  useEmbedQuickOnboardingQueryOptions,
  useEmbedQuickOnboarding,
] = createQuery('embedQuickOnboarding');
export const [getBillerAccountCreateMutationOptions, useBillerAccountCreate] =
  createMutation('billerAccountCreate');
export const [getSurveyResponseMutationOptions, useSurveyResponse] =
  createMutation('surveyResponse');
export const [
  getGetOnboardingStatusQueryKey,
  useGetOnboardingStatusQueryOptions,
  useGetOnboardingStatus,
] = createQuery('getOnboardingStatus');
/**
 * Steps that this app has no entry for are removed from the reply before a caller sees it, so the
 * list can be shorter than what the server sent.
 */
export const [
  getGetOnboardingFlowStatusQueryKey,
  useGetOnboardingFlowStatusQueryOptions,
  useGetOnboardingFlowStatus,
] = createQuery('getOnboardingFlowStatus');
export const [
  getGetAccountOnboardingDataQueryKey,
  useGetAccountOnboardingDataQueryOptions,
  useGetAccountOnboardingData,
] = createQuery('getAccountOnboardingData');
export const [getSetAccountOnboardingDataMutationOptions, useSetAccountOnboardingData] =
  createMutation('setAccountOnboardingData');
export const [getRestartOnboardingMutationOptions, useRestartOnboarding] =
  createMutation('restartOnboarding');
export const [getLogOnboardingActionMutationOptions, useLogOnboardingAction] =
  createMutation('logOnboardingAction');
export const [getConfirmCardMutationOptions, useConfirmCard] = createMutation('confirmCard');
export const [getCompleteEvaluationMutationOptions, useCompleteEvaluation] =
  createMutation('completeEvaluation');
/**
 * A GET and hence a query, despite a name that sounds like an action. Rendering the hook is enough
 * to send it.
 */
export const [
  getContinueEvaluationQueryKey,
  useContinueEvaluationQueryOptions,
  useContinueEvaluation,
] = createQuery('continueEvaluation');
export const [
  getGetProductEligibilityQueryKey,
  useGetProductEligibilityQueryOptions,
  useGetProductEligibility,
] = createQuery('getProductEligibility');
export const [
  getGetProductOptionsQueryKey,
  useGetProductOptionsQueryOptions,
  useGetProductOptions,
] = createQuery('getProductOptions');
export const [
  getGetQvoEligibilityQueryKey,
  useGetQvoEligibilityQueryOptions,
  useGetQvoEligibility,
] = createQuery('getQvoEligibility');
/**
 * Needs a verificationId for the path as well as the verification type in the body.
 */
export const [getStartVerificationMutationOptions, useStartVerification] =
  createMutation('startVerification');
export const [getSelfReportIncomeMutationOptions, useSelfReportIncome] =
  createMutation('selfReportIncome');
export const [
  getSuspensionVerificationStatusQueryKey,
  useSuspensionVerificationStatusQueryOptions,
  useSuspensionVerificationStatus,
] = createQuery('suspensionVerificationStatus');
export const [getGetAgreementsQueryKey, useGetAgreementsQueryOptions, useGetAgreements] =
  createQuery('getAgreements');
export const [
  getPreviewAgreementsQueryKey,
  usePreviewAgreementsQueryOptions,
  usePreviewAgreements,
] = createQuery('previewAgreements');
export const [getAcceptAgreementsMutationOptions, useAcceptAgreements] =
  createMutation('acceptAgreements');
export const [getSendAgreementsMutationOptions, useSendAgreements] =
  createMutation('sendAgreements');
export const [getMigrateFinancialPartnerMutationOptions, useMigrateFinancialPartner] =
  createMutation('migrateFinancialPartner');

// The record and its settings
export const [getGetAccountQueryKey, useGetAccountQueryOptions, useGetAccount] =
  createQuery('getAccount');
export const [
  getCancelAccountEligibilityQueryKey,
  useCancelAccountEligibilityQueryOptions,
  useCancelAccountEligibility,
] = createQuery('cancelAccountEligibility');
/**
 * The body decides the extent: {} cancels the whole membership, while billerAccountPublicIds
 * cancels the listed bills. The type asks for at least one id, so an empty list does not compile.
 */
export const [getCancelAccountMutationOptions, useCancelAccount] = createMutation('cancelAccount');
export const [
  getDeleteEligibilityQueryKey,
  useDeleteEligibilityQueryOptions,
  useDeleteEligibility,
] = createQuery('deleteEligibility');
export const [getDeleteAccountMutationOptions, useDeleteAccount] = createMutation('deleteAccount');
/**
 * Built with charge in the table, so it has no timeout. A pending state can last as long as the
 * server takes.
 */
export const [getUnsuspendAccountMutationOptions, useUnsuspendAccount] =
  createMutation('unsuspendAccount');
export const [
  getGetUnconfirmedChangesQueryKey,
  useGetUnconfirmedChangesQueryOptions,
  useGetUnconfirmedChanges,
] = createQuery('getUnconfirmedChanges');
export const [getConfirmUnconfirmedChangesMutationOptions, useConfirmUnconfirmedChanges] =
  createMutation('confirmUnconfirmedChanges');
export const [
  getGetPaymentPlanOptionsQueryKey,
  useGetPaymentPlanOptionsQueryOptions,
  useGetPaymentPlanOptions,
] = createQuery('getPaymentPlanOptions');
export const [getSetPaymentPlanMutationOptions, useSetPaymentPlan] =
  createMutation('setPaymentPlan');
export const [getGetAutopayStatusQueryKey, useGetAutopayStatusQueryOptions, useGetAutopayStatus] =
  createQuery('getAutopayStatus');
export const [getSetAutopayStatusMutationOptions, useSetAutopayStatus] =
  createMutation('setAutopayStatus');
export const [
  getGetRepaymentAutopayStatusQueryKey,
  useGetRepaymentAutopayStatusQueryOptions,
  useGetRepaymentAutopayStatus,
] = createQuery('getRepaymentAutopayStatus');
export const [getSetRepaymentAutopayStatusMutationOptions, useSetRepaymentAutopayStatus] =
  createMutation('setRepaymentAutopayStatus');
export const [
  getGetRentReportingStatusQueryKey,
  useGetRentReportingStatusQueryOptions,
  useGetRentReportingStatus,
] = createQuery('getRentReportingStatus');
export const [getSetRentReportingStatusMutationOptions, useSetRentReportingStatus] =
  createMutation('setRentReportingStatus');
export const [getGetOwedMmfsQueryKey, useGetOwedMmfsQueryOptions, useGetOwedMmfs] =
  createQuery('getOwedMmfs');
export const [
  getGetMmfEnforcementQueryKey,
  useGetMmfEnforcementQueryOptions,
  useGetMmfEnforcement,
] = createQuery('getMmfEnforcement');
export const [getGetSubscriptionsQueryKey, useGetSubscriptionsQueryOptions, useGetSubscriptions] =
  createQuery('getSubscriptions');
export const [getUpdateSubscriptionsMutationOptions, useUpdateSubscriptions] =
  createMutation('updateSubscriptions');
/**
 * A POST and therefore a mutation, although its name begins with get. It runs when the caller
 * triggers it, not on render.
 */
export const [getGetNotificationsJWTMutationOptions, useGetNotificationsJWT] =
  createMutation('getNotificationsJWT');
export const [
  getGetCookieConsentsQueryKey,
  useGetCookieConsentsQueryOptions,
  useGetCookieConsents,
] = createQuery('getCookieConsents');
export const [getSetCookieConsentsMutationOptions, useSetCookieConsents] =
  createMutation('setCookieConsents');
export const [getRequestCallMutationOptions, useRequestCall] = createMutation('requestCall');
/**
 * Sends a POST on render, with the provider as its body. A different provider is a different
 * query.
 */
export const [
  getGenerateChatbotTokenQueryKey,
  useGenerateChatbotTokenQueryOptions,
  useGenerateChatbotToken,
] = createQuery('generateChatbotToken');
export const [getGetIncentivesQueryKey, useGetIncentivesQueryOptions, useGetIncentives] =
  createQuery('getIncentives');
/**
 * The referral data travels as params and not as a body, so a caller passes params in the
 * mutation's variables.
 */
export const [getIncentivesRegisterMutationOptions, useIncentivesRegister] =
  createMutation('incentivesRegister');

// Called outside the hooks
type CustomerInLink = { customerPublicId: string };

/**
 * Same request as useGenerateAuthToken, for a caller that manages its own state. The id goes into
 * the path as an encoded segment, and a missing or empty one rejects before anything is sent.
 */
export function generateAuthToken(pathParams: CustomerInLink, signal?: AbortSignal) {
  return callEndpoint('generateAuthToken', { pathParams, signal });
}

/**
 * The body type is looked up from the endpoint table, so a change to the row reaches this
 * signature by itself. The customer id comes first because it fills the path, while the token goes
 * into data.
 */
export function validateAuthToken(
  pathParams: CustomerInLink,
  data: DataOf<'validateAuthToken'>,
  signal?: AbortSignal,
) {
  return callEndpoint('validateAuthToken', { pathParams, data, signal });
}

/**
 * No customer argument is needed: the path holds the :customerPublicId placeholder and not a
 * braced name. The row limits the wait to 30 seconds, and the signal lets a caller stop sooner.
 */
export function signout(signal?: AbortSignal) {
  return callEndpoint('signout', { signal });
}
