/*
 * Asks for a Social Security number and hands it to the identity check. The outer component builds
 * the schema and provides the form; the inner one reads that form from context and connects the
 * field, the button and the explanations. On submit the number passes validation first, then goes
 * to the hook, which sends it and navigates. If the check fails, the hook calls back and the
 * failure sheet on this page opens.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { HIDDEN_DIGITS, SocialSecurityNumberField } from '../shared/SocialSecurityNumberField';
import { useFailureSheet } from '../shared/useFailureSheet';
import { useSoftCreditCheckSchema } from '../shared/useSoftCreditCheckSchema';
import { ValidSubmitButton } from '../shared/ValidSubmitButton';
import { WhyWeCollectPersonalInformationModal } from '../shared/WhyWeCollectPersonalInformationModal';
import { useConfirmIdentity, type ConfirmIdentityScreens } from './useConfirmIdentity';

const { stacks } = getTheme().spacing;
const { CfuVerifyIdentitySsnEditAnalyticsEvent, CfuVerifyIdentityWhyCollectClickedAnalyticsEvent } =
  AnalyticsV2.OnboardingOaCfuExperimentEvents;

/**
 * Input and output have the same shape, so what submit receives is still a plain string.
 */
type IdentitySchema = z.ZodType<{ socialSecurityNumber: string }, { socialSecurityNumber: string }>;

/** Users approved with bank data haven't given their SSN yet. */
export function OnboardingCFUConfirmIdentityPage(screens: ConfirmIdentityScreens) {
  const { socialSecurityNumberSchema } = useSoftCreditCheckSchema();
  const schema = z.object({ socialSecurityNumber: socialSecurityNumberSchema });
  // The content has to be a child of Form, because it looks the form up in context; merged into
  // this component, it would have no form above it.
  return (
    <Form schema={schema} mode="onTouched">
      <CFUConfirmIdentityFormContent {...screens} schema={schema} />
    </Form>
  );
}

function CFUConfirmIdentityFormContent({
  schema,
  ...screens
}: ConfirmIdentityScreens & { schema: IdentitySchema }) {
  const { t } = useTranslation('onboardingCFUConfirmIdentity');
  const { logEvent } = useAnalytics();
  const { handleSubmit } = useFormContextWithSchema(schema);
  const { modalRef, openModal, closeModal } = useModalRef();
  const { explainFailure, failureSheet } = useFailureSheet();
  // The hook decides when a failure needs explaining, but this page owns the sheet, so the
  // callback is passed in and failureSheet has to be rendered below.
  const { isBusy, submit } = useConfirmIdentity({ ...screens, explainFailure });

  const explainLaw = () => {
    void logEvent(CfuVerifyIdentityWhyCollectClickedAnalyticsEvent());
    openModal();
  };
  // A ref is enough because nothing on screen depends on it: setting it causes no render, and a
  // newly mounted page starts from false again.
  const isEdited = useRef(false);
  const noteEdit = () => {
    // The field reports every change, but one event per visit is wanted: the first digit logs it,
    // and the remaining eight return here.
    if (isEdited.current) return;
    isEdited.current = true;
    void logEvent(CfuVerifyIdentitySsnEditAnalyticsEvent());
  };

  return (
    <Page stickyFooter>
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <Typography type="page.title">{t('title')}</Typography>
          <Typography>
            {t('subtitlePart1')}
            <Typography type="body.bold">{t('subtitlePart2')}</Typography>
          </Typography>
          <LinkButton
            label={t('federalLawLink')}
            onPress={explainLaw}
            testID="cfu-confirm-identity-federal-law-link"
          />
          <SocialSecurityNumberField
            label={t('ssnLabel')}
            placeholder={t('ssnPlaceholder')}
            obfuscation={HIDDEN_DIGITS}
            onChange={noteEdit}
            testID="cfu-confirm-identity-ssn-input"
          />
        </Stack>
      </Page.Content>
      <Page.Footer>
        <ValidSubmitButton
          label={t('continueButton')}
          loading={isBusy}
          onPress={handleSubmit(({ socialSecurityNumber }) => submit(socialSecurityNumber))}
          testID="cfu-confirm-identity-continue-button"
        />
      </Page.Footer>
      <WhyWeCollectPersonalInformationModal ref={modalRef} closeModal={closeModal} />
      {failureSheet}
    </Page>
  );
}
