/*
 * Asks the user to confirm switching rent autopay, with texts, test ids and event types that
 * follow `isOn`. A press on the primary button runs `confirm`, which may first have to record the
 * autopay authorization and only then calls `onToggleAutopay`. If recording throws, the sheet
 * closes and the shared error modal opens instead. The agreement reads feed three places: the
 * check for an earlier acceptance, the terms passed along when accepting, and the button's loading
 * state.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OutlineLightBulbIcon } from '@qvo/assets/icons';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { Typography } from '@qvo/design-system/theme/Typography';
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { AUTOPAY_AGREEMENTS } from '@qvo/features/agreements/agreementTypeLists';
import { useAcceptDocuments } from '@qvo/features/agreements/useAcceptDocuments';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { useOpenAgreementFromSheet } from '@qvo/features/agreements/useOpenAgreementFromSheet';
import { Trans } from '@qvo/locales/Trans';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { areTermsLoading } from '@qvo/providers/api/reads';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

const { AcceptAutopayAgreementSuccessAnalyticsEvent, AcceptAutopayAgreementFailureAnalyticsEvent } =
  AnalyticsV2.RentAutopayEvents;

const AUTHORIZATION = { type: AgreementType.AUTOPAY_AUTHORIZATION };

interface Props {
  ref?: Ref<ModalHandle>;
  /** Whether autopay is on now. The sheet offers the opposite. */
  isOn?: boolean;
  /** Changes autopay. The caller closes the sheet when the change has settled. */
  onToggleAutopay: () => void;
  /** When the next bill-pay period starts. */
  month?: string;
  year?: string;
  /** An ordinal day, such as "1st". Nothing is said about the fee while its day is unknown. */
  membershipFeeDate?: string;
  /**
   * Without an amount the sheet shows the plain turn-off text, even while the refund flag is on.
   */
  downpaymentAmount?: string;
  /**
   * Also keeps the sheet from being dismissed while the change is running.
   */
  loading?: boolean;
}

function NudgeMessageContainer({ message, testID }: { message: string; testID: string }) {
  return (
    <Surface
      variant="subdued"
      radius="lg"
      direction="row"
      alignY="center"
      gap={3}
      padding={4}
      testID={testID}
    >
      <OutlineLightBulbIcon width={32} height={32} strokeWidth={1.5} />
      <Box sizing="fluid">
        <Typography type="body.md">{message}</Typography>
      </Box>
    </Surface>
  );
}

/** Confirms turning rent autopay off or on. Turning it on accepts the autopay authorization first. */
export function ToggleAutopayModal({
  ref,
  isOn = true,
  onToggleAutopay,
  month,
  year,
  membershipFeeDate,
  downpaymentAmount,
  loading = false,
}: Props) {
  const { t } = useTranslation('rentAndPayment');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { modalRef, ...sheet } = useOwnModal(ref);
  const { openAgreement } = useOpenAgreementFromSheet(sheet);
  // Turning autopay off needs no authorization, so the agreements are requested only while it is
  // off.
  const { acceptedAgreements, autopayAgreement, reads } = useGetAgreementsContent({
    enabled: !isOn,
  });
  const { accept, isAccepting } = useAcceptDocuments();
  const isRefundFlagOn = useFeatureFlag(LaunchDarklyFeatureFlag.AutopayOffDestructiveCta);

  // Decides both the body text and the button color, so the two cannot disagree. With autopay on,
  // the flag on and an amount of "$200", the refund text appears above a destructive button; if
  // one of the three is missing, neither does.
  const promisesRefund = isOn && isRefundFlagOn && Boolean(downpaymentAmount);
  const testID = `${isOn ? 'turn-off' : 'turn-on'}-autopay-modal`;
  // The type names the change on offer, not the present state: with `isOn` true it is
  // `turn_off_autopay`.
  const logClick = (object_name: string) =>
    void logEvent(Analytics.Events.CHANGE_AUTOPAY_CONFIRMATION_CLICKED, {
      object_name,
      type: isOn ? 'turn_off_autopay' : 'turn_on_autopay',
    });

  // `confirm` runs this too when accepting fails, so a `never_mind` event does not always stem
  // from the secondary button.
  const neverMind = () => {
    logClick('never_mind');
    sheet.closeModal();
  };

  // The order matters: acceptance is awaited before the toggle, so a user without an authorization
  // on record does not get autopay turned on.
  const confirm = useSingleFlight(async () => {
    // One accepted type from the autopay list is enough, and the sheet then goes straight to the
    // toggle.
    const isAuthorized = acceptedAgreements.some(({ type }) => AUTOPAY_AGREEMENTS.includes(type));
    if (!isOn && !isAuthorized) {
      try {
        // A falsy result is not treated as a failure: it ends the attempt with the sheet still
        // open, no event and no error modal. Only a thrown error reaches the catch below.
        if (!(await accept([AUTHORIZATION], { terms: reads }))) return;
        // Not awaited, so a slow event does not delay the toggle and a rejected one does not land
        // in the catch as a failed acceptance.
        void logEvent(AcceptAutopayAgreementSuccessAnalyticsEvent({ source: 'settings' }));
      } catch {
        void logEvent(AcceptAutopayAgreementFailureAnalyticsEvent({ source: 'settings' }));
        neverMind();
        // Autopay stays off and the rent would go unpaid, so closing alone must not look like success.
        openErrorModal();
        return;
      }
    }
    // Logged here and not at the press, so an attempt that stops at the authorization leaves no
    // `primary_cta` event.
    logClick('primary_cta');
    onToggleAutopay();
  });

  const turnOffBody = promisesRefund ? (
    <Typography type="body.md">
      <Trans
        t={t}
        i18nKey="turnOffAutopayModalRefundBody"
        values={{ month, amount: downpaymentAmount }}
        components={{ bold: <Typography type="body.md.bold" /> }}
      />
    </Typography>
  ) : (
    <>
      <Typography type="header.sm">
        {t('turnOffAutopayModalNotAutomaticallyPay', { month, year })}
      </Typography>
      <Typography type="body.md">{t('turnOffAutopayModalCreditLineRemainOpen')}</Typography>
    </>
  );
  // The sentence with the link appears once `autopayAgreement` is there, since the link needs a
  // document to open.
  const turnOnBody = (
    <>
      <Typography type="body.md">{t('turnOnAutopayModalAutomaticallyPay')}</Typography>
      {autopayAgreement && (
        <Typography type="body.md">
          <Trans
            t={t}
            i18nKey="turnOnAutopayModalAgreementText"
            components={{
              styledLink: (
                <LinkText
                  inline
                  type="body.md"
                  testID={`${autopayAgreement.testID}-link`}
                  onPress={() => openAgreement(autopayAgreement)}
                />
              ),
            }}
          />
        </Typography>
      )}
    </>
  );
  // With no date this stays falsy, and the sheet gets no tip box at all.
  const turnOffTip =
    membershipFeeDate && t('turnOffAutopayModalMembershipFeeInfo', { date: membershipFeeDate });
  const tip = isOn ? turnOffTip : t('turnOnAutopayModalMembershipFeeInfo', { month, year });

  // The primary button shows loading for three reasons: the caller's change is running, the
  // authorization is being accepted, or the terms are still loading. The last counts because
  // `accept` needs those reads.
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID={testID}
      dismissable={!loading}
      title={t(isOn ? 'turnOffAutopayModalHeader' : 'turnOnAutopayModalHeader')}
      body={<Stack space={4}>{isOn ? turnOffBody : turnOnBody}</Stack>}
      nudge={tip && <NudgeMessageContainer message={tip} testID={`${testID}-info`} />}
      primaryButtonText={t(
        isOn ? 'turnOffAutopayModalTurnOffButton' : 'turnOnAutopayModalTurnOnButton',
      )}
      primaryButtonColor={promisesRefund ? 'destructive' : undefined}
      primaryButtonLoading={loading || isAccepting || areTermsLoading(reads)}
      onPrimaryPress={() => void confirm()}
      secondaryButtonText={t('turnOffAutopayModalNevermindButton')}
      onSecondaryPress={neverMind}
    />
  );
}
