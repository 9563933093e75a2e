import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';
import type { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ShieldCheckNoGradientIcon } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { DateOfBirthField } from '@qvo/design-system/forms/DateOfBirthField';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { HangTightModal } from '../shared/HangTightModal';
import type { HangTightScreenProps } from '../HangTightScreen';
import { MoreAboutCreditChecksModal } from '../shared/MoreAboutCreditChecksModal';
import { HIDDEN_DIGITS, SocialSecurityNumberField } from '../shared/SocialSecurityNumberField';
import { SoftCreditCheckHelpModal } from '../shared/SoftCreditCheckHelpModal';
import type { SoftCreditCheckPageContainerVariant } from '../shared/SoftCreditCheckPageContainerVariant';
import { useSoftCreditCheckSchema } from '../shared/useSoftCreditCheckSchema';
import { ValidSubmitButton } from '../shared/ValidSubmitButton';
import { WhyWeCollectPersonalInformationModal } from '../shared/WhyWeCollectPersonalInformationModal';
import type { RiskProfile } from './useStoredRiskProfile';

const { stacks } = getTheme().spacing;
const {
  SOFT_CREDIT_CHECK_HELP_CTA_CLICKED,
  SOFT_CREDIT_CHECK_LEARN_MORE_CLICKED,
  SOFT_CREDIT_CHECK_WHY_COLLECT_CLICKED,
} = Analytics.Events;

export interface CreditCheckValues {
  dateOfBirth?: string;
  socialSecurityNumber: string;
}

export interface SoftCreditCheckPageProps {
  variant: SoftCreditCheckPageContainerVariant;
  /** "moveIn", "multiBill" or "default". */
  titleKey: string;
  subtitleKey: string;
  /** For customers who have given it before. */
  hideDateOfBirth: boolean;
  /** Shown in place of a form to fill in. */
  riskProfile?: RiskProfile;
  enableFrictionlessClarityIterations: boolean;
  hangTightAnimation?: HangTightScreenProps['animation'];
  showFullScreenLoadingModal: boolean;
  isBusy: boolean;
  onSubmit: (values: CreditCheckValues) => Promise<void>;
}

const maskProfile = ({ dobYear, ssnMask }: RiskProfile) => ({
  dateOfBirth: `•• / •• / ${dobYear}`,
  socialSecurityNumber: `••• - •• - ${ssnMask}`,
});

/** Asks who the user is, so that the service can look at the credit profile. */
export function SoftCreditCheckPage(props: SoftCreditCheckPageProps) {
  const { hideDateOfBirth, riskProfile } = props;
  const { softCreditCheckSchema } = useSoftCreditCheckSchema({ strict: !riskProfile });
  const schema: z.ZodType<CreditCheckValues, CreditCheckValues> = hideDateOfBirth
    ? softCreditCheckSchema.omit({ dateOfBirth: true })
    : softCreditCheckSchema;
  return (
    <Form schema={schema} mode="onBlur" defaultValues={riskProfile && maskProfile(riskProfile)}>
      <SoftCreditCheckForm {...props} schema={schema} />
    </Form>
  );
}

interface FormProps extends SoftCreditCheckPageProps {
  schema: z.ZodType<CreditCheckValues, CreditCheckValues>;
}

function SoftCreditCheckForm({
  schema,
  variant,
  titleKey,
  subtitleKey,
  hideDateOfBirth,
  riskProfile,
  enableFrictionlessClarityIterations: isFrictionless,
  hangTightAnimation,
  showFullScreenLoadingModal,
  isBusy,
  onSubmit,
}: FormProps) {
  const { t } = useTranslation(
    isFrictionless ? 'onboardingSoftCreditCheckTreatment' : 'onboardingSoftCreditCheck',
  );
  const { handleSubmit } = useFormContextWithSchema(schema);
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const { modalRef: moreRef, openModal: openMore, closeModal: closeMore } = useModalRef();
  const { modalRef: whyRef, openModal: openWhy, closeModal: closeWhy } = useModalRef();
  const { modalRef: helpRef, openModal: openHelp, closeModal: closeHelp } = useModalRef();
  const press = (event: string, open: () => void) => () => {
    void logEvent(event, { flow });
    open();
  };

  const isLocked = riskProfile !== undefined;
  const hasLockIcon = isLocked || isFrictionless;
  const law = (
    <Trans
      t={t}
      i18nKey="softCreditCheckFederalLawText"
      components={{
        styledLink: (
          <LinkText
            inline
            type={isFrictionless ? 'body.sm' : 'body.md'}
            onPress={press(SOFT_CREDIT_CHECK_WHY_COLLECT_CLICKED, openWhy)}
            testID="soft-credit-check-more-about-credit-checks"
          />
        ),
      }}
    />
  );

  return (
    <Page>
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <Stack space={stacks.spacing_50}>
            <LargeHeading
              Icon={isFrictionless ? undefined : ShieldCheckNoGradientIcon}
              title={t(`softCreditCheckTitleLabel.${titleKey}`)}
              testID="soft-credit-check-heading"
            />
            <Typography align="center">
              <Trans
                t={t}
                i18nKey={`softCreditCheckSubtitleText.${subtitleKey}`}
                components={{
                  styledLink: (
                    <LinkText
                      inline
                      onPress={press(SOFT_CREDIT_CHECK_LEARN_MORE_CLICKED, openMore)}
                      testID="soft-credit-check-learn-more"
                    />
                  ),
                }}
              />
            </Typography>
          </Stack>
          <Stack>
            {!hideDateOfBirth && (
              <DateOfBirthField
                name="dateOfBirth"
                label={t('softCreditCheckDateOfBirthFieldLabel')}
                placeholder={t('softCreditCheckDateOfBirthPlaceholder')}
                nextField="socialSecurityNumber"
                autoComplete="birthdate-full"
                autoFocus={isFrictionless && !isLocked}
                disabled={isLocked}
                displaySecureEntryLockIcon={hasLockIcon}
                testID="soft-credit-check-dob-input"
              />
            )}
            <SocialSecurityNumberField
              label={t('softCreditCheckSSNFieldLabel')}
              placeholder={t('softCreditCheckSSNPlaceholder')}
              autoFocus={isFrictionless && !isLocked && hideDateOfBirth}
              disabled={isLocked}
              displaySecureEntryLockIcon={hasLockIcon}
              obfuscation={isFrictionless && !isLocked ? HIDDEN_DIGITS : undefined}
              testID="soft-credit-check-ssn-input"
            />
            {isFrictionless && (
              <Typography type="body.sm" color="tokens.text.subdued">
                {law}
              </Typography>
            )}
          </Stack>
          {!isFrictionless && (
            <Box background="tokens.surface.brand.subdued" radius="md" padding={stacks.spacing_100}>
              <Typography type="body.md">{law}</Typography>
            </Box>
          )}
        </Stack>
      </Page.Content>
      <Page.Footer shadow>
        <Stack space={stacks.spacing_100}>
          <Typography type="body.sm" color="tokens.text.subdued">
            {t('softCreditCheckContinueDisclaimerText')}
          </Typography>
          <ValidSubmitButton
            schema={schema}
            label={t('softCreditCheckContinueButtonText')}
            loading={isBusy}
            onPress={handleSubmit(onSubmit)}
            testID="soft-credit-check-submit"
          />
          {isLocked && (
            <LinkButton
              label={t('softCreditCheckHelpCTA')}
              onPress={press(SOFT_CREDIT_CHECK_HELP_CTA_CLICKED, openHelp)}
              testID="soft-credit-check-somethings-wrong"
            />
          )}
        </Stack>
      </Page.Footer>
      <HangTightModal visible={showFullScreenLoadingModal} animation={hangTightAnimation} />
      <MoreAboutCreditChecksModal ref={moreRef} variant={variant} closeModal={closeMore} />
      <WhyWeCollectPersonalInformationModal ref={whyRef} closeModal={closeWhy} />
      <SoftCreditCheckHelpModal ref={helpRef} closeModal={closeHelp} />
    </Page>
  );
}
