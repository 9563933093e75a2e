/*
 * Shows the result of an installment charge as a full-screen page. The outcome props pass through
 * the modal to the page, which turns them into icon and texts with getInstallmentResultContent and
 * adds extras that depend on whether the charge succeeded and whether everything is paid. The
 * footer button and the modal's own close request both call onClose, so either way out does the
 * same work.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { ConfettiView } from '@qvo/assets/animations/ConfettiView';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { ModalProvider, useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { UserFeedbackIcon } from '@qvo/design-system/sheets/UserFeedbackIcon';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import {
  getInstallmentResultContent,
  type InstallmentOutcome,
} from './installments/installmentResultContent';
import { PushNotificationNudge } from './installments/PushNotificationNudge';
import { RepaymentAutopayOffer } from './installments/RepaymentAutopayOffer';

const { stacks } = getTheme().spacing;
const ICON_SIZE = 64;

/**
 * The outcome fields sit directly among the props, so the page can collect them with a rest
 * pattern and pass them on whole.
 */
interface Props extends InstallmentOutcome {
  visible: boolean;
  /** Refreshes the payment queries and leaves the screen. */
  onClose: () => void;
  testID?: string;
}

/**
 * Must be rendered inside the ModalProvider below, because useCommonModal takes the nearest
 * provider and the error sheet has to open within this modal.
 */
function ResultPage({ onClose, testID, ...outcome }: Omit<Props, 'visible'>) {
  const { t } = useTranslation('installmentPaymentModal');
  // A second namespace, so that the content can draw on the payment screen's texts as well as the
  // modal's own.
  const { t: tErrors } = useTranslation('makePayment');
  const { openErrorModal } = useCommonModal();
  const { kind, icon, title, message, countLine, disclaimer } = getInstallmentResultContent(
    outcome,
    t,
    tErrors,
  );
  // Success with nothing left to pay shows confetti. Success with installments left shows the
  // notification nudge and the autopay offer. Any other kind that is not fully paid shows the
  // autopay offer alone.
  const isPaidOff = kind === 'success' && outcome.isFullyPaid;

  return (
    <Page backgroundColor="lighter" testID={testID}>
      <Page.Content fillHeight>
        {kind === 'success' && !isPaidOff && <PushNotificationNudge />}
        <Stack
          sizing="fluid"
          space={stacks.spacing_100}
          alignY="center"
          align="left"
          paddingY={stacks.spacing_150}
        >
          <UserFeedbackIcon type={icon} size={ICON_SIZE} />
          <Typography type="hero.lg">{title}</Typography>
          <SessionReplayMaskAll>
            <Typography>{message}</Typography>
          </SessionReplayMaskAll>
          {countLine ? <Typography type="body.bold">{countLine}</Typography> : null}
          {disclaimer ? <Typography color="tokens.text.subdued">{disclaimer}</Typography> : null}
        </Stack>
        {!outcome.isFullyPaid && <RepaymentAutopayOffer onError={openErrorModal} />}
      </Page.Content>
      <Page.Footer>
        <Button label={t('cta')} onPress={onClose} testID={`${testID}-dismiss-button`} />
      </Page.Footer>
      {isPaidOff && <ConfettiView containerStyle={StyleSheet.absoluteFill} />}
    </Page>
  );
}

/** The outcome of charging one or more move-in installments. */
export function InstallmentPaymentModal({ visible, ...props }: Props) {
  // The fixed testID marks the modal, while the one passed in goes to the page inside it.
  return (
    <FullScreenModal
      visible={visible}
      onRequestClose={props.onClose}
      animationType="slide"
      testID="oa-payment-success-modal"
    >
      {/* The app's own error sheet would open behind this modal. */}
      <ModalProvider>
        <ResultPage {...props} />
      </ModalProvider>
    </FullScreenModal>
  );
}
