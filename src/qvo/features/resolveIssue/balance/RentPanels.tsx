/*
 * Renders the rent summaries of the confirm page, one panel for each of its modes. Both take the
 * actual, estimated and difference texts from useBalanceDifference and share the Panel frame. The
 * posted variant adds the amount about to be confirmed, the time of posting, the line items and an
 * explanation of the difference.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Divider } from '@qvo/design-system/page/Divider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillBreakdown } from '@qvo/features/billDetails/BillBreakdown';
import { useBillDetails } from '@qvo/features/billDetails/useBillDetails';
import { WhyDidMyRentChangeModal } from '@qvo/features/billDetails/WhyDidMyRentChangeModal';
import { AmountRow } from '@qvo/features/fees/AmountRow';
import { InfoButton } from '@qvo/features/fees/InfoButton';
import { useBillStatusTemplate } from '@qvo/features/home/useBillStatusTemplate';
import { useBalanceDifference } from '@qvo/features/rentTracker/useBalanceDifference';
import { Screens } from '@qvo/navigation/types';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatDollarAmount } from '@qvo/utils/money';

const { stacks } = getTheme().spacing;

/**
 * Shared frame, so that the two panels keep the same spacing and surface.
 */
function Panel({ children }: { children: ReactNode }) {
  return (
    <Surface variant="subdued" radius="xl" padding={stacks.spacing_100} gap={stacks.spacing_75}>
      {children}
    </Surface>
  );
}

/**
 * A missing actual balance is shown as '$0' to keep the title row complete, while a missing
 * difference drops its row.
 */
export function EarlyPayRentPanel() {
  const { t } = useTranslation('confirmRent');
  const { actualBalance, estimatedBalance, difference } = useBalanceDifference();
  return (
    <Panel>
      <AmountRow label={t('actualRentTitle')} amount={actualBalance ?? '$0'} isTitle />
      <AmountRow label={t('estimatedRent')} amount={estimatedBalance} />
      {difference ? <AmountRow label={t('difference')} amount={difference} /> : null}
    </Panel>
  );
}

interface Props {
  /**
   * When this is undefined or 0, the title row shows the balance text from the bill status
   * template instead.
   */
  amount?: number;
  /** The user typed the amount, so the property's own line items do not add up to it. */
  isEdited: boolean;
}

export function PostedRentPanel({ amount, isEdited }: Props) {
  const { t } = useTranslation('confirmRent');
  const { month } = useBillStatus();
  const { postedAt } = useBillDetails();
  const { balance } = useBillStatusTemplate(Screens.SERVICE_ISSUES);
  const { actualBalance, estimatedBalance, difference } = useBalanceDifference();
  // One modal serves two triggers, the linked label and the info button. It is rendered even when
  // there is no difference row, so the ref has something to attach to before the first tap.
  const { modalRef, openModal, closeModal } = useModalRef();

  // The title shows the amount to be confirmed, which may be typed, whereas the summary below
  // keeps the property's own figures. After an edit the two can differ, and the breakdown is left
  // out. Unlike the early-pay panel, a missing actual balance removes its row here.
  return (
    <Panel>
      <AmountRow
        label={t('monthRentTitle', { month })}
        amount={amount ? formatDollarAmount(amount) : balance}
        isTitle
      />
      {postedAt ? (
        <Typography type="body.sm" color="tokens.text.subdued">
          {t('updatedTimeDescription', { postedAt })}
        </Typography>
      ) : null}
      {!isEdited && <BillBreakdown title="What's included" testID="confirm-rent-bill-breakdown" />}
      <Divider />
      <Typography type="body.bold">{t('summaryTitle')}</Typography>
      {actualBalance ? <AmountRow label={t('postedByProperty')} amount={actualBalance} /> : null}
      <AmountRow label={t('estimatedRent')} amount={estimatedBalance} />
      {difference ? (
        <AmountRow
          accessory={
            <>
              <LinkText onPress={openModal}>{t('difference')}</LinkText>
              <InfoButton
                subject={t('difference')}
                onPress={openModal}
                testID="confirm-rent-difference-info"
              />
            </>
          }
          amount={difference}
        />
      ) : null}
      <WhyDidMyRentChangeModal ref={modalRef} handleClose={closeModal} />
    </Panel>
  );
}
