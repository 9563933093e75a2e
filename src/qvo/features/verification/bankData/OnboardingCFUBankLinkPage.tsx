/*
 * Explains the bank link step of onboarding and starts it from the continue button. The press is
 * logged and handed to check from useBankDataCheck, whose isBusy drives the button and whose
 * linkAttempt mounts the Plaid launcher once it is above 0. The launcher reports its loading back
 * into the same hook through setIsLinkLoading and is given the waiting screen as its redirect. The
 * variant changes only the title, the subtitle and the logged value.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CheckCircleIconV2 } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { OnboardingOrvaVozezareCfuVariantValue } from '@qvo/experimentation';
import { Trans } from '@qvo/locales/Trans';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';

import { PartnerLogos } from '../bankLink/PartnerLogos';
import { PlaidLinkLauncher } from '../bankLink/PlaidLinkLauncher';
import { useBankDataCheck } from './useBankDataCheck';

const { stacks } = getTheme().spacing;
const { CfuPlaidConnectContinueClickedAnalyticsEvent } =
  AnalyticsV2.OnboardingOaCfuExperimentEvents;

/**
 * The keys are also the allowed values of the variant prop and the prefixes of the title and
 * subtitle translations. A new variant needs an entry here and both of those texts.
 */
const loggedVariants = {
  pushToCFU: OnboardingOrvaVozezareCfuVariantValue.PushToCFU,
  choiceOfCFU: OnboardingOrvaVozezareCfuVariantValue.ChoiceOfCFU,
};
/**
 * Shared by the texts in the card, which are all body.md. The subtitle is set in a different size
 * and so brings its own bold element.
 */
const bold = { bold: <Typography type="body.md.bold" /> };

interface Props {
  /** Whether the user chose the bank link or was sent to it. */
  variant: keyof typeof loggedVariants;
}

export function OnboardingCFUBankLinkPage({ variant }: Props) {
  const { t } = useTranslation('onboardingCFUBankLink');
  const { logEvent } = useAnalytics();
  const { ONBOARDING_CFU_WAITING } = useOnboardingScreens();
  // linkAttempt is also the launcher's key. At 0 there is no launcher; a change from 1 to 2
  // unmounts the old one and mounts another, so a further attempt does not inherit the state of
  // the last.
  const { isBusy, check, linkAttempt, setIsLinkLoading } = useBankDataCheck();

  const goOn = () => {
    void logEvent(
      CfuPlaidConnectContinueClickedAnalyticsEvent({ variant: loggedVariants[variant] }),
    );
    // The log call above is not awaited, so slow or failing analytics cannot hold up the check.
    check();
  };
  return (
    <Page>
      <Page.Content gap={stacks.spacing_150}>
        <Stack space={stacks.spacing_50}>
          <Typography type="page.title" align="center">
            {t(`${variant}.title`)}
          </Typography>
          <Typography align="center">
            <Trans
              t={t}
              i18nKey={`${variant}.subtitle`}
              components={{ bold: <Typography type="body.bold" /> }}
            />
          </Typography>
        </Stack>
        <Surface variant="subdued" radius="xxl" padding={stacks.spacing_100}>
          <Stack space={stacks.spacing_100}>
            <PartnerLogos />
            <Typography type="body.md" align="center">
              <Trans t={t} i18nKey="plaidCardHeader" components={bold} />
            </Typography>
            {['check1', 'check2'].map((key) => (
              <Columns key={key} space={stacks.spacing_75}>
                <CheckCircleIconV2 />
                <Column>
                  <Typography type="body.md">
                    <Trans t={t} i18nKey={key} components={bold} />
                  </Typography>
                </Column>
              </Columns>
            ))}
            <Typography type="body.sm" color="tokens.text.subdued">
              {t('privacyDisclaimer')}
            </Typography>
          </Stack>
        </Surface>
      </Page.Content>
      <Page.Footer>
        <Stack space={stacks.spacing_100}>
          <Typography type="body.sm" color="tokens.text.subdued">
            {t('authorizationFooter')}
          </Typography>
          <Button
            label={t('continueButton')}
            loading={isBusy}
            onPress={goOn}
            testID="cfu-bank-link-continue-button"
          />
        </Stack>
      </Page.Footer>
      {linkAttempt > 0 ? (
        <PlaidLinkLauncher
          key={linkAttempt}
          redirectToScreen={ONBOARDING_CFU_WAITING}
          onLoadingChange={setIsLinkLoading}
        />
      ) : null}
    </Page>
  );
}
