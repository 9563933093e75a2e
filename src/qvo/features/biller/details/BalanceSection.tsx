/*
 * Draws the balance of a bill with its due date and a line on its status. A template chosen from
 * the bill decides the wording, icon, colors and which parts are hidden; the component only fills
 * in the amount and date. The balance comes in as a prop of its own, so it isn't read from the
 * bill here.
 */
import { useTranslation } from 'react-i18next';

import {
  CheckCircleGreenIcon,
  HourglassEmptyIcon,
  InfoCircleIcon,
  InformationCircleFilledIcon,
} from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatToDollarAmount } from '@qvo/utils/money';

import { getBalanceSectionTemplate } from './balanceSectionStatusTemplates';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * Maps the icon names used by the status templates to components. A new name in a template needs
 * an entry here.
 */
const ICONS = {
  hourglass: HourglassEmptyIcon,
  'checkmark-green': CheckCircleGreenIcon,
  'info-gray': InformationCircleFilledIcon,
};

interface Props {
  currentBill?: MultiBillStatus;
  currentBalance: number;
  onOpenBalanceModal: () => void;
}

/** A bill's balance, its due date and its state in words. */
export function BalanceSection({ currentBill, currentBalance, onOpenBalanceModal }: Props) {
  const { t } = useTranslation('billerDetails');
  const statusTemplate = getBalanceSectionTemplate(currentBill);
  // The two colors are written differently on purpose of use: balanceColor is a full path, while
  // statusColor lacks the "tokens." prefix. The latter is used as a key,
  // colors.tokens['text.default'], for the icon and with the prefix added, "tokens.text.default",
  // for the text.
  const {
    statusKey,
    icon,
    balanceColor = 'tokens.text.default',
    statusColor = 'text.default',
    showNotAvailable,
    hideDueDate,
    isPaid,
  } = statusTemplate;

  // Undefined when the template names no icon. The green check mark gets no color below, unlike
  // the other icons, which take the status color.
  const Icon = icon && ICONS[icon];
  // An empty date hides the due date. With hideDueDate the date is still passed to the status
  // text, which may name it. Likewise isPaid shows a zero balance, while the status text still
  // gets the real amount; showNotAvailable wins over both.
  const date = formatLocalDate(currentBill?.billDueDate);
  return (
    <Stack space={stacks.spacing_50} paddingTop={stacks.spacing_200}>
      <Columns space={stacks.spacing_25} alignY="center">
        <Typography type="label">{t('balance.currentBalance')}</Typography>
        <AnimatedPressable
          accessibilityRole="button"
          accessibilityLabel={t('balance.modal.title')}
          hitSlop={spacing.spacing_75}
          onPress={onOpenBalanceModal}
          testID="balance-info-button"
        >
          <InfoCircleIcon width={20} height={20} color={colors.tokens['icon.subdued']} />
        </AnimatedPressable>
      </Columns>
      <Columns alignX="between" alignY="center">
        <Typography type="hero.sm.number" color={balanceColor}>
          {showNotAvailable
            ? t('balance.notAvailable')
            : formatToDollarAmount(isPaid ? 0 : currentBalance)}
        </Typography>
        {date && !hideDueDate ? <Typography>{t('dueDate', { date })}</Typography> : null}
      </Columns>
      {statusKey ? (
        <Columns space={stacks.spacing_25} alignY="center">
          {Icon ? (
            <Icon
              width={16}
              height={16}
              {...(icon !== 'checkmark-green' && { color: colors.tokens[statusColor] })}
            />
          ) : null}
          <Column>
            <Typography type="label.sm" color={`tokens.${statusColor}`}>
              {t(`balance.status.${statusKey}`, {
                amount: formatToDollarAmount(currentBalance),
                date,
              })}
            </Typography>
          </Column>
        </Columns>
      ) : null}
    </Stack>
  );
}
