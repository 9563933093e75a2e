/*
 * Shows the rent reporting settings: a card about building credit, the switch, the reported
 * address and a link to support. The preference and its saving live in useRentReportingPreference;
 * this page decides when a change needs a confirmation. Turning on saves straight away, while
 * turning off goes through the opt-out sheet, whose confirmation calls the same save.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { CreditMeterImage, TransUnionLogo } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Surface } from '@qvo/design-system/cards/Surface';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { ToggleSwitch } from '@qvo/design-system/forms/ToggleSwitch';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

import { RentReportingOptOutConfirmationModal } from './RentReportingOptOutConfirmationModal';
import { SOURCE, useRentReportingPreference } from './useRentReportingPreference';

const { Events } = Analytics;

/**
 * The explanatory card at the top. It depends on neither the preference nor its loading state, and
 * its link opens the FAQ on rent reporting.
 */
function CreditScoreCard() {
  const { t } = useTranslation('rentReporting');
  const { logEvent } = useAnalytics();
  const { openHelpLink } = useHelpLinks();
  const handleLearnMorePressed = () => {
    void logEvent(Events.RENT_REPORTING_OPT_IN_LEARN_MORE_CLICKED);
    void openHelpLink(OrvaLink.RENT_REPORTING_FAQ);
  };
  return (
    <Surface variant="subdued" radius="lg" direction="row" gap={4} padding={4}>
      <CreditMeterImage width={50} height={50} />
      <Stack space={1} sizing="fluid" align="left">
        <Typography type="header.sm">{t('buildCreditHeader')}</Typography>
        <Typography type="body.md">{t('buildCreditDescription')}</Typography>
        <LinkText type="body.md" testID="learn-more-button" onPress={handleLearnMorePressed}>
          {t('buildCreditLearnMore')}
        </LinkText>
      </Stack>
    </Surface>
  );
}

/**
 * The address comes from the account's biller address, and each line appears only if its parts are
 * there. The second address line is optional: without it the template leaves a trailing space,
 * which trim removes. City, state and zip code are shown together or not at all, so no stray comma
 * appears. The mask keeps the address out of session replays.
 */
function ReportedAddress() {
  const { t } = useTranslation('rentReporting');
  const { addressLine1, addressLine2, city, state, zipCode } = useAccount().billerAddress;
  return (
    <Stack space={2}>
      <Typography type="body.md" weight="semibold">
        {t('rentReportingAddressCardSubheader')}
      </Typography>
      <Stack horizontal space={4} align="center">
        <Box sizing="fluid">
          <SessionReplayMaskAll>
            {addressLine1 ? (
              <Typography type="body.md">
                {`${addressLine1} ${addressLine2 ?? ''}`.trim()}
              </Typography>
            ) : null}
            {city && state && zipCode ? (
              <Typography type="body.md">{`${city}, ${state} ${zipCode}`}</Typography>
            ) : null}
          </SessionReplayMaskAll>
        </Box>
        <TransUnionLogo />
      </Stack>
    </Stack>
  );
}

/** Turns the reporting of on-time rent payments to the credit bureau on and off. */
export function RentReporting() {
  const { t } = useTranslation('rentReporting');
  const { logEvent } = useAnalytics();
  const { openChatbot } = useHelpLinks();
  // unread lists the status read if it has not succeeded. While it has an entry, isEnabled is
  // false merely for lack of data, so it must not be shown as an answer.
  const { isEnabled, unread, isLoading, isSaving, save } = useRentReportingPreference();
  // The ref is handed to the opt-out sheet below; askToOptOut only opens that sheet and saves
  // nothing.
  const { modalRef, openModal: askToOptOut, closeModal } = useModalRef();

  // With reporting off, a press logs isEnabled: true and saves at once. With reporting on, it logs
  // isEnabled: false and asks first, so the event records the press and not a finished change: it
  // is sent even if the renter then chooses to keep reporting.
  const toggle = () => {
    void logEvent(Events.RENT_REPORTING_PREFERENCE_CHANGED, { isEnabled: !isEnabled, ...SOURCE });
    // The switch stays on while the sheet is open, because isEnabled changes only once save runs.
    if (isEnabled) askToOptOut();
    else void save(true);
  };
  const handleContactSupportPressed = () => {
    void logEvent(Events.RENT_REPORTING_CONTACT_SUPPORT_CLICKED);
    void openChatbot();
  };

  // The switch gives way to a NotLoaded notice when the status could not be read; otherwise a
  // renter whose rent is reported would see it as off. It is disabled during a save, so the next
  // press starts from a settled value. The opt-out sheet stands beside BehindSpinner, not within
  // it, so the loading state of the page content does not wrap it.
  return (
    <>
      <BehindSpinner isLoading={isLoading}>
        <Page>
          <Page.Content gap={6}>
            <LargeHeading
              title={t('rentReportingHeader')}
              subtitle={t('rentReportingWithAddressDescription')}
            />
            <CreditScoreCard />
            <Surface variant="outlined" radius="lg" padding={4} gap={4}>
              <Stack horizontal space={4} align="center">
                <Stack space={1} sizing="fluid">
                  <Typography type="header.sm">{t('rentReportingToggleLabel')}</Typography>
                  <Typography type="body.sm" color="tokens.text.subdued">
                    {t('rentReportingFooterNote')}
                  </Typography>
                </Stack>
                {unread.length === 0 && (
                  <ToggleSwitch
                    checked={isEnabled}
                    disabled={isSaving}
                    testID="rent-reporting-toggle"
                    accessibilityLabel={t('rentReportingToggleAccessibilityLabel')}
                    accessibilityHint={t('rentReportingToggleAccessibilityHint')}
                    onPress={toggle}
                  />
                )}
              </Stack>
              {unread.length > 0 && <NotLoaded reads={unread} />}
              <Divider />
              <ReportedAddress />
            </Surface>
            <LinkButton
              label={t('contactSupportCta')}
              testID="rent-reporting-contact-support"
              onPress={handleContactSupportPressed}
            />
          </Page.Content>
        </Page>
      </BehindSpinner>
      <RentReportingOptOutConfirmationModal
        ref={modalRef}
        onConfirm={() => void save(false)}
        closeModal={closeModal}
      />
    </>
  );
}
