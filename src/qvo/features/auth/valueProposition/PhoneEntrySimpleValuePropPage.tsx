/*
 * Lays out phone entry as a plain page instead of the branded card: heading, disclaimer and phone
 * field in the content, consent and button in the sticky footer. The parent owns the submission.
 */
import { useTranslation } from 'react-i18next';

import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PressableToDevMenu } from '@qvo/features/dev/PressableToDevMenu';

import { ValuePropHeading } from './ValuePropHeading';
import { ValuePropPhoneField } from './ValuePropPhoneField';

/**
 * Unlike the branded page, this one doesn't read the form's validity or pass a disabled state to
 * the button, so onSubmit has to cope with a number that isn't valid yet.
 */
export function PhoneEntrySimpleValuePropPage({ onSubmit }: { onSubmit: () => void }) {
  const { t } = useTranslation('authPhoneVerifyRedesignExperiment');
  return (
    <Page stickyFooter>
      <Page.Content gap={6}>
        <PressableToDevMenu>
          <Stack align="center" space={2}>
            <ValuePropHeading />
            <Typography align="center">{t('treatmentA.subheading')}</Typography>
            <Typography type="body.sm" align="center" color="tokens.text.subdued">
              {t('eligibilityDisclaimer')}
            </Typography>
          </Stack>
        </PressableToDevMenu>
        <ValuePropPhoneField />
      </Page.Content>
      <Page.Footer gap={4}>
        <Typography type="body.sm">{t('consent')}</Typography>
        <SubmitButton label={t('submit')} onPress={onSubmit} testID="login-submit-button" />
      </Page.Footer>
    </Page>
  );
}
