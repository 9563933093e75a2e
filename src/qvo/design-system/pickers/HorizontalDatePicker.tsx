import { useController } from 'react-hook-form';

import { DatePickerContent } from '@qvo/design-system/pickers/DatePickerContent';
import type { DateChoice, DatePickerLook } from '@qvo/design-system/pickers/DatePickerContent';
import { DateTime } from '@qvo/utils/dates';

interface DateSource {
  dates?: readonly DateTime[];
  /** Days of the month, in place of dates. */
  dayNumbers?: readonly number[];
  /** Maps a day number to its date. */
  getRescheduleDateFromDay?: (day: number) => DateTime;
}

interface DateSelection {
  selectedDate?: DateTime;
  selectedDayNumber?: number;
}

interface ChoiceOptions extends DateSource, DateSelection {
  recommendedDate?: DateTime;
}

/** The day in the current month, or its last day where it has no such day. */
const getDateInThisMonth = (day: number) => {
  const now = DateTime.now();
  return now.set({ day: Math.min(day, now.daysInMonth ?? day) });
};

export const getDateChoices = ({
  dates,
  dayNumbers = [],
  getRescheduleDateFromDay = getDateInThisMonth,
  recommendedDate,
  selectedDate,
  selectedDayNumber = selectedDate?.day,
}: ChoiceOptions): DateChoice[] =>
  dates
    ? dates.map((date) => ({
        date,
        dayNumber: date.day,
        isSelected: selectedDate?.hasSame(date, 'day') ?? false,
        isRecommended: recommendedDate?.hasSame(date, 'day') ?? false,
        chosenDate: date,
      }))
    : dayNumbers.map((dayNumber) => ({
        dayNumber,
        isSelected: dayNumber === selectedDayNumber,
        isRecommended: dayNumber === recommendedDate?.day,
        chosenDate: getRescheduleDateFromDay(dayNumber),
      }));

/** What the number held by a form field selects. */
export const getSelectionOfDay = (
  day: unknown,
  { dates, dayNumbers, getRescheduleDateFromDay }: DateSource,
): DateSelection => {
  if (typeof day !== 'number') return {};
  return dayNumbers
    ? { selectedDayNumber: day, selectedDate: getRescheduleDateFromDay?.(day) }
    : { selectedDate: dates?.find((date) => date.day === day) };
};

/** The number that a form field holds for a choice. */
export const getDayOfChoice = (
  { date, dayNumber }: DateChoice,
  { dayNumbers, getRescheduleDateFromDay }: DateSource,
): number =>
  (date &&
    getRescheduleDateFromDay &&
    dayNumbers?.find((number) => getRescheduleDateFromDay(number).hasSame(date, 'day'))) ??
  dayNumber;

interface HorizontalDatePickerProps extends DatePickerLook, ChoiceOptions {
  /** The form field that holds the day of the month; without it the caller holds the selection. */
  name?: string;
  onSelectDate: (date: DateTime) => void;
}

interface PickerProps extends HorizontalDatePickerProps {
  onChoose?: (choice: DateChoice) => void;
  hasError?: boolean;
  errorMessage?: string;
}

const Picker = ({
  dates,
  dayNumbers,
  getRescheduleDateFromDay,
  recommendedDate,
  selectedDate,
  selectedDayNumber,
  onChoose,
  onSelectDate,
  testID = 'horizontal-date-picker',
  ...look
}: Omit<PickerProps, 'name'>) => (
  <DatePickerContent
    {...look}
    testID={testID}
    choices={getDateChoices({
      dates,
      dayNumbers,
      getRescheduleDateFromDay,
      recommendedDate,
      selectedDate,
      selectedDayNumber,
    })}
    onChoose={(choice) => {
      onChoose?.(choice);
      onSelectDate(choice.chosenDate);
    }}
  />
);

const BoundPicker = ({ name, ...props }: HorizontalDatePickerProps & { name: string }) => {
  const { field, fieldState } = useController({ name });
  return (
    <Picker
      {...props}
      selectedDate={undefined}
      selectedDayNumber={undefined}
      {...getSelectionOfDay(field.value, props)}
      onChoose={(choice) => field.onChange(getDayOfChoice(choice, props))}
      hasError={fieldState.invalid}
      errorMessage={fieldState.error?.message}
    />
  );
};

/** A day of the month out of a strip, for a form field or for the caller. */
export const HorizontalDatePicker = ({ name, ...props }: HorizontalDatePickerProps) =>
  name ? <BoundPicker name={name} {...props} /> : <Picker {...props} />;
