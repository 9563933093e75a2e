/*
 * Renders a funds education screen with three bullet points, an optional agreements checkbox and
 * one button. The exported component wraps the inner one in the consent form, because the inner
 * one reads the checkbox through form context and must sit beneath it. useFundsEducation decides
 * which agreements are listed and what a press does; the code here derives the wording, the link
 * separators and the disabled state from its result. When accepting fails, the hook calls onError,
 * which opens the modal rendered last.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CtaType, ObjectType } from '@qvo/analytics/eventValues';
import {
  CalendarIcon,
  CreditCardIcon,
  OutlineBankNotesIcon,
  WalletWithCoinsImage,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { useFundsEduStore } from '@qvo/stores/useFundsEduStore';

import { AgreementsCheckboxField } from './education/AgreementsCheckboxField';
import { ConsentForm, useIsConsentChecked } from './education/ConsentForm';
import { BankDisclaimer, ConsentErrorModal } from './education/footerParts';
import { useFundsEducation } from './education/useFundsEducation';

const { OrvaFundsHelpClickedAnalyticsEvent } = AnalyticsV2.OrvaFundsEvents;

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * With the stops at 0 and 0.6 below, the second colour is reached at 60% of the height and fills
 * the rest. The const assertion keeps a fixed pair instead of a string array of unknown length.
 */
const GRADIENT = [colors.tokens['background.brand'], colors.tokens['background.lighter']] as const;

/**
 * Each key is both the React key and the translation key, so it must be unique here and exist in
 * the fundsEducationRefresh namespace.
 */
const bullets = [
  { Icon: CreditCardIcon, key: 'debitCardBulletPoint' },
  { Icon: CalendarIcon, key: 'orvaFundsUsedFirstBulletPoint' },
  { Icon: OutlineBankNotesIcon, key: 'orvaFundsAutopayBulletPoint' },
];
/**
 * Trans puts this element wherever a bullet text has a bold tag, so the property name must match
 * the tag in the translations.
 */
const markup = { bold: <Typography type="body.bold" /> };

/** The redesigned version of `FundsEducationPage`. */
export const FundsEducationRefreshPage = () => (
  <ConsentForm>
    <FundsEducationRefresh />
  </ConsentForm>
);

function FundsEducationRefresh() {
  const { t } = useTranslation('fundsEducationRefresh');
  const { logEvent } = useAnalytics();
  const hasSeenFundsEdu = useFundsEduStore((state) => state.hasSeenFundsEdu);
  const { modalRef, openModal } = useModalRef();
  // With waitsForEligibility false, the screen moves on after consent while the eligibility query
  // may still be refetching.
  const { agreements, proceed, isAccepting } = useFundsEducation({
    waitsForEligibility: false,
    onError: openModal,
  });
  const isChecked = useIsConsentChecked();

  const hasAgreements = agreements.length > 0;
  // Picks the button text and the logged type, not the action, which proceed chooses itself. With
  // no agreements on a screen already seen it is false, giving ctaText and CLOSE; one listed
  // agreement makes it true even if the screen was seen.
  const saysContinue = hasAgreements || !hasSeenFundsEdu;

  const handlePress = () => {
    // Neither promise is awaited, so slow analytics cannot hold back the navigation.
    void logEvent(
      OrvaFundsHelpClickedAnalyticsEvent({
        object_name: ObjectType.PRIMARY_CTA,
        cta_type: saysContinue ? CtaType.CONTINUE : CtaType.CLOSE,
      }),
    );
    void proceed();
  };

  // Gives the text before the link at index, for indexes from 1. With three agreements, index 1
  // gets the plain separator and index 2 the lastAgreementLinkSeparator; with two, index 1 gets
  // lastAgreementLinkPrefix.
  const getSeparator = (index: number) => {
    if (index < agreements.length - 1) return t('agreementLinkSeparator');
    return t(agreements.length > 2 ? 'lastAgreementLinkSeparator' : 'lastAgreementLinkPrefix');
  };

  // The button looks at the checkbox only when agreements are listed. Without them no checkbox is
  // rendered and its value stays false, so testing isChecked alone would lock the button for good.
  return (
    <Page backgroundColor="lighter" testID="funds-education-refresh">
      <LinearGradient colors={GRADIENT} locations={[0, 0.6]} style={StyleSheet.absoluteFill} />
      <Page.Content gap={stacks.spacing_150}>
        <Stack space={stacks.spacing_100} align="center">
          <WalletWithCoinsImage />
          <Typography type="hero.md" align="center">
            {t('title')}
          </Typography>
        </Stack>
        {bullets.map(({ Icon, key }) => (
          <Columns key={key} space={stacks.spacing_75} paddingX={stacks.spacing_50}>
            <Box paddingTop={stacks.spacing_18_75}>
              <Icon width={16} height={16} color={colors.tokens['icon.brand']} />
            </Box>
            <Column>
              <Typography>
                <Trans t={t} i18nKey={key} components={markup} />
              </Typography>
            </Column>
          </Columns>
        ))}
      </Page.Content>
      <Page.Footer backgroundColor="lighter" gap={stacks.spacing_75}>
        {hasAgreements && (
          <AgreementsCheckboxField
            agreements={agreements}
            lead={t('acceptAgreementsDisclaimer')}
            getSeparator={getSeparator}
            end={t('endOfAgreementLinks')}
          />
        )}
        <Button
          label={t(saysContinue ? 'acceptAgreementsCtaText' : 'ctaText')}
          loading={isAccepting}
          disabled={hasAgreements && !isChecked}
          testID="funds-education-cta"
          onPress={handlePress}
        />
        <BankDisclaimer namespace="fundsEducationRefresh" />
      </Page.Footer>
      <ConsentErrorModal ref={modalRef} namespace="fundsEducationRefresh" />
    </Page>
  );
}
