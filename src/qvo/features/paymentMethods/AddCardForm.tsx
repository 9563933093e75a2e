/*
 * Renders the card form and drives it from a valid submit to the result of adding the card. The
 * variant picks the texts, the kind of address section and the analytics events, while the
 * product's category decides on its own whether the card must be a debit card and whether an
 * installment plan is requested. useAddCardInfo gathers the pricing, fees and plan, and the page
 * stays behind a spinner until these have loaded. A submit turns the form values into billing
 * details and hands them to the card sequence, whose modals are rendered beside the page and call
 * onNext after a success.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ChangeCardObject, ObjectType } from '@qvo/analytics/eventValues';
import { OutlineCreditCardIcon } from '@qvo/assets/icons';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useWalletNewUIExperiment } from '@qvo/experimentation';
import { usePricingOnboardingUxGA } from '@qvo/experimentation/eligibility/usePricingOnboardingUxGA';
import { InstallmentPlanBreakdownAccordion } from '@qvo/features/fees/InstallmentPlanBreakdownAccordion';
import { useFeeNamingContext } from '@qvo/features/fees/useFeeNamingContext';
import { useOnboardingSelectedInstallmentPlanBreakdown } from '@qvo/features/fees/useOnboardingSelectedInstallmentPlanBreakdown';
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { BillingAddressSection } from './BillingAddressSection';
import { toBillingDetails } from './billingDetails';
import { BillingDetailsForm } from './BillingDetailsForm';
import { getAddCardFeeText, toMembershipFee } from './cardFeeTexts';
import { CardFields } from './CardFields';
import { CardSequenceModals } from './CardSequenceModals';
import { AddCardContentVariant } from './contentVariants';
import { useAddCardForm } from './useAddCardForm';
import { useCardSequence } from './useCardSequence';

const { stacks } = getTheme().spacing;
const {
  CHANGE_CARD,
  ONBOARDING_CHANGE_CARD,
  ADD_CARD,
  MOVE_IN_ADD,
  MULTI_BILL_ADD,
  MULTI_BILL_OA_ADD,
} = AddCardContentVariant;
const { CHANGE_CARD_CLICKED, ADD_CARD_CTA_CLICKED } = Analytics.Events;
const { CcSignupAddCardClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

/** How the texts of each use begin. */
const textPrefixes: Readonly<Record<AddCardContentVariant, string>> = {
  CHANGE_CARD: 'changeCard',
  ONBOARDING_CHANGE_CARD: 'onboardingChangeCard',
  ADD_CARD: 'addCard',
  MOVE_IN_ADD: 'moveInCard',
  MULTI_BILL_ADD: 'multiBillAddCard',
  MULTI_BILL_OA_ADD: 'multiBillOAAddCard',
};

interface AddCardFormProps {
  variant: AddCardContentVariant;
  /** Called from the button of the result once a card has been added. */
  onNext: () => void | Promise<void>;
  /**
   * Marks a multi-bill flow for variants that do not say so themselves, such as CHANGE_CARD.
   */
  isMultiBillFlow?: boolean;
}

/** The page on which a card is added or takes the place of the one on file. Needs a card's form around it. */
export function AddCardForm({ variant, onNext, isMultiBillFlow = false }: AddCardFormProps) {
  const { t } = useTranslation('addCard');
  const { categoryType } = useProduct();
  const { customerAddress } = useAccount();
  const { isNewUIEnabled } = useWalletNewUIExperiment();
  // Taken from the product and not from the variant, so a move-in customer who changes a card is
  // also limited to debit cards.
  const isMoveIn = categoryType === ProductConnectionCategoryType.MOVE_IN;
  // Either the flow or the variant is enough. The result chooses the fee text and the look of the
  // address section, and it switches off the payment status request.
  const isMultiBill =
    isMultiBillFlow || variant === MULTI_BILL_ADD || variant === MULTI_BILL_OA_ADD;

  const { breakdown, feeDisclaimer, hasNewPricing, isLoading } = useAddCardInfo(isMultiBill);
  // The modals below are rendered whatever this value is; only the page itself is swapped for the
  // spinner.
  const isOpen = useIsReadyOnce(!isLoading);
  const logChangeCardEvent = useChangeCardEventLog(variant);

  const form = useAddCardForm();
  // The form may hold no value for this field, and an unset one counts as unticked.
  const usePropertyAddress = Boolean(form.watch('usePropertyAddress'));
  // CHANGE_CARD is the one variant outside onboarding; ONBOARDING_CHANGE_CARD still counts as part
  // of it.
  const sequence = useCardSequence({
    modalCTA: t(`${textPrefixes[variant]}DismissModalCTA`),
    isOnboarding: variant !== CHANGE_CARD,
    debitOnly: isMoveIn,
  });

  // Runs only once the values have passed validation, so a rejected press logs no event. Awaiting
  // addCard keeps the form submitting until the sequence settles, which is the state
  // AddCardLoadingModal reads to advance its text. The customer's address is passed on only while
  // the checkbox is ticked; otherwise toBillingDetails has just the typed values.
  const submit = form.handleSubmit(async (values) => {
    logChangeCardEvent(ObjectType.PRIMARY_CTA);
    await sequence.addCard({
      billingDetails: toBillingDetails(values, usePropertyAddress ? customerAddress : undefined),
    });
  });

  return (
    <>
      {isOpen ? (
        <Page backgroundColor="lighter">
          <Page.Content>
            <Stack space={stacks.spacing_150}>
              <Heading variant={variant} hasNewPricing={hasNewPricing} />
              {breakdown ? (
                <Stack space={stacks.spacing_50}>
                  <Typography type="label">{t('installmentPlanBreakdownLabel')}</Typography>
                  <InstallmentPlanBreakdownAccordion
                    breakdown={breakdown}
                    disabled={
                      breakdown.installmentPlanType === PaymentStatusFullInstallmentPlanType.FULL
                    }
                    testID="add-card-installment-plan-breakdown"
                  />
                </Stack>
              ) : null}
              <CardFields feeDisclaimer={feeDisclaimer} onPress={logChangeCardEvent} />
              <Stack space={stacks.spacing_100}>
                <Typography
                  type={variant === ADD_CARD || variant === MOVE_IN_ADD ? 'label' : 'section.title'}
                  testID="billing-details-header"
                >
                  {t('billingDetailsHeader')}
                </Typography>
                {variant === CHANGE_CARD ? (
                  <BillingDetailsForm />
                ) : (
                  <BillingAddressSection
                    variant={isMultiBill ? 'flat' : 'elevated'}
                    checkBoxLabel={isMultiBill ? 'suggested' : 'property'}
                    usePropertyAddress={usePropertyAddress}
                    customerAddress={customerAddress}
                    handlePropertyAddressToggle={() => {
                      form.setValue('usePropertyAddress', !usePropertyAddress);
                      // setValue does not validate by default. Which address counts has just
                      // changed, so the whole form is checked again to bring its errors up to
                      // date.
                      void form.trigger();
                    }}
                  />
                )}
              </Stack>
            </Stack>
          </Page.Content>
          <Page.Footer shadow={isNewUIEnabled && variant === CHANGE_CARD}>
            <SubmitButton
              label={t('addCardSubmitButtonText')}
              testID="add-card-submit-button"
              onPress={() => form.handleFormSubmit(submit)}
            />
          </Page.Footer>
        </Page>
      ) : (
        <FullScreenLoadingSpinner testID="add-card-form-loading-spinner" />
      )}
      <CardSequenceModals
        sequence={sequence}
        origin={ThreeDSecureWebviewOrigin.ADD_CARD_ONBOARDING}
        testID="add-card"
        onResultPress={(isSuccess) => (isSuccess ? onNext() : undefined)}
      />
    </>
  );
}

function Heading({
  variant,
  hasNewPricing,
}: {
  variant: AddCardContentVariant;
  hasNewPricing: boolean;
}) {
  const { t } = useTranslation('addCard');
  // This heading has a title alone, without the subtitle and icon of the usual one, and other
  // variants keep their own texts even under the new pricing.
  if (variant === ADD_CARD && hasNewPricing) {
    return <LargeHeading title={t('addCardPricingExperimentTitle')} testID="add-card-heading" />;
  }
  // The keys are built from the prefix: MULTI_BILL_OA_ADD gives multiBillOAAddCardTitle and
  // multiBillOAAddCardSubtitle. Changing a prefix therefore also changes the key of the dismiss
  // button, which is built the same way in AddCardForm.
  return (
    <LargeHeading
      title={t(`${textPrefixes[variant]}Title`)}
      subtitle={t(`${textPrefixes[variant]}Subtitle`)}
      Icon={OutlineCreditCardIcon}
      iconSize={40}
      testID="add-card-heading"
    />
  );
}

/** What the page tells beside the fields. */
function useAddCardInfo(isMultiBill: boolean) {
  const { t } = useTranslation('addCard');
  const { categoryType } = useProduct();
  const { billerAccountPublicId } = useAccount();
  const pricing = useFrontendPricingQ32025();
  const onboardingPricing = usePricingOnboardingUxGA();
  const fees = usePaymentFees();
  const { feeNamingContext } = useFeeNamingContext();
  // The payments serve only the membership fee, which a multi-bill flow does not show, so the
  // request is left out there.
  const { payments, isLoading: isPaymentStatusLoading } = usePaymentStatus(
    { billerAccountPublicId },
    undefined,
    { enabled: !isMultiBill },
  );
  const plan = useOnboardingSelectedInstallmentPlanBreakdown({
    enabled: categoryType === ProductConnectionCategoryType.MOVE_IN,
  });

  // Either switch is enough. Besides the fee text, it removes the membership fee and changes the
  // heading of ADD_CARD.
  const hasNewPricing =
    pricing.showFrontendPricingQ32025 || onboardingPricing.isPricingOnboardingUxGAEnabled;
  const feeText = getAddCardFeeText({ ...fees, isMultiBill, categoryType, hasNewPricing });
  // Shown under the old pricing and for a single bill only; both conditions must hold.
  const membershipFee = !hasNewPricing && !isMultiBill ? toMembershipFee(payments) : undefined;

  // The disclaimer depends on the fee text: without one there is no disclaimer, even if a
  // membership fee is known. With a fee text but no membership fee, the filter drops the empty
  // part, so the join leaves no trailing space. The loading flag covers each source, which keeps
  // the texts from changing after the page has opened.
  return {
    breakdown: plan.breakdown,
    hasNewPricing,
    feeDisclaimer:
      feeText &&
      [
        t(feeText.key, {
          context: feeText.isNamedByPricing ? feeNamingContext : undefined,
          billPaymentFeePercent: fees.billPaymentFeePercent,
          creditProcessingFeePercent: fees.creditCardFeePercent,
        }),
        membershipFee && t('membershipFeeDisclaimer', membershipFee),
      ]
        .filter(Boolean)
        .join(' '),
    isLoading:
      pricing.isLoading ||
      onboardingPricing.isLoading ||
      fees.isLoading ||
      isPaymentStatusLoading ||
      plan.isLoading,
  };
}

/**
 * Returns one logger for both the card fields and the submit button; the element tells them apart.
 * A field press on CHANGE_CARD logs CHANGE_CARD_CLICKED, while the same press on ADD_CARD logs
 * nothing, because its event belongs to the primary button. MOVE_IN_ADD and MULTI_BILL_OA_ADD log
 * nothing from here.
 */
function useChangeCardEventLog(variant: AddCardContentVariant) {
  const { logEvent } = useAnalytics();
  // Hooks must run on each render, so the variant is handled by the enabled flag and not by a
  // condition around the call.
  const pif = useIsPifUser({ enabled: variant === ADD_CARD });

  return (element: string) => {
    if (variant === CHANGE_CARD || variant === ONBOARDING_CHANGE_CARD) {
      void logEvent(CHANGE_CARD_CLICKED, { object_name: element });
    }
    // The change-card event above covers any element; the events below count presses of the submit
    // button alone.
    if (element !== ObjectType.PRIMARY_CTA) return;
    if (variant === ADD_CARD) {
      // Until the answer is known the property is left out, so an unknown customer is not counted
      // as is_pif false.
      void logEvent(ADD_CARD_CTA_CLICKED, pif.isReady ? { is_pif: pif.isPif } : undefined);
    }
    if (variant === MULTI_BILL_ADD) {
      void logEvent(
        CcSignupAddCardClickedAnalyticsEvent({ object_name: ChangeCardObject.ADD_CARD }),
      );
    }
  };
}
