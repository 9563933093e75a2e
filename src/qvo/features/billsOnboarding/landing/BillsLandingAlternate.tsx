/*
 * Lays out the alternate splash of the bills landing: logo, title and calendar animation in the
 * content, with the start button and the disclosure in the footer. It holds no state and does no
 * navigation itself; the landing page chooses it by experiment variant and supplies the press
 * handler.
 */
import { Stack } from 'expo-router';
import { useTranslation } from 'react-i18next';

import CalendarOnboardingAnimation from '@qvo/assets/animations/CalendarOnboardingAnimation';
import { DarvelPoweredByOrvaLogo } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { HIDDEN } from '@qvo/features/onboarding/screenOptions';
import { Trans } from '@qvo/locales/Trans';

import { Disclosure } from './Disclosure';

/**
 * onGetStarted returns nothing to wait for, so the button shows no progress while the caller
 * works.
 */
export function BillsLandingAlternate({ onGetStarted }: { onGetStarted: () => void }) {
  // The same t goes to Trans, where the emphasis entry supplies the styled text for the matching
  // tag in the translated title.
  const { t } = useTranslation('billsLanding');
  return (
    <Page backgroundColor="lighter" stickyFooter testID="bills-landing-alternate">
      <Stack.Screen options={HIDDEN} />
      <Page.Content gap={6} paddingTop={8}>
        <Box alignX="center">
          <DarvelPoweredByOrvaLogo width={285} height={53} />
        </Box>
        <Typography type="hero.md" align="center">
          <Trans
            t={t}
            i18nKey="alternate.title"
            components={{
              emphasis: <Typography type="hero.md.italic" color="tokens.text.brand.expressive" />,
            }}
          />
        </Typography>
        <CalendarOnboardingAnimation testID="bills-landing-alternate-calendar-animation" />
      </Page.Content>
      <Page.Footer gap={3}>
        <Button
          label={t('getStarted')}
          onPress={onGetStarted}
          testID="bills-landing-alternate-get-started"
        />
        <Disclosure i18nKey="alternate.disclosure" linkTestID="bills-landing-alternate-orva-link" />
      </Page.Footer>
    </Page>
  );
}
