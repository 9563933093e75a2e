/*
 * Chooses the pill beside the membership status. Nothing is drawn until the status is known. An
 * active membership with unpaid fees gets a warning with their count, and every other case falls
 * through to the general product status pill.
 */
import { useTranslation } from 'react-i18next';

import { Pill } from '@qvo/design-system/cards/Pill';
import { TransactionPill } from '@qvo/design-system/cards/TransactionPill';
import { TransactionPillContentType } from '@qvo/design-system/cards/useTransactionPillContentTemplate';
import { getTheme } from '@qvo/design-system/theme/theme';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

const { tokens } = getTheme().colors;

/**
 * The count goes to the translation, where i18next uses it to pick the singular or plural form as
 * well as to fill in the number.
 */
function FeeOverduePill({ count = 1 }: { count?: number }) {
  const { t } = useTranslation('membership');
  return (
    <Pill
      label={t('feeOverdue', { count })}
      backgroundColor={tokens['surface.warning.medium']}
      color="tokens.text.default"
      testID="fee-overdue-pill"
    />
  );
}

interface Props {
  productStatus: ProductConnectionStatus | undefined;
  unpaidMmfCount: number;
}

/** The membership's status, or a warning while an active member owes fees. */
export function MembershipStatusPill({ productStatus, unpaidMmfCount }: Props) {
  if (!productStatus) return null;
  // Unpaid fees change the pill of an active membership alone. ACTIVE with 2 unpaid fees shows the
  // warning for 2, while a suspended membership with the same 2 keeps its status pill, since that
  // status is the more important news.
  if (productStatus === ProductConnectionStatus.ACTIVE && unpaidMmfCount > 0) {
    return <FeeOverduePill count={unpaidMmfCount} />;
  }
  return (
    <TransactionPill
      contentType={TransactionPillContentType.PRODUCT_STATUS}
      productStatus={productStatus}
      testID="product-status-pill"
    />
  );
}
