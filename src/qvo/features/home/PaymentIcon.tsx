/*
 * Turns a payment's display status into an icon, using one table for the drawing and another for
 * its props. A missing status falls back to the calendar in both tables, so it looks the same as
 * CALENDAR.
 */
import { createElement } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import {
  ArrowUTurnRightIcon,
  CalendarIcon,
  CompletedIcon,
  HeartShareIcon,
  HourglassBottomIcon,
  OutlineLockIcon,
  ProcessingIcon,
  SolidExclamationTriangleIcon,
  type Drawing,
} from '@qvo/assets/icons';
import { getTheme } from '@qvo/design-system/theme/theme';
import { DisplayItemsIconStatus } from '@qvo/providers/api/codegen/schemas/displayItemsIconStatus';

const { tokens } = getTheme().colors;

/**
 * The full Record makes the type check fail when the schema gains a status that has no icon here.
 */
const icons: Record<DisplayItemsIconStatus, Drawing> = {
  CALENDAR: CalendarIcon,
  PROCESSING: ProcessingIcon,
  CHECK: CompletedIcon,
  LOCK: OutlineLockIcon,
  HOURGLASS: HourglassBottomIcon,
  REFUND: ArrowUTurnRightIcon,
  ALERT: SolidExclamationTriangleIcon,
  HEART: HeartShareIcon,
};

/**
 * Partial on purpose: a status without an entry is drawn with the icon's own defaults.
 */
const iconProps: Partial<Record<DisplayItemsIconStatus, Parameters<Drawing>[0]>> = {
  CALENDAR: { color: tokens['icon.brand'] },
  CHECK: { strokeWidth: 2, width: 24, height: 24 },
  LOCK: { color: tokens['icon.subdued'] },
  ALERT: { color: tokens['icon.warning'] },
};

export function getPaymentIcon(status?: DisplayItemsIconStatus): Drawing {
  // The second fallback also covers a status that is unknown to the table at run time.
  return (status && icons[status]) || CalendarIcon;
}

export function PaymentIcon({ status }: { status?: DisplayItemsIconStatus }) {
  const { t } = useTranslation('paymentCard');
  const icon = createElement(
    getPaymentIcon(status),
    iconProps[status ?? DisplayItemsIconStatus.CALENDAR],
  );
  if (status !== DisplayItemsIconStatus.CHECK) return icon;
  // For a screen reader, this alone tells a paid row from an open one.
  return (
    <View role="img" aria-label={t('subheader.paid')}>
      {icon}
    </View>
  );
}
