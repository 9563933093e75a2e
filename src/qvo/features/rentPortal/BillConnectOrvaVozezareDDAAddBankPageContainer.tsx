/*
 * Shows the bank account numbers during onboarding, with a way to get help and a button to go on.
 * The container reads the bill, handles navigation and logging, and passes plain values and
 * handlers to the page component below. The page waits behind a spinner while the bill loads, and
 * a busy state covers the time after the customer proceeds.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Box } from '@qvo/design-system/layout/Box';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { DDAAccountDetailsWithToast } from '@qvo/features/bills/DDAAccountDetailsWithToast';
import { toIntegrationType } from '@qvo/analytics/toIntegrationType';
import { LateOnboardSpeedbump } from '@qvo/features/bills/LateOnboardSpeedbump';

import { useBankAccountBill } from './useBankAccountBill';

const { DdaHelpMenuClickedAnalyticsEvent } = AnalyticsV2.OrvaVozezareEvents;
const { stacks } = getTheme().spacing;

interface Props {
  onProceedButtonClicked: () => void;
}

export function BillConnectOrvaVozezareDDAAddBankPageContainer({ onProceedButtonClicked }: Props) {
  const { logEvent } = useAnalytics();
  const { ONBOARDING_ORVA_VOZEZARE_DDA_NEED_HELP } = useOnboardingScreens();
  // The bill and the bank details come from one hook, so a single isLoading covers both the
  // numbers on the page and the pay type used in the help event.
  const { bill, ddaDetails, isLoading } = useBankAccountBill();
  const { isBusy, run } = useBusyUntilAway();

  // The caller's callback returns nothing, so true is returned in its place as the result that
  // `run` receives. Going through `run` also ties the press to isBusy, which puts the button in
  // its loading state.
  const proceed = () =>
    run(async () => {
      onProceedButtonClicked();
      return true;
    });
  const openHelp = () => {
    // Not awaited, so opening the help never waits for the event to be sent.
    void logEvent(
      DdaHelpMenuClickedAnalyticsEvent({
        object_type: 'need_help_setting_up',
        integration_type: toIntegrationType(bill.payType, 'STANDARD_DDA'),
      }),
    );
    router.navigate(ONBOARDING_ORVA_VOZEZARE_DDA_NEED_HELP);
  };

  // The speedbump stands outside BehindSpinner, so it is mounted even while the bill is loading
  // and is not hidden together with the page.
  return (
    <>
      <BehindSpinner isLoading={isLoading}>
        <OrvaVozezareDDAAddBankPage
          ddaDetails={ddaDetails}
          isBusy={isBusy}
          onProceedButtonClicked={() => void proceed()}
          onHelpCTAClicked={openHelp}
        />
      </BehindSpinner>
      <LateOnboardSpeedbump />
    </>
  );
}

interface PageProps {
  /**
   * May be missing as a whole: spreading undefined into JSX adds no props, so the page still
   * renders, just without numbers.
   */
  ddaDetails?: { routingNumber?: string; accountNumber?: string };
  isBusy: boolean;
  onProceedButtonClicked: () => void;
  onHelpCTAClicked: () => void;
}

/**
 * Holds no state and reads no data, so its behavior is decided by the container. It is a const
 * defined after the component that uses it, which works because the container renders only after
 * the module has been evaluated.
 */
const OrvaVozezareDDAAddBankPage = ({
  ddaDetails,
  isBusy,
  onProceedButtonClicked,
  onHelpCTAClicked,
}: PageProps) => {
  // The namespace is the same one given to Trans for the banner, so the title, the banner and the
  // button label are kept together. The help link in the banner and the help button on the account
  // box share one handler and therefore log the same event.
  const { t } = useTranslation('onboardingOrvaVozezareDDAAddBank');
  return (
    <Page backgroundColor="brand">
      <Page.Content gap={stacks.spacing_150}>
        <Typography type="hero.md" align="center">
          {t('title')}
        </Typography>
        {/* Keeps the toast above the banner. */}
        <Box style={{ zIndex: 1 }}>
          <DDAAccountDetailsWithToast
            {...ddaDetails}
            type="onboarding"
            onHelpCTAClicked={onHelpCTAClicked}
            toastTestID="copied-dda-toast"
            testID="dda-intro-bank-details"
          />
        </Box>
        <NudgeBanner intent={NudgeBannerIntent.IDEA} testID="orva-anywhere-dda-intro-banner">
          <Typography type="body.md">
            <Trans
              ns="onboardingOrvaVozezareDDAAddBank"
              i18nKey="bannerMessage"
              components={{
                b: <Typography type="body.md.bold" />,
                styledLink: (
                  <LinkText
                    inline
                    type="body.md.hyperlink"
                    onPress={onHelpCTAClicked}
                    testID="dda-help-link"
                  />
                ),
              }}
            />
          </Typography>
        </NudgeBanner>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button
          label={t('proceedCTA')}
          loading={isBusy}
          onPress={onProceedButtonClicked}
          testID="orva-anywhere-how-it-works-proceed-button"
        />
      </Page.Footer>
    </Page>
  );
};
