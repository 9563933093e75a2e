import { useTranslation } from 'react-i18next';

import { ProgressBar } from '@qvo/design-system/buttons/ProgressBar';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography, type TypographyProps } from '@qvo/design-system/theme/Typography';
import { PaymentIcon } from '@qvo/features/home/PaymentIcon';
import { PaymentItemDisplay } from '@qvo/features/home/PaymentItemDisplay';
import { DisplayItemsIconStatus } from '@qvo/providers/api/codegen/schemas/displayItemsIconStatus';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

interface ProgressStep {
  isFilled: boolean;
  hasError?: boolean;
  label?: string;
}

type Progress =
  | { variant: 'split'; first: ProgressStep; second: ProgressStep }
  | ({ variant: 'pif' } & ProgressStep);

interface Item {
  label: string;
  amount: string;
  iconStatus: DisplayItemsIconStatus;
  caption?: string;
  subdued: boolean;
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
      <MultiBillBillerProgress progress={progress} testID="bill-detail-payment-progress" />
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

/** One bar for each payment of the plan. */
function MultiBillBillerProgress({ progress, testID }: { progress: Progress; testID: string }) {
  return (
    <Columns testID={testID}>
      {progress.variant === 'split' ? (
        <>
          <Bar {...progress.first} align="left" testID={`${testID}-first`} />
          <Bar {...progress.second} align="right" testID={`${testID}-second`} />
        </>
      ) : (
        <Bar {...progress} align="center" testID={`${testID}-progress`} />
      )}
    </Columns>
  );
}

type BarProps = ProgressStep & { align: TypographyProps['align']; testID: string };

const Bar = ({ isFilled, hasError, label, align, testID }: BarProps) => (
  <Column gap={stacks.spacing_25}>
    <ProgressBar
      progress={isFilled ? 1 : 0}
      width="100%"
      height={4}
      color={colors.tokens[hasError ? 'surface.critical.dark' : 'surface.success.dark']}
      testID={testID}
    />
    {label ? (
      <Typography
        type="body.sm"
        align={align}
        color={hasError ? 'tokens.text.critical' : 'tokens.text.default'}
        testID={`${testID}-label`}
      >
        {label}
      </Typography>
    ) : null}
  </Column>
);
