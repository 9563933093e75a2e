import { P2PEvents } from './events/P2PEvents';
import { AddressSearchEvents } from './events/AddressSearchEvents';
import { AgreementsConsentEvents } from './events/AgreementsConsentEvents';
import { ApplicationOpenEvents } from './events/ApplicationOpenEvents';
import { AuthVerificationSuccessfulEvents } from './events/AuthVerificationSuccessfulEvents';
import { AuthEvents } from './events/AuthEvents';
import { BillConnectEvents } from './events/BillConnectEvents';
import { BrazeEvents } from './events/BrazeEvents';
import { CancelMembershipEvents } from './events/CancelMembershipEvents';
import { CommonEvents } from './events/CommonEvents';
import { ConfirmAddressMapEvents } from './events/ConfirmAddressMapEvents';
import { ConfirmScheduleEvents } from './events/ConfirmScheduleEvents';
import { ControlCenterBillsInAppEvents } from './events/ControlCenterBillsInAppEvents';
import { ControlCenterBillsSetupEvents } from './events/ControlCenterBillsSetupEvents';
import { ControlCenterEmbedBillsOnboardingEvents } from './events/ControlCenterEmbedBillsOnboardingEvents';
import { ControlCenterOaBillsInAppEvents } from './events/ControlCenterOaBillsInAppEvents';
import { ControlCenterOaBillsEvents } from './events/ControlCenterOaBillsEvents';
import { CookieConsentManagementEvents } from './events/CookieConsentManagementEvents';
import { Email2faEvents } from './events/Email2faEvents';
import { EmbedEvents } from './events/EmbedEvents';
import { OrvaVozezareEvents } from './events/OrvaVozezareEvents';
import { OrvaFundsEvents } from './events/OrvaFundsEvents';
import { FullOrvaEvents } from './events/FullOrvaEvents';
import { GuidedServiceIssueEvents } from './events/GuidedServiceIssueEvents';
import { HelpCenterEvents } from './events/HelpCenterEvents';
import { HelpMenuEvents } from './events/HelpMenuEvents';
import { HomeEvents } from './events/HomeEvents';
import { IvSuspensionEvents } from './events/IvSuspensionEvents';
import { LaunchdarklyWrapperEvents } from './events/LaunchdarklyWrapperEvents';
import { MakePaymentEvents } from './events/MakePaymentEvents';
import { MarkdownEvents } from './events/MarkdownEvents';
import { MartechBillsOnboardingFunnelEvents } from './events/MartechBillsOnboardingFunnelEvents';
import { MartechOnboardingFunnelEvents } from './events/MartechOnboardingFunnelEvents';
import { MigrationAgreementEvents } from './events/MigrationAgreementEvents';
import { MmfEnforcementEvents } from './events/MmfEnforcementEvents';
import { ModalNavigationEvents } from './events/ModalNavigationEvents';
import { MultiCardsEvents } from './events/MultiCardsEvents';
import { NavigationEvents } from './events/NavigationEvents';
import { NotificationCarouselEvents } from './events/NotificationCarouselEvents';
import { OnboardingP2PEvents } from './events/OnboardingP2PEvents';
import { OnboardingBillConnectEvents } from './events/OnboardingBillConnectEvents';
import { OnboardingCreateAccountPrefillEvents } from './events/OnboardingCreateAccountPrefillEvents';
import { OnboardingOaCfuExperimentEvents } from './events/OnboardingOaCfuExperimentEvents';
import { OnboardingMoveInEvents } from './events/OnboardingMoveInEvents';
import { OnboardingMultiAddressMatchPrefillEvents } from './events/OnboardingMultiAddressMatchPrefillEvents';
import { OnboardingMultiAddressMatchEvents } from './events/OnboardingMultiAddressMatchEvents';
import { OnboardingQuickStartEvents } from './events/OnboardingQuickStartEvents';
import { OnboardingEvents } from './events/OnboardingEvents';
import { PartnerEmbedEvents } from './events/PartnerEmbedEvents';
import { PayInFullOnboardingEvents } from './events/PayInFullOnboardingEvents';
import { PaymentPlanEvents } from './events/PaymentPlanEvents';
import { PrefillsEvents } from './events/PrefillsEvents';
import { PushPermissionModalEvents } from './events/PushPermissionModalEvents';
import { ReapplyBillConnectEvents } from './events/ReapplyBillConnectEvents';
import { ReferralsEvents } from './events/ReferralsEvents';
import { RelinkBillConnectEvents } from './events/RelinkBillConnectEvents';
import { RentAutopayEvents } from './events/RentAutopayEvents';
import { ReviewPaymentsEvents } from './events/ReviewPaymentsEvents';
import { ReviewsEvents } from './events/ReviewsEvents';
import { SessionManagementEvents } from './events/SessionManagementEvents';
import { SettingsEvents } from './events/SettingsEvents';
import { StepUpEvents } from './events/StepUpEvents';
import { DodidudCallMeEvents } from './events/DodidudCallMeEvents';
import { ThreeDSecureWebviewEvents } from './events/ThreeDSecureWebviewEvents';
import { TrackingTransparencyEvents } from './events/TrackingTransparencyEvents';
import { UserAttributionEvents } from './events/UserAttributionEvents';
import { WelcomeScreensEvents } from './events/WelcomeScreensEvents';

/** Every event factory of the app, by group. */
export const AnalyticsV2 = {
  P2PEvents,
  AddressSearchEvents,
  AgreementsConsentEvents,
  ApplicationOpenEvents,
  AuthVerificationSuccessfulEvents,
  AuthEvents,
  BillConnectEvents,
  BrazeEvents,
  CancelMembershipEvents,
  CommonEvents,
  ConfirmAddressMapEvents,
  ConfirmScheduleEvents,
  ControlCenterBillsInAppEvents,
  ControlCenterBillsSetupEvents,
  ControlCenterEmbedBillsOnboardingEvents,
  ControlCenterOaBillsInAppEvents,
  ControlCenterOaBillsEvents,
  CookieConsentManagementEvents,
  Email2faEvents,
  EmbedEvents,
  OrvaVozezareEvents,
  OrvaFundsEvents,
  FullOrvaEvents,
  GuidedServiceIssueEvents,
  HelpCenterEvents,
  HelpMenuEvents,
  HomeEvents,
  IvSuspensionEvents,
  LaunchdarklyWrapperEvents,
  MakePaymentEvents,
  MarkdownEvents,
  MartechBillsOnboardingFunnelEvents,
  MartechOnboardingFunnelEvents,
  MigrationAgreementEvents,
  MmfEnforcementEvents,
  ModalNavigationEvents,
  MultiCardsEvents,
  NavigationEvents,
  NotificationCarouselEvents,
  OnboardingP2PEvents,
  OnboardingBillConnectEvents,
  OnboardingCreateAccountPrefillEvents,
  OnboardingOaCfuExperimentEvents,
  OnboardingMoveInEvents,
  OnboardingMultiAddressMatchPrefillEvents,
  OnboardingMultiAddressMatchEvents,
  OnboardingQuickStartEvents,
  OnboardingEvents,
  PartnerEmbedEvents,
  PayInFullOnboardingEvents,
  PaymentPlanEvents,
  PrefillsEvents,
  PushPermissionModalEvents,
  ReapplyBillConnectEvents,
  ReferralsEvents,
  RelinkBillConnectEvents,
  RentAutopayEvents,
  ReviewPaymentsEvents,
  ReviewsEvents,
  SessionManagementEvents,
  SettingsEvents,
  StepUpEvents,
  DodidudCallMeEvents,
  ThreeDSecureWebviewEvents,
  TrackingTransparencyEvents,
  UserAttributionEvents,
  WelcomeScreensEvents,
};
