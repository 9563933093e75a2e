/*
 * Renders the payments of a bill as a titled section, with the progress bars above and a row for
 * each item below. The dates and amounts arrive as finished text, and only the title is looked up
 * here, in the namespace the caller names.
 */
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PaymentIcon } from '@qvo/features/home/PaymentIcon';
import { PaymentItemDisplay } from '@qvo/features/home/PaymentItemDisplay';
import { DisplayItemsIconStatus } from '@qvo/providers/api/codegen/schemas/displayItemsIconStatus';

import { MultiBillBillerProgress, type ProgressStep } from './MultiBillBillerProgress';

const { stacks } = getTheme().spacing;

const PROGRESS_TEST_ID = 'bill-detail-payment-progress';

/**
 * `variant` decides which fields exist: "split" holds two steps, while "pif" carries the fields of
 * its one step directly. That is why the whole object can be spread into the matching component.
 */
type Progress =
  | { variant: 'split'; first: ProgressStep; second: ProgressStep }
  | ({ variant: 'pif' } & ProgressStep);

/**
 * Items carry no id, so rows are keyed and given test IDs by position: the first is
 * "payment-item-0".
 */
interface Item {
  label: string;
  amount: string;
  iconStatus: DisplayItemsIconStatus;
  caption?: string;
  subdued: boolean;
  /**
   * Its presence alone makes the row interactive.
   */
  onPress?: () => void;
}

interface Props {
  translationNamespace: string;
  progress: Progress;
  items: Item[];
}

/** The payments of a bill, under the progress of its plan. */
export function PaymentSection({ translationNamespace, progress, items }: Props) {
  const { t } = useTranslation(translationNamespace);
  return (
    <Stack space={stacks.spacing_100} testID="bill-detail-payment-section">
      <Typography type="section.title">{t('paymentsSection.title')}</Typography>
      {progress.variant === 'split' ? (
        <MultiBillBillerProgress {...progress} testID={PROGRESS_TEST_ID} />
      ) : (
        <MultiBillBillerProgress.PIF {...progress} testID={PROGRESS_TEST_ID} />
      )}
      <Stack space={stacks.spacing_50}>
        {items.map(({ iconStatus, ...item }, index) => (
          <PaymentItemDisplay
            key={index}
            {...item}
            leadingIcon={<PaymentIcon status={iconStatus} />}
            interactive={Boolean(item.onPress)}
            testID={`payment-item-${index}`}
          />
        ))}
      </Stack>
    </Stack>
  );
}
