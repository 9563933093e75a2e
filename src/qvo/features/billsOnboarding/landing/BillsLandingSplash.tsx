/*
 * Draws the first page of the bills sign-up for someone who has not started yet. The caller passes
 * in who the visitor is, and two values worked out from that steer the whole page: a translation
 * context, which picks the wording, and a no-fee flag, which switches the banner, the subtitle and
 * the disclaimer. The page keeps no state of its own and leaves by calling onGetStarted.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import {
  BillHeroIllustration,
  CalendarRoundedIcon,
  CoinStackIcon,
  OutlineBankNotesIcon,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillerImage } from '@qvo/features/bills/BillerImage';
import { getBillerNoFee } from '@qvo/features/bills/getBillerNoFee';
import { useBillerImageUrls } from '@qvo/features/bills/useBillerImageUrls';
import { Trans } from '@qvo/locales/Trans';

import { BillsLandingBanner } from './BillsLandingBanner';
import { Disclosure } from './Disclosure';

/**
 * Read once when the module loads, so the gradient keeps these colours for as long as the app
 * runs.
 */
const { tokens } = getTheme().colors;

/**
 * Each key serves twice, as the React key and as the translation key of the benefit's text. The
 * icons are 16 to 20 wide and sit centred in a box of 20, so the texts start on the same line; an
 * icon wider than 20 would need a wider box.
 */
const BENEFITS = [
  { key: 'benefit1', Icon: CoinStackIcon, size: 18 },
  { key: 'benefit2', Icon: OutlineBankNotesIcon, size: 20 },
  { key: 'benefit3', Icon: CalendarRoundedIcon, size: 16 },
];

interface Props {
  isDirect: boolean;
  /**
   * Both biller fields may be missing, as on a direct visit or before the biller is known, and the
   * page must still read well then.
   */
  billerId?: number;
  billerName?: string;
  onGetStarted: () => void;
}

export function BillsLandingSplash({ isDirect, billerId, billerName, onGetStarted }: Props) {
  const { t } = useTranslation('billsLanding');
  const { iconRound40 } = useBillerImageUrls(billerId);
  // Passed to i18next as the context, so a title can have a variant for each biller. A direct
  // visit gives "d2c" even when a biller name is present; otherwise a biller called "Acme" gives
  // "acme". With no name the context is undefined and the plain key is used.
  const context = isDirect ? 'd2c' : billerName?.toLowerCase();
  // A known biller decides by itself whether the no-fee texts show, even on a direct visit.
  // Without a name, direct visitors see them and the others see the disclaimer in the footer
  // instead.
  const hasNoFee = billerName ? getBillerNoFee(billerName) : isDirect;

  return (
    <Page backgroundColor="lighter" testID="bills-landing-page">
      <Page.Content padding={0}>
        <LinearGradient
          colors={[
            tokens['background.brand'],
            tokens['background.brand'],
            tokens['background.lighter'],
          ]}
          locations={[0, 0.6, 1]}
          style={styles.hero}
        >
          <BillHeroIllustration
            billerIcon={
              <BillerImage
                imageUrl={iconRound40}
                variant="landing"
                size={40}
                testID="bills-landing-biller-image"
              />
            }
          />
          {hasNoFee && <BillsLandingBanner />}
        </LinearGradient>
        <Stack space={6} paddingX={4} paddingY={6}>
          <Stack space={2}>
            <Typography type="hero.md" align="center">
              {t('title', { context, billerName })}
            </Typography>
            {hasNoFee && <Typography align="center">{t('subtitle')}</Typography>}
          </Stack>
          <Stack space={4} style={styles.benefits}>
            {BENEFITS.map(({ key, Icon, size }) => (
              <Box key={key} direction="row" gap={3} alignY="center">
                <Box width={20} alignX="center">
                  <Icon width={size} height={size} />
                </Box>
                <Typography style={styles.benefit}>
                  <Trans
                    t={t}
                    i18nKey={key}
                    context={context}
                    components={{ bold: <Typography type="body.bold" /> }}
                  />
                </Typography>
              </Box>
            ))}
          </Stack>
        </Stack>
      </Page.Content>
      <Page.Footer gap={3}>
        <Disclosure i18nKey="legalDisclosure" linkTestID="bills-landing-orva-link" />
        <Button label={t('getStarted')} onPress={onGetStarted} testID="bills-landing-get-started" />
        {!hasNoFee && (
          <Typography type="label.sm" color="tokens.text.subdued" align="center">
            {t('disclaimer', { context })}
          </Typography>
        )}
      </Page.Footer>
    </Page>
  );
}

/**
 * The hero has a fixed height and clips whatever part of the illustration reaches past it. React
 * Native does not shrink flex children by default, so without flexShrink a long benefit text would
 * run out of its row instead of wrapping.
 */
const styles = StyleSheet.create({
  hero: { height: 160, overflow: 'hidden' },
  benefits: { alignSelf: 'center', maxWidth: '100%' },
  benefit: { flexShrink: 1 },
});
