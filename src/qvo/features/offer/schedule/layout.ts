/*
 * Holds the prop contract between the schedule form and its layouts, so that the layouts can be
 * swapped without changing what the form passes.
 */
import type { ReactNode } from 'react';

import type { ButtonProps } from '@qvo/design-system/buttons/Button';
import type { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';

import type { RepaymentDayPickerProps } from './RepaymentDayPicker';

export type Schedule = ReturnType<typeof usePaymentStatus>;

export interface ScheduleLayoutProps {
  isOrvaVozezare: boolean;
  selectedDay?: number;
  /**
   * Each layout supplies the two test ids itself.
   */
  picker: Omit<RepaymentDayPickerProps, 'testID' | 'nudgeTestID'>;
  autopayCard: ReactNode;
  submit: Pick<ButtonProps, 'onPress' | 'loading' | 'disabled'>;
}
