import { createElement } from 'react';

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

const iconProps: Partial<Record<DisplayItemsIconStatus, Parameters<Drawing>[0]>> = {
  CALENDAR: { color: tokens['icon.brand'] },
  CHECK: { strokeWidth: 2, width: 24, height: 24 },
  LOCK: { color: tokens['icon.subdued'] },
  ALERT: { color: tokens['icon.warning'] },
};

export function getPaymentIcon(status?: DisplayItemsIconStatus): Drawing {
  return (status && icons[status]) || CalendarIcon;
}

export function PaymentIcon({ status }: { status?: DisplayItemsIconStatus }) {
  return createElement(
    getPaymentIcon(status),
    iconProps[status ?? DisplayItemsIconStatus.CALENDAR],
  );
}
