/*
 * Gathers the account, the experiment flags and the wallet's funds, and feeds them to OrvaFunds.
 * getFundsRestrictions decides which notice to show and which buttons work, and useFundsPresses
 * supplies the press handlers. When a press leads to a warning instead, its texts go into local
 * state and the modal opens with them.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { useBlockAddFundsFF, useWalletNewUIExperiment } from '@qvo/experimentation';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import type { WalletEligibility, WalletFunds } from '@qvo/providers/api/codegen/models';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { OrvaFunds } from './OrvaFunds';
import { FundsNoticeText } from './FundsNoticeText';
import { getFundsRestrictions } from './getFundsRestrictions';
import { useFundsPresses, type FundsWarning } from './useFundsPresses';

interface Props {
  funds?: WalletFunds;
  eligibility?: WalletEligibility;
}

/** The Orva Funds card, wired to the user's account. */
export function FundsSection({ funds, eligibility }: Props) {
  const { t } = useTranslation('paymentMethods');
  const { productStatus, customer } = useAccount();
  const { isNewUIEnabled } = useWalletNewUIExperiment();
  const { isBlockAddFundsEnabled } = useBlockAddFundsFF();
  // The hook is told whether the product is deactivated, and its answer goes into the restrictions
  // below as owesReactivationFees.
  const { shouldHandleReactivation } = useMmfEnforcement(
    productStatus === ProductConnectionStatus.DEACTIVATED,
  );
  const { modalRef, openModal, closeModal } = useModalRef();
  // Undefined until the first warning, and spreading undefined into the modal adds no props.
  const [warning, setWarning] = useState<FundsWarning>();

  // Missing funds count as 0, for the press handlers as well as for the balance shown.
  const total = funds?.total ?? 0;
  const presses = useFundsPresses({
    total,
    eligibility,
    // Both calls belong together: the state holds the texts, and openModal only makes them
    // visible.
    onWarning: (texts) => {
      setWarning(texts);
      openModal();
    },
  });
  // The notice and the two permissions come out of one call, so the explanation and the disabled
  // buttons rest on the same inputs.
  const { notice, canAdd, canWithdraw } = getFundsRestrictions({
    funds,
    eligibility,
    productStatus,
    blockedReason: customer?.blockedReason,
    isBlockAddFundsEnabled,
    owesReactivationFees: shouldHandleReactivation,
  });

  return (
    <>
      <OrvaFunds
        {...presses}
        isRedesignEnabled={isNewUIEnabled}
        availableBalance={funds?.available ?? 0}
        fullBalance={total}
        message={notice && <FundsNoticeText notice={notice} />}
        eligibleToAddFunds={canAdd}
        eligibleToWithdrawFunds={canWithdraw}
      />
      <UserFeedbackModal
        {...warning}
        ref={modalRef}
        type="warning"
        messageAlign="center"
        ctaText={t('modalCta')}
        testID="funds-warning-modal"
        closeModal={closeModal}
      />
    </>
  );
}
