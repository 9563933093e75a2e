// These find their next routes by the current flow, so reapply and step-up mount them as they are.
export {
  OnboardingDocvHangTightContainer as ReapplyDocVHangTight,
  OnboardingDocvResubmitContainer as ReapplyDocumentVerificationResubmitPage,
  OnboardingIvBankLinkContainer as ReapplyIVBankLinkPage,
  OnboardingIvHangTightContainer as ReapplyIncomeVerificationHangTightPage,
  OnboardingIvIncomeAmountContainer as ReapplyIVIncomeAmountScreen,
  OnboardingVerifyIdentityContainer as ReapplyVerifyIdentityPage,
} from './containers';
export {
  DocumentVerificationJustALittleLongerPage as ReapplyDocumentVerificationJustALittleLongerPage,
  JustALittleLongerPage as ReapplyJustALittleLongerPage,
} from './waiting/JustALittleLongerPage';
export { IncomeManualReviewPage as ReapplyManualReviewPage } from './waiting/ManualReviewPage';
