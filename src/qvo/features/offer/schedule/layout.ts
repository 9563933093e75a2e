import type { ReactNode } from 'react';

import type { ButtonProps } from '@qvo/design-system/buttons/Button';

import type { RepaymentDayPickerProps } from './RepaymentDayPicker';

export interface ScheduleLayoutProps {
  isOrvaVozezare: boolean;
  selectedDay?: number;
  picker: Omit<RepaymentDayPickerProps, 'testID' | 'nudgeTestID'>;
  autopayCard: ReactNode;
  submit: Pick<ButtonProps, 'onPress' | 'loading' | 'disabled'>;
}
