/*
 * Gathers the event groups, each from its own module, into one object, so that callers need a
 * single import to reach them. Control is short: reading a property runs its getter, which returns
 * the imported group as it is. The object holds no state and sends nothing itself. The getters
 * matter together with `inlineRequires` in metro.config.js, which moves the loading of an import
 * to the place where its name is used. Here that place is the body of a getter, so building the
 * object loads no group.
 */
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

/** Every event factory of the app, by group. A group is evaluated when it is first read. */
export const AnalyticsV2 = {
  // A plain shorthand property would read the import while the object is being built, and with it
  // load the group at once. A new group therefore needs two entries, an import above and a getter
  // here.
  get P2PEvents() {
    // The bare name means the import, since an object literal opens no scope for its properties.
    // Written as `this.P2PEvents`, the getter would call itself until the stack overflows.
    return P2PEvents;
  },
  get AddressSearchEvents() {
    return AddressSearchEvents;
  },
  get AgreementsConsentEvents() {
    return AgreementsConsentEvents;
  },
  get ApplicationOpenEvents() {
    return ApplicationOpenEvents;
  },
  get AuthVerificationSuccessfulEvents() {
    return AuthVerificationSuccessfulEvents;
  },
  // Separate from `AuthVerificationSuccessfulEvents` above: reading one getter does not run the
  // other.
  get AuthEvents() {
    return AuthEvents;
  },
  // Connecting bills has four groups here: this one and those that start with `Onboarding`,
  // `Reapply` and `Relink`. The prefix is the only thing that tells them apart at the call, so
  // check it when copying a line.
  get BillConnectEvents() {
    return BillConnectEvents;
  },
  get BrazeEvents() {
    return BrazeEvents;
  },
  get CancelMembershipEvents() {
    return CancelMembershipEvents;
  },
  // No return type is written on the getters. It is inferred from the import, so callers see the
  // exact type of the group, and a change in its module reaches them through the compiler.
  get CommonEvents() {
    return CommonEvents;
  },
  get ConfirmAddressMapEvents() {
    return ConfirmAddressMapEvents;
  },
  get ConfirmScheduleEvents() {
    return ConfirmScheduleEvents;
  },
  // The groups for the control center differ by a few letters: this name and
  // `ControlCenterOaBillsInAppEvents` vary only in `Oa`, and both are valid, so the compiler does
  // not notice a mix-up unless the members differ.
  get ControlCenterBillsInAppEvents() {
    return ControlCenterBillsInAppEvents;
  },
  get ControlCenterBillsSetupEvents() {
    return ControlCenterBillsSetupEvents;
  },
  get ControlCenterEmbedBillsOnboardingEvents() {
    return ControlCenterEmbedBillsOnboardingEvents;
  },
  get ControlCenterOaBillsInAppEvents() {
    return ControlCenterOaBillsInAppEvents;
  },
  get ControlCenterOaBillsEvents() {
    return ControlCenterOaBillsEvents;
  },
  get CookieConsentManagementEvents() {
    return CookieConsentManagementEvents;
  },
  get Email2faEvents() {
    return Email2faEvents;
  },
  // There is no setter, so TypeScript treats the property as read-only, and an assignment from a
  // module throws a TypeError.
  get EmbedEvents() {
    return EmbedEvents;
  },
  get OrvaVozezareEvents() {
    return OrvaVozezareEvents;
  },
  get OrvaFundsEvents() {
    return OrvaFundsEvents;
  },
  get FullOrvaEvents() {
    return FullOrvaEvents;
  },
  get GuidedServiceIssueEvents() {
    return GuidedServiceIssueEvents;
  },
  get HelpCenterEvents() {
    return HelpCenterEvents;
  },
  get HelpMenuEvents() {
    return HelpMenuEvents;
  },
  // Nothing is cached here and nothing needs to be: a module is evaluated once, so two reads of
  // `AnalyticsV2.HomeEvents` give the same object.
  get HomeEvents() {
    return HomeEvents;
  },
  get IvSuspensionEvents() {
    return IvSuspensionEvents;
  },
  get LaunchdarklyWrapperEvents() {
    return LaunchdarklyWrapperEvents;
  },
  get MakePaymentEvents() {
    return MakePaymentEvents;
  },
  get MarkdownEvents() {
    return MarkdownEvents;
  },
  // Not the same as `MartechOnboardingFunnelEvents` below, which lacks `Bills` and comes from a
  // module of its own.
  get MartechBillsOnboardingFunnelEvents() {
    return MartechBillsOnboardingFunnelEvents;
  },
  get MartechOnboardingFunnelEvents() {
    return MartechOnboardingFunnelEvents;
  },
  get MigrationAgreementEvents() {
    return MigrationAgreementEvents;
  },
  get MmfEnforcementEvents() {
    return MmfEnforcementEvents;
  },
  get ModalNavigationEvents() {
    return ModalNavigationEvents;
  },
  get MultiCardsEvents() {
    return MultiCardsEvents;
  },
  // Spreading the object or calling `Object.values` on it runs all the getters and so loads all
  // the groups. `Object.keys` reads the names only, and destructuring one group runs just that
  // getter.
  get NavigationEvents() {
    return NavigationEvents;
  },
  get NotificationCarouselEvents() {
    return NotificationCarouselEvents;
  },
  get OnboardingP2PEvents() {
    return OnboardingP2PEvents;
  },
  get OnboardingBillConnectEvents() {
    return OnboardingBillConnectEvents;
  },
  get OnboardingCreateAccountPrefillEvents() {
    return OnboardingCreateAccountPrefillEvents;
  },
  get OnboardingOaCfuExperimentEvents() {
    return OnboardingOaCfuExperimentEvents;
  },
  get OnboardingMoveInEvents() {
    return OnboardingMoveInEvents;
  },
  // Differs from the next getter only by `Prefill` in the name; the two return different imports.
  get OnboardingMultiAddressMatchPrefillEvents() {
    return OnboardingMultiAddressMatchPrefillEvents;
  },
  get OnboardingMultiAddressMatchEvents() {
    return OnboardingMultiAddressMatchEvents;
  },
  get OnboardingQuickStartEvents() {
    return OnboardingQuickStartEvents;
  },
  // The group without a further word in its name. The longer `Onboarding` names are not nested in
  // it but stand beside it as properties of their own.
  get OnboardingEvents() {
    return OnboardingEvents;
  },
  get PartnerEmbedEvents() {
    return PartnerEmbedEvents;
  },
  get PayInFullOnboardingEvents() {
    return PayInFullOnboardingEvents;
  },
  get PaymentPlanEvents() {
    return PaymentPlanEvents;
  },
  // knip.config.ts counts the source files of this package as entries, so a group file that has no
  // getter here is not reported as unused.
  get PrefillsEvents() {
    return PrefillsEvents;
  },
  get PushPermissionModalEvents() {
    return PushPermissionModalEvents;
  },
  get ReapplyBillConnectEvents() {
    return ReapplyBillConnectEvents;
  },
  get ReferralsEvents() {
    return ReferralsEvents;
  },
  get RelinkBillConnectEvents() {
    return RelinkBillConnectEvents;
  },
  get RentAutopayEvents() {
    return RentAutopayEvents;
  },
  // Unrelated to `ReviewsEvents` below as far as this object goes, in spite of the shared start of
  // the name.
  get ReviewPaymentsEvents() {
    return ReviewPaymentsEvents;
  },
  get ReviewsEvents() {
    return ReviewsEvents;
  },
  get SessionManagementEvents() {
    return SessionManagementEvents;
  },
  // With inlined requires, an error thrown while a group's module is evaluated appears at the
  // first read of the group and not at the start of the app.
  get SettingsEvents() {
    return SettingsEvents;
  },
  get StepUpEvents() {
    return StepUpEvents;
  },
  get DodidudCallMeEvents() {
    return DodidudCallMeEvents;
  },
  get ThreeDSecureWebviewEvents() {
    return ThreeDSecureWebviewEvents;
  },
  get TrackingTransparencyEvents() {
    return TrackingTransparencyEvents;
  },
  get UserAttributionEvents() {
    return UserAttributionEvents;
  },
  // The getters stand in the order of the imports, which makes it easy to compare the two lists
  // when a group is added or removed.
  get WelcomeScreensEvents() {
    return WelcomeScreensEvents;
  },
};
