/*
 * Explains why and how the user links a bank, and starts the link from its footer button. The
 * route container passes in the waiting screen, and usePlaidLink does the work behind the button:
 * it gets the token, opens the link and moves on after success. The token is usually requested
 * before the press, so the button can show as loading on arrival.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CheckCircleIconV2, ShieldOutlineIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Surface } from '@qvo/design-system/cards/Surface';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { PartnerLogos } from './PartnerLogos';
import { usePlaidLink } from './usePlaidLink';

const { stacks } = getTheme().spacing;

interface Props {
  /** The waiting screen after a successful link. */
  redirectToHangTight: string;
  /** Defaults to the offer's income verification. */
  verificationId?: string;
  /**
   * Replaces the translated button text. Only null or undefined falls back to the translation, so
   * an empty string would give an empty label.
   */
  ctaLabel?: string;
}

export function IncomeVerificationBankLinkPage({
  redirectToHangTight,
  verificationId,
  ctaLabel,
}: Props) {
  const { t } = useTranslation('incomeVerificationBankLink');
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow } = useUserOnboardingFlow();
  // Without a verificationId the hook takes the id from the offer.
  const { isPlaidLinkLoading, openPlaidLink } = usePlaidLink({
    redirectToScreen: redirectToHangTight,
    verificationId,
  });
  const { isBusy, run } = useBusyUntilAway();

  // The click is logged without waiting for it, so slow analytics cannot hold up the link. It is
  // logged even if the link then fails to open.
  const connect = async () => {
    void logEvent(Analytics.Events.INCOME_VERIFICATION_BANK_LINK_CTA_CLICKED, {
      userOnboardingFlow,
    });
    // Settles once the link has been opened, or could not be, and not when the user finishes in
    // it. The outcome arrives later through the handlers inside usePlaidLink.
    await openPlaidLink();
    return true;
  };
  // With returnObjects the translation is a list instead of a string, and the cast is not checked
  // at run time. Each entry needs a description that differs from the others, since it serves as
  // the React key; the title may be left out.
  const requirements = t('requirementsBodyBullets', { returnObjects: true }) as {
    title?: string;
    description: string;
  }[];

  return (
    <Page>
      <Page.Content gap={stacks.spacing_150}>
        <LargeHeading title={t('title')} subtitle={t('subtitle')} />
        <Surface variant="outlined" radius="xxl" padding={stacks.spacing_100}>
          <Stack space={stacks.spacing_100}>
            <PartnerLogos />
            <Typography type="label">{t('requirementsTitle')}</Typography>
            {requirements.map(({ title, description }) => (
              <Columns key={description} space={stacks.spacing_75}>
                <CheckCircleIconV2 />
                <Column>
                  {title ? <Typography type="body.md.bold">{title}</Typography> : null}
                  <Typography type="body.md">{description}</Typography>
                </Column>
              </Columns>
            ))}
          </Stack>
        </Surface>
      </Page.Content>
      <Page.Footer>
        <Stack space={stacks.spacing_100}>
          <Columns space={stacks.spacing_75}>
            <ShieldOutlineIcon />
            <Column>
              <Typography type="body.sm" color="tokens.text.subdued">
                {t('securedDataDisclaimer')}
              </Typography>
            </Column>
          </Columns>
          <Button
            label={ctaLabel ?? t('continueButton')}
            loading={isPlaidLinkLoading || isBusy}
            onPress={() => void run(connect)}
            testID="iv-bank-link-button"
          />
        </Stack>
      </Page.Footer>
    </Page>
  );
}
