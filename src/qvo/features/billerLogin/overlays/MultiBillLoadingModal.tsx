import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useFocusedScreenView } from '@qvo/analytics/screenViews/useFocusedScreenView';
import HourglassLoadingAnimation from '@qvo/assets/animations/HourglassLoadingAnimation';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Page } from '@qvo/design-system/page/Page';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useBillSetupContext } from '@qvo/features/billConnect/BillSetupProvider';

const { ScreenBillPullIntroViewedAnalyticsEvent, ScreenCcConnectAccountWaitViewedAnalyticsEvent } =
  AnalyticsV2.ControlCenterBillsSetupEvents;

const MODES = {
  login: {
    title: 'authWaitingTitle',
    description: 'authWaitingDescription',
    subtitle: 'autWaitingSubtitle',
    viewEvent: ScreenCcConnectAccountWaitViewedAnalyticsEvent,
  },
  billPull: {
    title: 'billPullTitle',
    description: 'billPullDescription',
    subtitle: 'billPullSubtitle',
    viewEvent: ScreenBillPullIntroViewedAnalyticsEvent,
  },
};

interface Props {
  visible: boolean;
  inBillPullState: boolean;
  handleCtaPress: () => void;
}

export function MultiBillLoadingModal({ visible, inBillPullState, handleCtaPress }: Props) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'loadingModal' });
  const { providerName } = useBillSetupContext();
  const modeName = inBillPullState ? 'billPull' : 'login';
  const mode = MODES[modeName];
  useFocusedScreenView(providerName ? `${modeName}:${providerName}` : undefined, () =>
    mode.viewEvent({ provider_name: providerName }),
  );

  return (
    <FullScreenModal
      visible={visible}
      screenFocusAgnostic
      onRequestClose={handleCtaPress}
      testID="loading-modal"
    >
      <Page backgroundColor="lighter">
        <Page.Content fillHeight alignX="center" alignY="center" gap={4}>
          <HourglassLoadingAnimation />
          <Typography type="page.title" align="center">
            {t(mode.title)}
          </Typography>
          <Typography align="center">{t(mode.description)}</Typography>
          <Typography type="body.bold" align="center">
            {t(mode.subtitle)}
          </Typography>
        </Page.Content>
        <Page.Footer>
          {inBillPullState ? (
            <Button
              label={t('billPullCta')}
              onPress={handleCtaPress}
              testID="loading-modal-bill-pull-cta"
            />
          ) : (
            <LinkButton
              label={t('authWaitingCta')}
              onPress={handleCtaPress}
              testID="loading-modal-auth-waiting-cta"
            />
          )}
        </Page.Footer>
      </Page>
    </FullScreenModal>
  );
}
