// Written by `npm run generate` from the files in en/.
import type { ResourceKey } from 'i18next';

/**
 * Passed to the i18n setup as defaultNS, so a key without a prefix, such as no.such in the Trans
 * tests, is sought in common.json. The value has to stay the name of a getter below; otherwise
 * such keys find no text and come out as the caller's default or as the key itself. As a plain
 * string it can be read without evaluating any of the texts.
 */
export const defaultNamespace = 'common';

// Each namespace is evaluated when its first text is read, not when the app starts.
export const resources: { en: Readonly<Record<string, ResourceKey>> } = {
  en: {
    // Reading the property runs the require, and the module cache hands the same object to later
    // reads. Object.keys lists the names without running a getter, while Object.entries runs them
    // all. The catalogue test uses both: first to compare the names with the directory, then to
    // collect the texts, so a path that does not resolve fails there.
    get acceptPatriotTerms() {
      // The path has to be a string literal, because the React Native bundler finds the files to
      // include by reading the arguments of require. A path put together from the namespace name
      // at run time would not be resolved, which rules out a single loop over a list of names.
      return require('./en/acceptPatriotTerms.json');
    },
    // When ns is a list, the namespaces are searched in order up to the first hit. With account
    // before authPhoneVerify, as in the Trans tests, a subheading in this file would win and the
    // second file would not be consulted. A prefixed key that is missing here is not sought in
    // common, since no fallback namespace is set: account:no.such.text gives no.such.text.
    get account() {
      return require('./en/account.json');
    },
    get accountRecovery() {
      return require('./en/accountRecovery.json');
    },
    get accountState() {
      return require('./en/accountState.json');
    },
    get actionNeeded() {
      return require('./en/actionNeeded.json');
    },
    get actionUnavailable() {
      return require('./en/actionUnavailable.json');
    },
    get activity() {
      return require('./en/activity.json');
    },
    get addCard() {
      return require('./en/addCard.json');
    },
    get addFunds() {
      return require('./en/addFunds.json');
    },
    get addressSearch() {
      return require('./en/addressSearch.json');
    },
    get agreementScreen() {
      return require('./en/agreementScreen.json');
    },
    get agreementUpdate() {
      return require('./en/agreementUpdate.json');
    },
    // The getters stand in code unit order, where capitals come before small letters:
    // agreementScreen, agreementUpdate, agreements. A plain sort() gives the same order. Lookups
    // go by name, and the catalogue test sorts both lists before comparing them, so neither
    // depends on the position of a getter.
    get agreements() {
      return require('./en/agreements.json');
    },
    get appForceUpgrade() {
      return require('./en/appForceUpgrade.json');
    },
    get appInfo() {
      return require('./en/appInfo.json');
    },
    get appRedirect() {
      return require('./en/appRedirect.json');
    },
    get approved() {
      return require('./en/approved.json');
    },
    get approvedVariant3() {
      return require('./en/approvedVariant3.json');
    },
    get authEmail2fa() {
      return require('./en/authEmail2fa.json');
    },
    get authErrors() {
      return require('./en/authErrors.json');
    },
    get authLinkExpired() {
      return require('./en/authLinkExpired.json');
    },
    get authPhoneEntry() {
      return require('./en/authPhoneEntry.json');
    },
    // The subheading has its phone placeholder inside a bold tag, and both names are shared with
    // the callers. Without a phone value the place stays blank, and without a bold component Trans
    // shows the number unstyled. Read through i18n.t in place of Trans, the text would still
    // contain the tags as characters.
    get authPhoneVerify() {
      return require('./en/authPhoneVerify.json');
    },
    get authPhoneVerifyRedesignExperiment() {
      return require('./en/authPhoneVerifyRedesignExperiment.json');
    },
    get authPhoneVerifyTreatment() {
      return require('./en/authPhoneVerifyTreatment.json');
    },
    get authorizationNeeded() {
      return require('./en/authorizationNeeded.json');
    },
    get autopayNudge() {
      return require('./en/autopayNudge.json');
    },
    get bankAccountDetails() {
      return require('./en/bankAccountDetails.json');
    },
    get bill() {
      return require('./en/bill.json');
    },
    get billAndPayments() {
      return require('./en/billAndPayments.json');
    },
    get billCard() {
      return require('./en/billCard.json');
    },
    get billConnectTerms() {
      return require('./en/billConnectTerms.json');
    },
    get billDetails() {
      return require('./en/billDetails.json');
    },
    get billOnboardingApproved() {
      return require('./en/billOnboardingApproved.json');
    },
    get billOnboardingUnableToContinue() {
      return require('./en/billOnboardingUnableToContinue.json');
    },
    get billPayNowOrLater() {
      return require('./en/billPayNowOrLater.json');
    },
    get billPaymentInProgress() {
      return require('./en/billPaymentInProgress.json');
    },
    get billerAuthRequest() {
      return require('./en/billerAuthRequest.json');
    },
    get billerDetails() {
      return require('./en/billerDetails.json');
    },
    get billerSettings() {
      return require('./en/billerSettings.json');
    },
    get billsFinalScreen() {
      return require('./en/billsFinalScreen.json');
    },
    // A slip such as billLanding for billsLanding passes the compiler, because resources is typed
    // as a record with any string as its key. At run time that namespace is undefined, and the
    // lookup does not throw: it returns the default text or the bare key, which then shows up on
    // the screen.
    get billsLanding() {
      return require('./en/billsLanding.json');
    },
    get billsOnboarding() {
      return require('./en/billsOnboarding.json');
    },
    get bottomNavBarTabs() {
      return require('./en/bottomNavBarTabs.json');
    },
    get callMe() {
      return require('./en/callMe.json');
    },
    get cancelSaveFlow() {
      return require('./en/cancelSaveFlow.json');
    },
    get cardSelection() {
      return require('./en/cardSelection.json');
    },
    get ccOaPaymentSuccess() {
      return require('./en/ccOaPaymentSuccess.json');
    },
    get ccOaReviewPayments() {
      return require('./en/ccOaReviewPayments.json');
    },
    get ccRefundFirstPayment() {
      return require('./en/ccRefundFirstPayment.json');
    },
    get ccRefundPaymentModal() {
      return require('./en/ccRefundPaymentModal.json');
    },
    get changeInstallments() {
      return require('./en/changeInstallments.json');
    },
    get changeSecondPayment() {
      return require('./en/changeSecondPayment.json');
    },
    get cobrandingBanner() {
      return require('./en/cobrandingBanner.json');
    },
    get collapsibleCard() {
      return require('./en/collapsibleCard.json');
    },
    // The namespace named by defaultNamespace. It serves lookups that give neither a prefix nor
    // ns, including those Trans makes with its default t. It is not a safety net for the other
    // namespaces: a key missing from one of them is not tried here unless the caller lists common
    // in ns.
    get common() {
      return require('./en/common.json');
    },
    get confirmAddress() {
      return require('./en/confirmAddress.json');
    },
    get confirmAddressMap() {
      return require('./en/confirmAddressMap.json');
    },
    get confirmRent() {
      return require('./en/confirmRent.json');
    },
    get confirmRentAmount() {
      return require('./en/confirmRentAmount.json');
    },
    get confirmSchedule() {
      return require('./en/confirmSchedule.json');
    },
    // congratsSubHeader exists here for the context DDA and has no bare form to fall back on.
    // i18n.exists is true with that context and false without it, and a lookup without it would
    // return the key itself. A caller has to pass the context or ask exists first.
    get congrats() {
      return require('./en/congrats.json');
    },
    // bottomPane.dueSoon has its own form for a count of 0, Your bill is due today; without it, 0
    // would take the same form as 5. In bottomPane.paid the dollar sign is part of the text, so
    // actualAmount is passed without one, or the sign would appear twice.
    get connectedBillCard() {
      return require('./en/connectedBillCard.json');
    },
    get createAccount() {
      return require('./en/createAccount.json');
    },
    get customizeYourSchedule() {
      return require('./en/customizeYourSchedule.json');
    },
    get datePicker() {
      return require('./en/datePicker.json');
    },
    get ddaLateOnboardSpeedbump() {
      return require('./en/ddaLateOnboardSpeedbump.json');
    },
    get ddaMigrationModal() {
      return require('./en/ddaMigrationModal.json');
    },
    get denied() {
      return require('./en/denied.json');
    },
    get deniedHelpModal() {
      return require('./en/deniedHelpModal.json');
    },
    get depositWithdrawalLimits() {
      return require('./en/depositWithdrawalLimits.json');
    },
    // Names are case-sensitive, and the same spelling appears in the getter, the path, the file
    // name and the callers. On a disk that ignores case a path with the wrong capitals may still
    // resolve, and then fail on one that does not.
    get docVResubmit() {
      return require('./en/docVResubmit.json');
    },
    get dontUseOrva() {
      return require('./en/dontUseOrva.json');
    },
    get editCard() {
      return require('./en/editCard.json');
    },
    get emailVerification() {
      return require('./en/emailVerification.json');
    },
    get embedAutoPayOn() {
      return require('./en/embedAutoPayOn.json');
    },
    // embedCongrats and congrats are two namespaces with no link between them. A key missing here
    // is not looked for in congrats.json. A caller that wants one to stand in for the other has to
    // give both in ns, in the order in which they should be searched.
    get embedCongrats() {
      return require('./en/embedCongrats.json');
    },
    get embedInvalidProduct() {
      return require('./en/embedInvalidProduct.json');
    },
    get embedNotRentDay() {
      return require('./en/embedNotRentDay.json');
    },
    get embedPayNowReview() {
      return require('./en/embedPayNowReview.json');
    },
    get embedPaymentStarted() {
      return require('./en/embedPaymentStarted.json');
    },
    get embedPropertyMismatch() {
      return require('./en/embedPropertyMismatch.json');
    },
    get embedRemoveDDA() {
      return require('./en/embedRemoveDDA.json');
    },
    get embedRentSplitInProgress() {
      return require('./en/embedRentSplitInProgress.json');
    },
    get embedServiceIssue() {
      return require('./en/embedServiceIssue.json');
    },
    get embedSettings() {
      return require('./en/embedSettings.json');
    },
    get embedSomethingWentWrong() {
      return require('./en/embedSomethingWentWrong.json');
    },
    get error() {
      return require('./en/error.json');
    },
    get errorBoundaryMobile() {
      return require('./en/errorBoundaryMobile.json');
    },
    get errorBoundaryWeb() {
      return require('./en/errorBoundaryWeb.json');
    },
    get evaluateOfferErrorModal() {
      return require('./en/evaluateOfferErrorModal.json');
    },
    get extendedBpWindow() {
      return require('./en/extendedBpWindow.json');
    },
    // There is no setter, so assigning another object to resources.en.feeBreakdown throws a
    // TypeError in module code, and the Readonly type refuses it at compile time. The object
    // returned is the shared, cached one: a change made inside it would be seen by later readers
    // as well.
    get feeBreakdown() {
      return require('./en/feeBreakdown.json');
    },
    get financialPartners() {
      return require('./en/financialPartners.json');
    },
    get fullOrva() {
      return require('./en/fullOrva.json');
    },
    get fundsEducation() {
      return require('./en/fundsEducation.json');
    },
    get fundsEducationRefresh() {
      return require('./en/fundsEducationRefresh.json');
    },
    get guidedServiceIssue() {
      return require('./en/guidedServiceIssue.json');
    },
    get headers() {
      return require('./en/headers.json');
    },
    get help() {
      return require('./en/help.json');
    },
    // restartOnboarding has a form for the context cancelInviteAndRestart, stored under the key
    // with an underscore and the context added. The context string is thus shared between this
    // file and the callers. If one side is renamed alone, the lookup drops to the bare key without
    // an error and shows other wording or the key.
    get helpMenuModal() {
      return require('./en/helpMenuModal.json');
    },
    get homeBanner() {
      return require('./en/homeBanner.json');
    },
    get homeCard() {
      return require('./en/homeCard.json');
    },
    get homeNotifications() {
      return require('./en/homeNotifications.json');
    },
    // dayOfMonthSelectLabel has no form for the context DDA, so a lookup with that context gives
    // the base text, Day of the month. Adding a key with the ending _DDA would change what such
    // callers show without any change in their code.
    get horizontalDatePicker() {
      return require('./en/horizontalDatePicker.json');
    },
    get howDidYouHearAboutUs() {
      return require('./en/howDidYouHearAboutUs.json');
    },
    get howSplittingWorks() {
      return require('./en/howSplittingWorks.json');
    },
    get incomeBelowThreshold() {
      return require('./en/incomeBelowThreshold.json');
    },
    get incomeVerificationBankLink() {
      return require('./en/incomeVerificationBankLink.json');
    },
    get incomeVerificationHangTight() {
      return require('./en/incomeVerificationHangTight.json');
    },
    get incomeVerificationIncomeAmount() {
      return require('./en/incomeVerificationIncomeAmount.json');
    },
    get incomeVerificationManualReview() {
      return require('./en/incomeVerificationManualReview.json');
    },
    get installmentPaymentModal() {
      return require('./en/installmentPaymentModal.json');
    },
    get installmentPlanBreakdown() {
      return require('./en/installmentPlanBreakdown.json');
    },
    get interestRate() {
      return require('./en/interestRate.json');
    },
    get inviteProperty() {
      return require('./en/inviteProperty.json');
    },
    get ivSuspension() {
      return require('./en/ivSuspension.json');
    },
    get legalAgreements() {
      return require('./en/legalAgreements.json');
    },
    // For overduePayment the caller joins paymentNumbers itself, as in 1, 2 and 3, while count
    // separately picks between Overdue payment and Overdue payments; the two have to agree.
    // customPayment.error is read as a whole group, so the names tooHigh and tooLow are part of
    // the result. The ctaText group is also reached through a key prefix, so moving pay out of it
    // breaks those lookups.
    get makeInstallmentPayment() {
      return require('./en/makeInstallmentPayment.json');
    },
    // screen.title.oneTime is one flat key whose name contains dots, not three nested levels. The
    // lookup still works because i18next also tries neighbouring parts of the path joined by dots
    // when a level is not found.
    get makePayment() {
      return require('./en/makePayment.json');
    },
    get makePaymentBanner() {
      return require('./en/makePaymentBanner.json');
    },
    get membership() {
      return require('./en/membership.json');
    },
    get migrationAgreement() {
      return require('./en/migrationAgreement.json');
    },
    get mmfDueWarning() {
      return require('./en/mmfDueWarning.json');
    },
    get moveInCompleted() {
      return require('./en/moveInCompleted.json');
    },
    get moveInFullyPaid() {
      return require('./en/moveInFullyPaid.json');
    },
    get moveInHeader() {
      return require('./en/moveInHeader.json');
    },
    get moveInHome() {
      return require('./en/moveInHome.json');
    },
    get moveInLanding() {
      return require('./en/moveInLanding.json');
    },
    get moveInSuccess() {
      return require('./en/moveInSuccess.json');
    },
    get moveInWaitlist() {
      return require('./en/moveInWaitlist.json');
    },
    get multiBill() {
      return require('./en/multiBill.json');
    },
    get multiBillDetail() {
      return require('./en/multiBillDetail.json');
    },
    get multiBillServiceIssue() {
      return require('./en/multiBillServiceIssue.json');
    },
    get multiCards() {
      return require('./en/multiCards.json');
    },
    // Here a flat key with dots sits inside a group, so part of the path dda.step.three.cta is
    // nesting and part is a literal name. A call looks the same either way, and the catalogue test
    // joins both kinds with dots, so its check covers them alike.
    get needHelp() {
      return require('./en/needHelp.json');
    },
    get notAvailable() {
      return require('./en/notAvailable.json');
    },
    get notEligible() {
      return require('./en/notEligible.json');
    },
    get notificationCarousel() {
      return require('./en/notificationCarousel.json');
    },
    get notifications() {
      return require('./en/notifications.json');
    },
    get oaCard() {
      return require('./en/oaCard.json');
    },
    get oaConfirmRent() {
      return require('./en/oaConfirmRent.json');
    },
    get oaHelpMenu() {
      return require('./en/oaHelpMenu.json');
    },
    get oaPaymentMethodSelection() {
      return require('./en/oaPaymentMethodSelection.json');
    },
    get oaPaymentSuccess() {
      return require('./en/oaPaymentSuccess.json');
    },
    get oaPortalDebitSwitchTooltip() {
      return require('./en/oaPortalDebitSwitchTooltip.json');
    },
    get oaPortalInstructionsOverlay() {
      return require('./en/oaPortalInstructionsOverlay.json');
    },
    get oaPortalQuestion() {
      return require('./en/oaPortalQuestion.json');
    },
    get oaPortalQuestionV2() {
      return require('./en/oaPortalQuestionV2.json');
    },
    get oaPortalReminderCard() {
      return require('./en/oaPortalReminderCard.json');
    },
    get oaPortalSkipVerificationModal() {
      return require('./en/oaPortalSkipVerificationModal.json');
    },
    get oauthConsent() {
      return require('./en/oauthConsent.json');
    },
    get oauthInvalidConnection() {
      return require('./en/oauthInvalidConnection.json');
    },
    get onboardingBillConnectFailedModal() {
      return require('./en/onboardingBillConnectFailedModal.json');
    },
    get onboardingCFUBankLink() {
      return require('./en/onboardingCFUBankLink.json');
    },
    get onboardingCFUChoice() {
      return require('./en/onboardingCFUChoice.json');
    },
    get onboardingCFUConfirmIdentity() {
      return require('./en/onboardingCFUConfirmIdentity.json');
    },
    get onboardingCFUCongrats() {
      return require('./en/onboardingCFUCongrats.json');
    },
    get onboardingCFUHangTight() {
      return require('./en/onboardingCFUHangTight.json');
    },
    get onboardingCFUIntro() {
      return require('./en/onboardingCFUIntro.json');
    },
    get onboardingChooseAddress() {
      return require('./en/onboardingChooseAddress.json');
    },
    get onboardingCombinedPrefills() {
      return require('./en/onboardingCombinedPrefills.json');
    },
    get onboardingConfirmAddress() {
      return require('./en/onboardingConfirmAddress.json');
    },
    get onboardingConfirmCard() {
      return require('./en/onboardingConfirmCard.json');
    },
    get onboardingCustomizeLoanDuration() {
      return require('./en/onboardingCustomizeLoanDuration.json');
    },
    get onboardingFrozenCredit() {
      return require('./en/onboardingFrozenCredit.json');
    },
    get onboardingHangTight() {
      return require('./en/onboardingHangTight.json');
    },
    get onboardingHangTightPaymentCheck() {
      return require('./en/onboardingHangTightPaymentCheck.json');
    },
    get onboardingINNPrefillRentAmount() {
      return require('./en/onboardingINNPrefillRentAmount.json');
    },
    get onboardingInvalidUnitSelectedModal() {
      return require('./en/onboardingInvalidUnitSelectedModal.json');
    },
    get onboardingOrvaVozezareAddressEntry() {
      return require('./en/onboardingOrvaVozezareAddressEntry.json');
    },
    get onboardingOrvaVozezareConfirmSuggestedAddress() {
      return require('./en/onboardingOrvaVozezareConfirmSuggestedAddress.json');
    },
    get onboardingOrvaVozezareDDAAddBank() {
      return require('./en/onboardingOrvaVozezareDDAAddBank.json');
    },
    get onboardingOrvaVozezareDDASingle() {
      return require('./en/onboardingOrvaVozezareDDASingle.json');
    },
    get onboardingOrvaVozezareHowItWorks() {
      return require('./en/onboardingOrvaVozezareHowItWorks.json');
    },
    get onboardingOrvaVozezareIntro() {
      return require('./en/onboardingOrvaVozezareIntro.json');
    },
    get onboardingP2PIntro() {
      return require('./en/onboardingP2PIntro.json');
    },
    get onboardingPaymentBreakdown() {
      return require('./en/onboardingPaymentBreakdown.json');
    },
    get onboardingPaymentManualEntry() {
      return require('./en/onboardingPaymentManualEntry.json');
    },
    get onboardingPaymentManualEntryBreakdown() {
      return require('./en/onboardingPaymentManualEntryBreakdown.json');
    },
    get onboardingPaymentOptions() {
      return require('./en/onboardingPaymentOptions.json');
    },
    get onboardingPaymentPlanSelection() {
      return require('./en/onboardingPaymentPlanSelection.json');
    },
    get onboardingPifApproval() {
      return require('./en/onboardingPifApproval.json');
    },
    get onboardingPropertySearch() {
      return require('./en/onboardingPropertySearch.json');
    },
    get onboardingRentAmount() {
      return require('./en/onboardingRentAmount.json');
    },
    get onboardingSoftCreditCheck() {
      return require('./en/onboardingSoftCreditCheck.json');
    },
    get onboardingSoftCreditCheckPif() {
      return require('./en/onboardingSoftCreditCheckPif.json');
    },
    // The endings Pif and Treatment belong to the names of namespaces, so neither a context nor a
    // count chooses between these files. i18next adds such endings to the key, after an
    // underscore, and stays within the namespace it was given. The caller has to name the variant
    // it wants.
    get onboardingSoftCreditCheckTreatment() {
      return require('./en/onboardingSoftCreditCheckTreatment.json');
    },
    get onboardingTechIssue() {
      return require('./en/onboardingTechIssue.json');
    },
    get onboardingUnitSelection() {
      return require('./en/onboardingUnitSelection.json');
    },
    get onboardingWaitlist() {
      return require('./en/onboardingWaitlist.json');
    },
    get orvaFundsTakeover() {
      return require('./en/orvaFundsTakeover.json');
    },
    get orvaInApp() {
      return require('./en/orvaInApp.json');
    },
    get p2pNotAvailable() {
      return require('./en/p2pNotAvailable.json');
    },
    get partnerAutopaySuccess() {
      return require('./en/partnerAutopaySuccess.json');
    },
    get partnerBillError() {
      return require('./en/partnerBillError.json');
    },
    get partnerBrandedFooter() {
      return require('./en/partnerBrandedFooter.json');
    },
    get partnerChoosePaymentPlan() {
      return require('./en/partnerChoosePaymentPlan.json');
    },
    get partnerConfirmSchedule() {
      return require('./en/partnerConfirmSchedule.json');
    },
    get partnerEarlyError() {
      return require('./en/partnerEarlyError.json');
    },
    get partnerEligibilityError() {
      return require('./en/partnerEligibilityError.json');
    },
    get partnerGenericError() {
      return require('./en/partnerGenericError.json');
    },
    get partnerInProgressSuccess() {
      return require('./en/partnerInProgressSuccess.json');
    },
    get partnerLoading() {
      return require('./en/partnerLoading.json');
    },
    get partnerOfferDenied() {
      return require('./en/partnerOfferDenied.json');
    },
    get partnerPaymentError() {
      return require('./en/partnerPaymentError.json');
    },
    get partnerWarningOutsideBp() {
      return require('./en/partnerWarningOutsideBp.json');
    },
    get paymentCard() {
      return require('./en/paymentCard.json');
    },
    get paymentHangTight() {
      return require('./en/paymentHangTight.json');
    },
    get paymentList() {
      return require('./en/paymentList.json');
    },
    get paymentLoanDurationBreakdown() {
      return require('./en/paymentLoanDurationBreakdown.json');
    },
    get paymentMethods() {
      return require('./en/paymentMethods.json');
    },
    get paymentPlan() {
      return require('./en/paymentPlan.json');
    },
    get paymentResponses() {
      return require('./en/paymentResponses.json');
    },
    get paymentSettings() {
      return require('./en/paymentSettings.json');
    },
    get pifLaunchAnnouncement() {
      return require('./en/pifLaunchAnnouncement.json');
    },
    // New keys in a JSON file need no change here, since a getter returns the whole file. The
    // catalogue test does react to them: it expects at least 4431 texts and exactly 42 empty ones.
    // A flat key a.b beside a group a that holds b would give two texts the same path, and if they
    // differ, one of them fails its lookup check.
    get privacy() {
      return require('./en/privacy.json');
    },
    get propertyBanner() {
      return require('./en/propertyBanner.json');
    },
    get propertyDetails() {
      return require('./en/propertyDetails.json');
    },
    get pushPermissionModal() {
      return require('./en/pushPermissionModal.json');
    },
    get qvoMigrationModal() {
      return require('./en/qvoMigrationModal.json');
    },
    get rateOrvaModal() {
      return require('./en/rateOrvaModal.json');
    },
    get readyToGo() {
      return require('./en/readyToGo.json');
    },
    get referrals() {
      return require('./en/referrals.json');
    },
    get referralsCtaCard() {
      return require('./en/referralsCtaCard.json');
    },
    get refundFirstPayment() {
      return require('./en/refundFirstPayment.json');
    },
    get refundPaymentModal() {
      return require('./en/refundPaymentModal.json');
    },
    get relinkOAToDI() {
      return require('./en/relinkOAToDI.json');
    },
    get rentAmountDoesntMatchModal() {
      return require('./en/rentAmountDoesntMatchModal.json');
    },
    get rentAndPayment() {
      return require('./en/rentAndPayment.json');
    },
    get rentAutopayDangerModal() {
      return require('./en/rentAutopayDangerModal.json');
    },
    get rentAutopayModal() {
      return require('./en/rentAutopayModal.json');
    },
    get rentConfirmed() {
      return require('./en/rentConfirmed.json');
    },
    get rentDifferenceBreakdown() {
      return require('./en/rentDifferenceBreakdown.json');
    },
    get rentHistory() {
      return require('./en/rentHistory.json');
    },
    get rentReporting() {
      return require('./en/rentReporting.json');
    },
    get rentStatusCard() {
      return require('./en/rentStatusCard.json');
    },
    get rentTracker() {
      return require('./en/rentTracker.json');
    },
    get rentTransactionDetails() {
      return require('./en/rentTransactionDetails.json');
    },
    get requestProvider() {
      return require('./en/requestProvider.json');
    },
    get reschedule() {
      return require('./en/reschedule.json');
    },
    get restartOnboardingNudge() {
      return require('./en/restartOnboardingNudge.json');
    },
    // The text steps.splitRent.estimateRent is empty, and an empty text counts as found: the
    // lookup returns an empty string, not the key. Removing the entry is therefore not the same as
    // leaving it empty, as the key would then appear on the screen. It would also change the exact
    // number of empty texts that the catalogue test expects.
    get resumeOnboarding() {
      return require('./en/resumeOnboarding.json');
    },
    get reviewPayments() {
      return require('./en/reviewPayments.json');
    },
    get saveCardAsBackupModal() {
      return require('./en/saveCardAsBackupModal.json');
    },
    get selectProvider() {
      return require('./en/selectProvider.json');
    },
    get serviceIssue() {
      return require('./en/serviceIssue.json');
    },
    get sessionRevoked() {
      return require('./en/sessionRevoked.json');
    },
    get setYourPaymentSchedule() {
      return require('./en/setYourPaymentSchedule.json');
    },
    get settings() {
      return require('./en/settings.json');
    },
    get settingsLoanDetails() {
      return require('./en/settingsLoanDetails.json');
    },
    get settingsProperty() {
      return require('./en/settingsProperty.json');
    },
    get singleSelect() {
      return require('./en/singleSelect.json');
    },
    get softCreditCheckHelpModal() {
      return require('./en/softCreditCheckHelpModal.json');
    },
    // The repeated StepUp is part of the name, and this namespace is distinct from
    // stepUpToSplitRent below. Shortening it means changing the getter, the path, the JSON file
    // name and the callers together. The catalogue test compares getters with files but does not
    // see a caller left with the old name.
    get stepUpStepUpToSplitRentSettingsNudge() {
      return require('./en/stepUpStepUpToSplitRentSettingsNudge.json');
    },
    get stepUpToSplitRent() {
      return require('./en/stepUpToSplitRent.json');
    },
    get suggestADate() {
      return require('./en/suggestADate.json');
    },
    get switchDDAtoVCautoRefund() {
      return require('./en/switchDDAtoVCautoRefund.json');
    },
    // English counts use the forms one and other, and i18next adds zero. A count of 2 therefore
    // asks lineItemDisplayTitle.base for its other form and then for the bare key, giving Payment
    // amount. An ending _two is not tried for a count; such a key is reached only by its full
    // name.
    get transactionDetails() {
      return require('./en/transactionDetails.json');
    },
    get updateBillingAddress() {
      return require('./en/updateBillingAddress.json');
    },
    get updateOffer() {
      return require('./en/updateOffer.json');
    },
    get updateRent() {
      return require('./en/updateRent.json');
    },
    get verificationJustALittleLonger() {
      return require('./en/verificationJustALittleLonger.json');
    },
    get verifyIdentity() {
      return require('./en/verifyIdentity.json');
    },
    get verifyOAuth() {
      return require('./en/verifyOAuth.json');
    },
    get webview() {
      return require('./en/webview.json');
    },
    get welcome() {
      return require('./en/welcome.json');
    },
    get whereDoYouPayRent() {
      return require('./en/whereDoYouPayRent.json');
    },
    get whiteLabelLogin() {
      return require('./en/whiteLabelLogin.json');
    },
    get whyDidMyRentChangeModal() {
      return require('./en/whyDidMyRentChangeModal.json');
    },
    // Adding or removing a namespace takes three steps that belong together: the JSON file in en/,
    // the getter here and the number 271 in the catalogue test. A file without a getter cannot be
    // reached by any lookup, and a getter without a file throws when it is first read, not when
    // the app starts.
    get withdrawFunds() {
      return require('./en/withdrawFunds.json');
    },
  },
};
