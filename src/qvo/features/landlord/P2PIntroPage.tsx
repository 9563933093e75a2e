import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BuildingPurpleIcon, OutlineLightBulbIcon, SpotReferralImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { OAPayOptionsModal } from '@qvo/features/property/OAPayOptionsModal';
import { useOAAddress } from '@qvo/features/property/oaAddressParams';
import { PAY_OPTIONS } from '@qvo/features/property/payOptions';
import {
  useBillerConnect,
  type AnalyticsFlow,
  type AnalyticsOperation,
} from '@qvo/features/property/useBillerConnect';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useOAPayOptionModal } from '@qvo/features/property/useOAPayOptionModal';
import { DescriptionCard } from '@qvo/features/rentPortal/CardDescriptionBullet';
import { ReviewAccountModal } from '@qvo/features/rentPortal/ReviewAccountModal';
import { Trans } from '@qvo/locales/Trans';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { AccountTagName } from '@qvo/providers/api/codegen/schemas/accountTagName';
import { ConnectedBillerMatchStatus } from '@qvo/providers/api/codegen/schemas/connectedBillerMatchStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { accountHasTag, useAccount } from '@qvo/providers/api/hooks/useAccount';

const { OonHowYouPayCtaClickedAnalyticsEvent } = AnalyticsV2.BillConnectEvents;
const { stacks } = getTheme().spacing;

const bulletIcons = [BuildingPurpleIcon, OutlineLightBulbIcon];

interface Props {
  analyticsFlow: AnalyticsFlow;
  analyticsOperation: AnalyticsOperation;
  /** Of the home that the renter pays for today, and would leave. */
  relinkAddress?: string;
  navigateForBillConnectFailedPrimaryButtonClicked: () => void;
}

/** Explains how rent goes straight to a landlord, and connects the property in that way. */
export function P2PIntroPage({
  analyticsFlow,
  analyticsOperation,
  relinkAddress,
  navigateForBillConnectFailedPrimaryButtonClicked,
}: Props) {
  const { t } = useTranslation('onboardingP2PIntro');
  const { modalRef, openModal, closeModal } = useModalRef();
  const { isLoading, goOn } = useLandlordConnection({
    flow: analyticsFlow,
    operation: analyticsOperation,
    onNoMatch: openModal,
  });
  const { payOptionModalRef, openPayOptionModal, closePayOptionModal } = useOAPayOptionModal(
    useOAAddress(),
    PAY_OPTIONS.P2P,
  );
  const bullets = t('descriptionBullets', { returnObjects: true }) as string[];

  return (
    <Page backgroundColor="brand">
      <Page.Content gap={stacks.spacing_150}>
        <Columns alignX="center">
          <SpotReferralImage />
        </Columns>
        <Typography type="hero.md" weight="bold" align="center">
          {t('title')}
        </Typography>
        <Typography align="center">{t('subtitle')}</Typography>
        <DescriptionCard
          bullets={bulletIcons.map((leftIcon, index) => ({ leftIcon, contents: bullets[index] }))}
        />
        <LeavingBanner address={relinkAddress} />
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button
          label={t('cta')}
          loading={isLoading}
          onPress={goOn}
          testID="orva-anywhere-how-it-works-proceed-button"
        />
        <LinkButton
          label={t('secondaryCTA')}
          color="primary"
          onPress={openPayOptionModal}
          testID="p2p-intro-secondary-button"
        />
      </Page.Footer>
      <ReviewAccountModal
        ref={modalRef}
        onReviewAccount={navigateForBillConnectFailedPrimaryButtonClicked}
        closeModal={closeModal}
      />
      <OAPayOptionsModal
        ref={payOptionModalRef}
        currentPayOption={PAY_OPTIONS.P2P}
        onClose={(payOption) => void closePayOptionModal(payOption)}
        testID="p2p-intro-pay-option-modal"
      />
    </Page>
  );
}

/** Not for renters whom the service itself has asked to change the way they pay. */
const LeavingBanner = ({ address }: { address?: string }) => {
  const { accountData } = useAccount();
  if (!address || accountHasTag(accountData?.tags, AccountTagName.OA_TO_P2P_RETARGET)) return null;
  return (
    <NudgeBanner intent={NudgeBannerIntent.WARNING} testID="property-hint">
      <Typography type="body.md">
        <Trans
          ns="onboardingP2PIntro"
          i18nKey="relinkBannerMessage"
          values={{ propertyAddress: address }}
          components={{ bold: <Typography type="body.md.bold" /> }}
        />
      </Typography>
    </NudgeBanner>
  );
};

interface ConnectionOptions {
  flow: AnalyticsFlow;
  operation: AnalyticsOperation;
  onNoMatch: () => void;
}

function useLandlordConnection({ flow, operation, onNoMatch }: ConnectionOptions) {
  const { logEvent } = useAnalytics();
  const { propertyName = '', ...address } = useOAAddress();
  const { isFetched, refetch: refetchAccount } = useAccount();
  const { completeStep } = useOnboardingNavigation();
  const { openErrorModal } = useCommonModal();
  const { initiateBillerConnection, isPending } = useBillerConnect({
    flow,
    biller_type: 'portal',
    operation,
  });
  const { isBusy, run } = useBusyUntilAway();

  const connect = async () => {
    try {
      return await initiateBillerConnection({
        billerPublicId: '',
        addressLine1: address.addressLine1 ?? '',
        addressLine2: address.addressLine2 ?? '',
        city: address.city ?? '',
        state: address.state ?? '',
        zipCode: address.zipCode ?? '',
        propertyName,
        isP2P: true,
      });
    } catch {
      openErrorModal();
      return undefined;
    }
  };

  const goOn = () =>
    run(async () => {
      void logEvent(OonHowYouPayCtaClickedAnalyticsEvent({ flow }));
      const result = await connect();
      if (!result) return false;

      await refetchAccount();
      if (result.matchStatus !== ConnectedBillerMatchStatus.MATCHED) {
        onNoMatch();
        return false;
      }
      await completeStep(OnboardingStepStep.SELECT_PROPERTY);
      return true;
    });

  return { isLoading: isBusy || isPending || !isFetched, goOn: () => void goOn() };
}
