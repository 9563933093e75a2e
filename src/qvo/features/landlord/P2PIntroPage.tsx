/*
 * Presents the pay-your-landlord option and creates the biller connection when the renter agrees.
 * The page holds the texts and two modals, while useLandlordConnection runs the work behind the
 * main button. A match completes the property step of onboarding, a missing match opens the
 * account review modal, and a failed request opens the common error modal. The second button lets
 * the renter choose another way to pay.
 */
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
import { ReviewAccountModal } from '@qvo/features/property/ReviewAccountModal';
import {
  useBillerConnect,
  type AnalyticsFlow,
  type AnalyticsOperation,
} from '@qvo/features/property/useBillerConnect';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useOAPayOptionModal } from '@qvo/features/property/useOAPayOptionModal';
import { DescriptionCard } from '@qvo/features/rentPortal/CardDescriptionBullet';
import { Trans } from '@qvo/locales/Trans';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { AccountTagName } from '@qvo/providers/api/codegen/schemas/accountTagName';
import { ConnectedBillerMatchStatus } from '@qvo/providers/api/codegen/schemas/connectedBillerMatchStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { accountHasTag, useAccount } from '@qvo/providers/api/hooks/useAccount';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

const { OonHowYouPayCtaClickedAnalyticsEvent } = AnalyticsV2.BillConnectEvents;
const { stacks } = getTheme().spacing;

/**
 * Matched to the translated bullets by position, so the order here must follow the translation
 * file.
 */
const bulletIcons = [BuildingPurpleIcon, OutlineLightBulbIcon];

interface Props {
  analyticsFlow: AnalyticsFlow;
  analyticsOperation: AnalyticsOperation;
  /** The property that the renter would stop paying. */
  relinkAddress?: string;
  /**
   * Runs from the review modal, which opens when the connection finds no match.
   */
  navigateForBillConnectFailedPrimaryButtonClicked: () => void;
}

/** Explains paying a landlord directly, and connects the property that way. */
export function P2PIntroPage({
  analyticsFlow,
  analyticsOperation,
  relinkAddress,
  navigateForBillConnectFailedPrimaryButtonClicked,
}: Props) {
  const { t } = useTranslation('onboardingP2PIntro');
  const { modalRef, openModal, closeModal } = useModalRef();
  // The hook knows nothing of the modal and just reports a missing match, which opens it here.
  const { isLoading, proceed } = useLandlordConnection({
    flow: analyticsFlow,
    operation: analyticsOperation,
    onNoMatch: openModal,
  });
  // Works on the same address parameters that the connection hook reads, with this page's option
  // marked as the current one.
  const { payOptionModalRef, openPayOptionModal, closePayOptionModal } = useOAPayOptionModal(
    useOAAddress(),
    PAY_OPTIONS.P2P,
  );
  // The cast is not checked at run time. The list is drawn from the two icons, so a third bullet
  // would not appear, and a missing one would leave its icon without text.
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
          onPress={proceed}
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

/** Hidden for renters whom we asked to switch to a landlord. */
const LeavingBanner = ({ address }: { address?: string }) => {
  // The banner needs an address, which the page passes on from relinkAddress, so a renter with no
  // property to leave sees nothing.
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
  /**
   * Called after the account has been refetched, and not when the request itself fails.
   */
  onNoMatch: () => void;
}

/**
 * Returns the loading flag and the press handler for the main button. The handler connects,
 * refreshes the account, checks the match, clears the old invite and completes the step, in that
 * order.
 */
function useLandlordConnection({ flow, operation, onNoMatch }: ConnectionOptions) {
  const { logEvent } = useAnalytics();
  // Separates the property name from the address fields. The name falls back to an empty string
  // when the parameter is missing.
  const { propertyName = '', ...address } = useOAAddress();
  const { isFetched, refetch: refetchAccount } = useAccount();
  const { completeStep } = useOnboardingNavigation();
  const { openErrorModal } = useCommonModal();
  // This call also provides isPending, which keeps the button loading while the connection request
  // runs.
  const { initiateBillerConnection, isPending } = useBillerConnect({
    flow,
    biller_type: 'portal',
    operation,
  });
  const { isBusy, run } = useBusyUntilAway();

  // Turns a rejected request into undefined after opening the error modal, so proceed can stop
  // without a try block of its own. Missing address parts are sent as empty strings.
  const connect = async () => {
    // The await matters: returning the bare promise would let a rejection slip past this catch.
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

  // The callback returns false on the paths where the renter stays on this page, and true once the
  // step is completed.
  const proceed = () =>
    run(async () => {
      void logEvent(OonHowYouPayCtaClickedAnalyticsEvent({ flow }));
      const result = await connect();
      // The error modal is already open at this point, so nothing more is shown and the account is
      // not refetched.
      if (!result) return false;

      // Runs before the match check, so the account is refreshed whether or not the landlord was
      // matched.
      await refetchAccount();
      // Any status other than MATCHED is treated as no match. The stored invite stays untouched
      // and the onboarding step remains open.
      if (result.matchStatus !== ConnectedBillerMatchStatus.MATCHED) {
        onNoMatch();
        return false;
      }
      // Awaited before the step is completed, so that the next screen cannot read the old
      // landlord's values. It uses allSettled, so a storage error does not keep the renter from
      // moving on.
      await forgetPreviousInvite();
      await completeStep(OnboardingStepStep.SELECT_PROPERTY);
      return true;
    });

  // The button also shows as loading until the account has been fetched for the first time. The
  // wrapper drops the promise, since a press handler has no use for it.
  return { isLoading: isBusy || isPending || !isFetched, proceed: () => void proceed() };
}

/** Otherwise a new landlord would count as invited, under the previous one's email address. */
const forgetPreviousInvite = () =>
  Promise.allSettled([
    persistentStorage.removeItem(PersistKey.P2P_WAITING_FOR_PROPERTY_TO_CONFIRM),
    persistentStorage.removeItem(PersistKey.P2P_LANDLORD_EMAIL),
  ]);
