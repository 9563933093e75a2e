/*
 * Shows how a new bill will be paid, with one card for the payment method and one for autopay,
 * before the user goes on to the review. Two changes pass through a confirmation sheet first:
 * switching the payment card and turning autopay off. Each sheet is opened through its own ref and
 * calls back into the screen once the user confirms. The autopay choice is held by a hook keyed by
 * the biller account, so it isn't passed along in the route, while the offer id is.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import {
  ArrowPathRoundedSquareIcon,
  BankSpotImage,
  CreditCardIcon,
  SolidExclamationTriangleIcon,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Box } from '@qvo/design-system/layout/Box';
import { Page } from '@qvo/design-system/page/Page';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef, type ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useDefaultCardLabelFF } from '@qvo/experimentation/eligibility/fundingInstruments';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';

import { useBillAutopayChoice } from '../useBillAutopayChoice';
import { AutopayOffModal } from '../AutopayOffModal';
import { DefaultCardLine } from '../DefaultCardLine';
import { SettingCard } from '../SettingCard';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/** Shows the card that will pay a new bill, and lets the user choose bill autopay. */
export function PaymentDetailsScreen() {
  const { t } = useTranslation('multiBill', { keyPrefix: 'paymentDetails' });
  // The empty defaults give the autopay hook and the texts plain strings. The offer id has no
  // default and is handed to the review screen as it came, undefined included.
  const { billerAccountPublicId = '', billerName = '', offerId } = useTextParams();
  // While this is loading, the autopay card shows neither a link nor a note, so the user can't act
  // on a choice that isn't known yet.
  const { isAutopayOn, setAutopayOn, isLoading } = useBillAutopayChoice(billerAccountPublicId);
  // Only the bill autopay authorization is requested, for the link in the disclaimer. Until it is
  // available, the optional call makes a tap on that link do nothing.
  const { autopayAgreement } = useGetAgreementsContent({
    params: { filter: [AgreementType.ORVA_BILLS_AUTOPAY_AUTHORIZATION] },
  });
  const { modalRef: autopayOffRef, openModal: openAutopayOff } = useModalRef();
  const { modalRef: cardWarningRef, openModal: openCardWarning } = useModalRef();

  // Runs only after the warning sheet is confirmed; pressing the card line just opens that sheet.
  const changeCard = () =>
    router.navigate({
      pathname: Screens.BILL_CONNECT_CHANGE_CARD,
      params: { billerAccountPublicId, billerName },
    });
  // Takes the offer id along because the review concerns that offer; the card screen is opened
  // without it.
  const review = () =>
    router.navigate({
      pathname: Screens.BILL_CONNECT_REVIEW_AND_CONFIRM,
      params: { billerAccountPublicId, billerName, offerId },
    });

  // The autopay link is asymmetric: turning it on takes effect at once, while turning it off opens
  // a sheet and changes the setting only when that is confirmed. Label, note and press handler all
  // follow the same flag, so they switch together.
  return (
    <Page backgroundColor="lighter" testID="payment-details-screen">
      <Page.Content gap={stacks.spacing_100}>
        <Box alignX="center">
          <BankSpotImage />
        </Box>
        <SettingCard
          Icon={CreditCardIcon}
          label={t('paymentMethod')}
          value={<DefaultCardLine onPress={openCardWarning} />}
          note={t('paymentMethodNudge')}
          testID="payment-method-card"
          noteTestID="payment-method-nudge"
        />
        <SettingCard
          Icon={ArrowPathRoundedSquareIcon}
          label={t('autopay')}
          value={
            isLoading ? null : (
              <LinkButton
                size="md"
                color="jewelPurple"
                label={t(isAutopayOn ? 'autopayOn' : 'autopayOff')}
                subject={t('autopay')}
                onPress={isAutopayOn ? openAutopayOff : () => void setAutopayOn(true)}
                testID="change-autopay-cta"
              />
            )
          }
          note={
            isLoading
              ? undefined
              : t(isAutopayOn ? 'autopayOnNudge' : 'autopayOffNudge', { billerName })
          }
          testID="autopay-card"
          noteTestID="autopay-nudge"
        />
      </Page.Content>
      <Page.Footer backgroundColor="lighter" gap={stacks.spacing_100}>
        <Typography type="body.sm">
          <Trans
            t={t}
            i18nKey="ctaDisclaimer"
            components={{
              styledLink: (
                <LinkText
                  inline
                  type="body.sm"
                  onPress={() => autopayAgreement?.onPress()}
                  testID="cta-disclaimer"
                />
              ),
            }}
          />
        </Typography>
        <Button label={t('cta')} onPress={review} testID="continue-cta" />
      </Page.Footer>
      <AutopayOffModal
        ref={autopayOffRef}
        texts={['multiBill', 'paymentDetails.autopayOffModal']}
        onTurnOff={() => void setAutopayOn(false)}
      />
      <ChangeCardWarningModal ref={cardWarningRef} onConfirm={changeCard} />
    </Page>
  );
}

/** A card changed here becomes the card for every payment, rent included. */
function ChangeCardWarningModal({
  ref,
  onConfirm,
}: {
  /**
   * Supplied by the screen, which opens the sheet through it; useOwnModal ties it to the ref this
   * component uses to close itself.
   */
  ref?: Ref<ModalHandle>;
  onConfirm: () => void;
}) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'paymentDetails.paymentMethodModal' });
  // Switches title and description together, so the two texts can't come from different wordings.
  const { isDefaultCardLabel } = useDefaultCardLabelFF();
  const { modalRef, closeModal } = useOwnModal(ref);
  return (
    <BottomSheet
      ref={modalRef}
      variant="status"
      icon={
        <SolidExclamationTriangleIcon
          width={40}
          height={40}
          color={colors.tokens['icon.warning']}
        />
      }
      title={t(isDefaultCardLabel ? 'titleDefault' : 'title')}
      body={t(isDefaultCardLabel ? 'descriptionDefault' : 'description')}
      primaryButtonText={t('ctaLabel')}
      onPrimaryPress={() => {
        // Both calls are needed: the callback starts the navigation to the card screen but doesn't
        // close the sheet. The secondary button only closes it, which leaves the card as it was.
        onConfirm();
        closeModal();
      }}
      secondaryButtonText={t('secondaryCtaLabel')}
      onSecondaryPress={closeModal}
      testID="payment-method-modal"
    />
  );
}
