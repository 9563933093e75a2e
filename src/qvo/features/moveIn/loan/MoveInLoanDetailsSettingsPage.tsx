/*
 * Settings page for a move-in loan: its amount, an autopay switch and the payment schedule.
 * Pressing the switch changes nothing by itself. It records the current position and opens a
 * sheet, and only confirming there sends the change. A spinner covers the page during the first
 * load and while a change is under way, but the sheet lies outside it and shows its own loading
 * state. The schedule must be read before the page appears, whereas a missing autopay status
 * affects its own row alone.
 */
import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { ArrowPathRoundedSquareIcon, MoveInIcon, type Drawing } from '@qvo/assets/icons';
import { Surface } from '@qvo/design-system/cards/Surface';
import { ToggleSwitch } from '@qvo/design-system/forms/ToggleSwitch';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PaymentProgress } from '@qvo/features/home/PaymentProgress';
import { NotLoaded, PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import useIsMoveInLoanUser from '@qvo/providers/api/hooks/useIsMoveInLoanUser';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getUnread } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { PaymentStatusTracker } from './PaymentStatusTracker';
import { ToggleMoveInAutopayModal } from './ToggleMoveInAutopayModal';
import { useRepaymentAutopay } from './useRepaymentAutopay';

const { MOVE_IN } = ProductConnectionCategoryType;
const { stacks } = getTheme().spacing;
const ICON_SIZE = 24;

export function MoveInLoanDetailsSettingsPage() {
  const { t } = useTranslation('settingsLoanDetails');
  const { openErrorModal } = useCommonModal();
  const { productConnections, isLoading: isAccountLoading } = useAccount();
  // The customer's home may be another product.
  const { billerAccountPublicId = '' } = productConnections.MOVE_IN?.billerConnection ?? {};
  // The autopay block waits for this answer and is left out for a fully paid loan. Testing isReady
  // first keeps the switch from showing briefly to somebody who has nothing left to repay.
  const loan = useIsMoveInLoanUser();
  const schedule = usePaymentStatus({ billerAccountPublicId }, { product: MOVE_IN });
  const { totalAmount, amountPaid } = schedule;
  // When loading ends without a status, isOn stays undefined. The page then still appears, with
  // NotLoaded in the place of the switch, because showing "off" would claim something unknown.
  const autopay = useRepaymentAutopay();
  const hasLoaded = useIsReadyOnce(!isAccountLoading && !autopay.isLoading);

  // The sheet asks about the position it opened with, even if a refetch moves the switch.
  const [wasOn, setWasOn] = useState(true);
  const { modalRef, openModal, closeModal } = useModalRef();
  // Takes the snapshot first, then opens. With autopay off, wasOn becomes false, the sheet asks
  // about turning it on, and confirming sends setIsOn(true).
  const confirmChange = () => {
    setWasOn(Boolean(autopay.isOn));
    openModal();
  };
  const handleAutopayToggle = useSingleFlight(async () => {
    try {
      // Sends the opposite of the snapshot, not of autopay.isOn, so the request matches the
      // question on the sheet. If the sheet asked to turn autopay off and a refetch has meanwhile
      // reported it off, this still sends false; negating the live value would turn it on.
      await autopay.setIsOn(!wasOn);
      closeModal();
    } catch {
      // The sheet is closed on failure too, and before the error opens, so the error does not
      // appear over a question that still waits for an answer.
      closeModal();
      openErrorModal();
    }
  });

  const unread = getUnread(schedule);
  // This return has to stay below all the hooks, because React needs them called in the same order
  // on every render.
  if (unread.length > 0) return <PageNotLoaded reads={unread} />;
  return (
    <>
      <BehindSpinner isLoading={!hasLoaded || autopay.isChanging}>
        <Page>
          <Page.Content gap={stacks.spacing_100}>
            <Typography type="section.title">{t('moveIn.title')}</Typography>
            <Row Icon={MoveInIcon} label={t('moveIn.loanAmount')}>
              <Typography type="number">{formatDollarAmount(totalAmount)}</Typography>
            </Row>
            {loan.isReady && !loan.isFullyPaidMoveInLoanUser && (
              <Stack space={stacks.spacing_50}>
                <Row Icon={ArrowPathRoundedSquareIcon} label={t('autopay.label')}>
                  {autopay.isOn === undefined ? (
                    <NotLoaded reads={[autopay.read]} />
                  ) : (
                    <ToggleSwitch
                      checked={autopay.isOn}
                      onPress={confirmChange}
                      accessibilityLabel={t('autopay.label')}
                      testID="move-in-autopay-switch"
                    />
                  )}
                </Row>
                <Typography type="body.sm" color="tokens.text.subdued">
                  {t('autopay.disclaimer')}
                </Typography>
              </Stack>
            )}
            <Typography type="section.title">{t('moveIn.paymentSchedule')}</Typography>
            <Surface
              variant="outlined"
              radius="xxxl"
              padding={stacks.spacing_100}
              gap={stacks.spacing_100}
            >
              <PaymentProgress isDetails totalAmount={totalAmount} amountPaid={amountPaid} />
              <PaymentStatusTracker
                billerAccountPublicId={billerAccountPublicId}
                product={MOVE_IN}
                testID="payment-status-tracker"
              />
            </Surface>
          </Page.Content>
        </Page>
      </BehindSpinner>
      <ToggleMoveInAutopayModal
        ref={modalRef}
        isOn={wasOn}
        loading={autopay.isChanging}
        onToggleAutopay={() => void handleAutopayToggle()}
        onClose={closeModal}
      />
    </>
  );
}

/**
 * Both the loan amount and the autopay switch use this row: the caller passes the value or control
 * as children, and it follows the label.
 */
const Row = ({ Icon, label, children }: { Icon: Drawing; label: string; children: ReactNode }) => (
  <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100}>
    <Columns space={stacks.spacing_75} alignY="center">
      <Icon width={ICON_SIZE} height={ICON_SIZE} />
      <Column>
        <Typography>{label}</Typography>
      </Column>
      {children}
    </Columns>
  </Surface>
);
