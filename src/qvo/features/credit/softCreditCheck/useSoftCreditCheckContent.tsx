/*
 * Builds the texts of the soft credit check page together with the sheets that its links open.
 * Each link and its sheet share the result of one useModalRef call, so the caller has to render
 * the returned sheets along with the content, or a press has nothing to open. The translation
 * namespace follows isFrictionless, while the title and subtitle keys follow the product category
 * first and the page variant second. Every press goes through one helper that logs an event with
 * the onboarding flow and then opens the sheet.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Trans } from '@qvo/locales/Trans';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { MoreAboutCreditChecksModal } from '../shared/MoreAboutCreditChecksModal';
import { SoftCreditCheckHelpModal } from '../shared/SoftCreditCheckHelpModal';
import type { SoftCreditCheckPageContainerVariant } from '../shared/SoftCreditCheckPageContainerVariant';
import { WhyWeCollectPersonalInformationModal } from '../shared/WhyWeCollectPersonalInformationModal';

const {
  SOFT_CREDIT_CHECK_HELP_CTA_CLICKED,
  SOFT_CREDIT_CHECK_LEARN_MORE_CLICKED,
  SOFT_CREDIT_CHECK_WHY_COLLECT_CLICKED,
} = Analytics.Events;

const moveInTexts = { titleKey: 'moveIn', subtitleKey: 'moveIn' };
/**
 * The satisfies clause makes a variant without a row a compile error, yet keeps the precise type
 * of each row for the lookup below.
 */
const variantTexts = {
  default: { titleKey: 'default', subtitleKey: 'default' },
  'bills-embed': { titleKey: 'multiBill', subtitleKey: 'billsEmbed' },
  'bills-oa': { titleKey: 'multiBill', subtitleKey: 'billsOa' },
} satisfies Record<SoftCreditCheckPageContainerVariant, object>;

/** The page's texts, and the sheets that their links open. */
export function useSoftCreditCheckContent(
  variant: SoftCreditCheckPageContainerVariant,
  isFrictionless: boolean,
) {
  // The lookups below use the same keys whichever namespace is chosen, so a key added for one has
  // to exist in the other too.
  const { t } = useTranslation(
    isFrictionless ? 'onboardingSoftCreditCheckTreatment' : 'onboardingSoftCreditCheck',
  );
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const isMoveIn = useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;
  // Move-in wins over the variant: a move-in product on the 'bills-oa' page gets
  // softCreditCheckTitleLabel.moveIn, not softCreditCheckTitleLabel.multiBill.
  const { titleKey, subtitleKey } = isMoveIn ? moveInTexts : variantTexts[variant];
  const { modalRef: moreRef, openModal: openMore, closeModal: closeMore } = useModalRef();
  const { modalRef: whyRef, openModal: openWhy, closeModal: closeWhy } = useModalRef();
  const { modalRef: helpRef, openModal: openHelp, closeModal: closeHelp } = useModalRef();

  // Returns a handler, so calling this during render neither logs nor opens anything. The log call
  // isn't awaited, so the sheet doesn't wait for analytics.
  const press = (event: string, open: () => void) => () => {
    void logEvent(event, { flow });
    open();
  };
  const learnMoreLink = (
    <LinkText
      inline
      onPress={press(SOFT_CREDIT_CHECK_LEARN_MORE_CLICKED, openMore)}
      testID="soft-credit-check-learn-more"
    />
  );
  const federalLawLink = (
    <LinkText
      inline
      type={isFrictionless ? 'body.sm' : 'body.md'}
      onPress={press(SOFT_CREDIT_CHECK_WHY_COLLECT_CLICKED, openWhy)}
      testID="soft-credit-check-more-about-credit-checks"
    />
  );

  // The two Trans texts place their link where the translation has a styledLink tag. A translation
  // that drops the tag also drops the way to that sheet.
  const content = {
    header: t(`softCreditCheckTitleLabel.${titleKey}`),
    subtitle: (
      <Trans
        t={t}
        i18nKey={`softCreditCheckSubtitleText.${subtitleKey}`}
        components={{ styledLink: learnMoreLink }}
      />
    ),
    dateOfBirthFieldLabel: t('softCreditCheckDateOfBirthFieldLabel'),
    dateOfBirthFieldPlaceholder: t('softCreditCheckDateOfBirthPlaceholder'),
    ssnFieldLabel: t('softCreditCheckSSNFieldLabel'),
    ssnFieldPlaceholder: t('softCreditCheckSSNPlaceholder'),
    federalLawCreditChecksDisclaimer: (
      <Trans
        t={t}
        i18nKey="softCreditCheckFederalLawText"
        components={{ styledLink: federalLawLink }}
      />
    ),
    creditCheckContinueDisclaimer: t('softCreditCheckContinueDisclaimerText'),
    submitButtonCTA: t('softCreditCheckContinueButtonText'),
    helpCTA: t('softCreditCheckHelpCTA'),
    onPressHelp: press(SOFT_CREDIT_CHECK_HELP_CTA_CLICKED, openHelp),
  };
  const sheets = (
    <>
      <MoreAboutCreditChecksModal ref={moreRef} variant={variant} closeModal={closeMore} />
      <WhyWeCollectPersonalInformationModal ref={whyRef} closeModal={closeWhy} />
      <SoftCreditCheckHelpModal ref={helpRef} closeModal={closeHelp} />
    </>
  );
  return { content, sheets };
}

/**
 * Derived from the hook, so a field added to the content reaches this type without a second edit.
 */
export type SoftCreditCheckContent = ReturnType<typeof useSoftCreditCheckContent>['content'];
