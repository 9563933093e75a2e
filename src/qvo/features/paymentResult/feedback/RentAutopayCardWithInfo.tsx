/*
 * Offers autopay as a switch, with the agreement that turning it on accepts linked underneath. The
 * parent holds the on or off state; this component logs each press and passes the wanted value up.
 * It renders nothing until the agreements have loaded.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { ArrowPathRoundedSquareIcon } from '@qvo/assets/icons';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { ToggleCard } from '@qvo/design-system/cards/ToggleCard';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { Trans } from '@qvo/locales/Trans';

import { AUTOPAY_SOURCE } from './useAutopayOptIn';

const { stacks } = getTheme().spacing;

const { AutopayToggleClickedAnalyticsEvent } = AnalyticsV2.RentAutopayEvents;

interface RentAutopayCardWithInfoProps {
  /**
   * Drives both the switch and its on or off label, so the card shows a change only after the
   * parent has taken it.
   */
  toggleStatus: boolean;
  /**
   * Receives the wanted state, not a request to flip. The parent may ignore it, as the result page
   * does while it is leaving.
   */
  setToggle: (isOn: boolean) => void;
}

export function RentAutopayCardWithInfo({ toggleStatus, setToggle }: RentAutopayCardWithInfoProps) {
  const { t } = useTranslation('paymentResponses');
  const { logEvent } = useAnalytics();
  // Having data does not guarantee an autopay agreement, so that one is checked again before the
  // disclaimer is drawn.
  const { autopayAgreement, hasData } = useGetAgreementsContent({ retryOnMount: true });
  // Turning autopay on accepts an agreement, so there is no offer until that can be shown.
  if (!hasData) return null;

  // The event is logged before the parent is asked, so it records the press and the state that was
  // wanted, even if the parent keeps the old one. The source fields are shared with
  // `useAutopayOptIn`, which keeps both sets of events comparable.
  const toggle = (enabled: boolean) => {
    void logEvent(AutopayToggleClickedAnalyticsEvent({ ...AUTOPAY_SOURCE, enabled }));
    setToggle(enabled);
  };

  // The disclaimer's translation marks its link with a `styledLink` tag, which is replaced by the
  // pressable text here. The name must match the translation, or the agreement could not be opened
  // from it.
  return (
    <Stack space={stacks.spacing_50}>
      <ToggleCard
        border
        testID="rent-autopay"
        Icon={ArrowPathRoundedSquareIcon}
        header={t('autopayCTA.rentAutopayLabel')}
        statusLabel={t(toggleStatus ? 'autopayCTA.onLabel' : 'autopayCTA.offLabel')}
        description={t('autopayCTA.autopayInfoCopy')}
        status={toggleStatus}
        setToggle={toggle}
      />
      {autopayAgreement && (
        <Typography type="body.md" color="tokens.text.subdued" align="center">
          <Trans
            t={t}
            i18nKey="autopayCTA.autopayAuthorizationDisclaimer"
            components={{
              styledLink: (
                <LinkText
                  inline
                  type="body.md.hyperlink"
                  onPress={autopayAgreement.onPress}
                  testID={`${autopayAgreement.testID}-link`}
                />
              ),
            }}
          />
        </Typography>
      )}
    </Stack>
  );
}
