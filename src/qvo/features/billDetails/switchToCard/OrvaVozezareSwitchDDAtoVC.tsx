/*
 * Presents a full-page explanation of card payment once the switch from the bank account has gone
 * through, with a headline, a title and three numbered steps. Its single button logs the click and
 * goes home through goHomeAfterSwitch, the same exit the switch hook uses for other pay types. The
 * page makes no change to the payment method itself.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { SpotOrvaCardImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Card } from '@qvo/design-system/cards/Card';
import { NumberedList } from '@qvo/design-system/cards/NumberedList';
import { Box } from '@qvo/design-system/layout/Box';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

import { goHomeAfterSwitch } from './useSwitchToCard';

const { SwitchToVcSuccessClickedAnalyticsEvent } = AnalyticsV2.OrvaVozezareEvents;
const { stacks } = getTheme().spacing;

/**
 * Passed to Trans under this name, so the translated steps must use boldPurple as their tag.
 */
const boldPurple = <Typography type="body.bold" color="tokens.text.link.inline" />;

/** Explains how paying by card differs, after an early-pay bank account was switched. */
export function OrvaVozezareSwitchDDAtoVC() {
  const { t } = useTranslation('switchDDAtoVCautoRefund', { keyPrefix: 'banner' });
  const { logEvent } = useAnalytics();

  // The event is sent without waiting, so a slow or failing log does not keep the user on this
  // page. Going home through the shared helper matters, because it adds the route parameter that
  // marks the switch as successful.
  const handleContinue = () => {
    void logEvent(SwitchToVcSuccessClickedAnalyticsEvent({ object: ObjectType.CONTINUE }));
    goHomeAfterSwitch();
  };

  return (
    <Page backgroundColor="brand">
      <Page.Content fillHeight alignY="center" gap={stacks.spacing_150}>
        <Box alignX="center">
          <SpotOrvaCardImage />
        </Box>
        <Typography type="hero.lg" align="center">
          {t('headline')}
        </Typography>
        <Card color="tokens.background.lighter" borderRadius="xl" withShadow>
          <Typography type="header.sm" align="center">
            {t('title')}
          </Typography>
          <BannerSteps />
        </Card>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button
          label={t('ctaLabel')}
          onPress={handleContinue}
          testID="orva-anywhere-intro-apply-button"
        />
      </Page.Footer>
    </Page>
  );
}

/**
 * Repeats the translation prefix of the page, so that 'step1' resolves to banner.step1. The list
 * has exactly three steps; a fourth in the translations would not appear until its key is added
 * here.
 */
function BannerSteps() {
  const { t } = useTranslation('switchDDAtoVCautoRefund', { keyPrefix: 'banner' });
  return (
    <NumberedList testID="switch-dda-vc">
      {['step1', 'step2', 'step3'].map((step) => (
        <Typography key={step}>
          <Trans t={t} i18nKey={step} components={{ boldPurple }} />
        </Typography>
      ))}
    </NumberedList>
  );
}
