/*
 * Renders the closing block of the settings list: help, privacy, legal agreements, app
 * information, rating and sharing. Rows that only lead to a screen are built in the section itself
 * through `open`. Help, rating and sharing do more than navigate, so each has a small component
 * with its own hooks and handlers, and those hooks run only while the row is shown. An experiment,
 * a feature flag, the current product and the referral eligibility decide which of the three
 * appear.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import {
  ArrowUpOnSquareIcon,
  InformationCircleIcon,
  LockClosedIcon,
  QuestionMarkCircleOutlineIcon,
  ScaleIcon,
  StarTwoIcon,
} from '@qvo/assets/icons';
import { IS_PRODUCTION } from '@qvo/config/environment';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useSelfHelpExperiment } from '@qvo/experimentation/eligibility/useSelfHelpExperiment';
import { useIsCCOAUser } from '@qvo/providers/api/hooks/useIsCCOAUser';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { useIncentives } from '@qvo/features/referrals/useIncentives';
import { useReferralShare } from '@qvo/features/referrals/useReferralShare';
import { Screens } from '@qvo/navigation/types';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { EmbedFlowType } from '@qvo/providers/embed/useEmbedStore';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { OrvaLink } from '@qvo/utils/links/orvaLink';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import { RateOrvaModal } from './RateOrvaModal';
import { SettingsHeader } from './SettingsHeader';
import { SettingsListItem } from './SettingsListItem';
import { useOpenScreen } from '../useOpenScreen';

const { Events } = Analytics;
const {
  SettingsHelpCenterClickedAnalyticsEvent,
  SettingsLegalAgreementsClickedAnalyticsEvent,
  SettingsAppInfoClickedAnalyticsEvent,
  SettingsReferAFriendClickedAnalyticsEvent,
} = AnalyticsV2.SettingsEvents;
const { HelpCenterOldExperienceClickedAnalyticsEvent } = AnalyticsV2.HelpCenterEvents;

const { tokens } = getTheme().colors;

/**
 * Attached to events that carry a source, to tell that the customer came from the settings.
 */
const SOURCE = { source: 'settings' };

/**
 * Opens the help center through a link rather than a screen of the app, which is why it doesn't
 * use `useOpenScreen`.
 */
function HelpCenterRow() {
  const { t } = useTranslation('settings');
  const { logEvent } = useAnalytics();
  const { openHelpLink } = useHelpLinks();
  const { isCCOAUser } = useIsCCOAUser();
  const { flowType } = useEmbed();

  const handleExternalHelpCenterClicked = () => {
    // One press logs two events, the settings click and the help center's own, and only the second
    // carries the source. Neither is awaited, so analytics can't hold up the link.
    void logEvent(SettingsHelpCenterClickedAnalyticsEvent());
    void logEvent(HelpCenterOldExperienceClickedAnalyticsEvent(SOURCE));
    const rentHelp = IS_PRODUCTION ? OrvaLink.HELP_HOME : OrvaLink.HELP_HOME_TEST;
    // Being a CCOA user or being in an embedded bills flow is enough. This outranks the
    // environment: a CCOA user gets the everyday bills page in production and in test alike, while
    // the choice between HELP_HOME and HELP_HOME_TEST matters only for the rest.
    const isBills = isCCOAUser || flowType === EmbedFlowType.BILLS;
    void openHelpLink(isBills ? OrvaLink.HELP_HOME_EVERYDAY_BILLS : rentHelp);
  };

  return (
    <SettingsListItem
      testID="settings-help-center"
      leftIcon={QuestionMarkCircleOutlineIcon}
      displayTitle={t('helpCenter')}
      onSettingItemClicked={handleExternalHelpCenterClicked}
    />
  );
}

/**
 * Keeps the row and its modal together, so the modal's ref and events stay out of the section. The
 * modal's texts come from the `rateOrvaModal` namespace, and the row's title has to ask for
 * `settings` explicitly.
 */
function RateOrvaRow() {
  const { t } = useTranslation('rateOrvaModal');
  const { logEvent } = useAnalytics();
  // Changes only the modal's title. `OtherSection` leaves this row out while a multi-bill product
  // is current, so the bills title can appear only for a bills customer who is in another product.
  const { isBillsCustomer } = useMultiBillAccount();
  const { modalRef, openModal } = useModalRef();
  const logNeverMind = () => void logEvent(Events.REVIEW_ORVA_NEVERMIND_CLICKED, SOURCE);

  return (
    <>
      <SettingsListItem
        testID="settings-rate-orva"
        leftIcon={StarTwoIcon}
        leftIconColor={tokens['text.default']}
        displayTitle={t('rateOrva', { ns: 'settings' })}
        onSettingItemClicked={() => {
          // Records the press on the row; `onOpen` below logs separately that the modal was
          // viewed.
          void logEvent(Events.SETTINGS_REVIEW_ORVA_CLICKED);
          openModal();
        }}
      />
      <RateOrvaModal
        ref={modalRef}
        testID="settings-rate-orva-modal"
        title={t(isBillsCustomer ? 'titleMultiBill' : 'title')}
        body={t('body.android')}
        footerPrimaryButtonCTA={t('footerPrimaryButtonCTA')}
        footerSecondaryButtonCTA={t('footerSecondaryButtonCTA')}
        onOpen={() => void logEvent(Events.REVIEW_ORVA_VIEWED, SOURCE)}
        onFooterPrimaryButtonClicked={() => {
          void logEvent(Events.REVIEW_ORVA_SUBMIT, SOURCE);
          // Sends the customer to the store listing without waiting for the event above.
          // `RateOrvaModal` closes itself after this handler, so there is no need to close it
          // here.
          void openLink(OrvaLink.GOOGLE_PLAY_STORE);
        }}
        onFooterSecondaryButtonClicked={logNeverMind}
        onModalDismissed={logNeverMind}
      />
    </>
  );
}

/**
 * Opens the share sheet directly, with no screen in between. It stands in for the referral row of
 * `GeneralSection` when the customer isn't eligible for incentives.
 */
function ShareOrvaRow() {
  const { t } = useTranslation('settings');
  const { logEvent } = useAnalytics();
  const { showShareSheet } = useReferralShare();
  return (
    <SettingsListItem
      testID="settings-share-orva"
      leftIcon={ArrowUpOnSquareIcon}
      displayTitle={t('shareOrva')}
      onSettingItemClicked={() => {
        void logEvent(SettingsReferAFriendClickedAnalyticsEvent());
        void showShareSheet();
      }}
    />
  );
}

export function OtherSection() {
  const { t } = useTranslation('settings');
  const open = useOpenScreen();
  const { categoryType } = useProduct();
  // While the experiment is on, the help center row is left out of this list.
  const { isSelfHelpExperimentEnabled } = useSelfHelpExperiment();
  const { isIncentivesEligible } = useIncentives();
  // The flag hides rather than enables: when it is off, the rating row shows, unless the current
  // product is a multi-bill one. Either condition alone removes the row.
  const isRatingHidden = useFeatureFlag(AmplitudeFeatureFlag.HideRateOrvaInSettings);

  return (
    <>
      <SettingsHeader displayTitle={t('other')} testID="header-other" />
      {!isSelfHelpExperimentEnabled && <HelpCenterRow />}
      <SettingsListItem
        testID="settings-privacy"
        leftIcon={LockClosedIcon}
        displayTitle={t('privacy')}
        onSettingItemClicked={open(Events.SETTINGS_PRIVACY_CLICKED, Screens.PRIVACY)}
      />
      <SettingsListItem
        testID="settings-legal-agreements"
        leftIcon={ScaleIcon}
        displayTitle={t('legalAgreements')}
        onSettingItemClicked={open(
          SettingsLegalAgreementsClickedAnalyticsEvent(),
          Screens.LEGAL_AGREEMENTS,
        )}
      />
      <SettingsListItem
        testID="settings-app-info"
        leftIcon={InformationCircleIcon}
        displayTitle={t('appInfo')}
        onSettingItemClicked={open(SettingsAppInfoClickedAnalyticsEvent(), Screens.APP_INFO)}
      />
      {!isRatingHidden && !isMultiBillCategoryType(categoryType) && <RateOrvaRow />}
      {!isIncentivesEligible && <ShareOrvaRow />}
    </>
  );
}
