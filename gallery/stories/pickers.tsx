/*
 * Shows the date pickers and the banners that go with them, on dates counted from the current day.
 * The lists are built once when the module loads and shared by the stories below, while a chosen
 * date lives in the component that shows it. Banner variations come from looping over the enums,
 * so a new intent or icon appears here without a change.
 */
import { useState } from 'react';
import { z } from 'zod';

import { Form } from '@qvo/design-system/forms/Form';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { DatePicker } from '@qvo/design-system/pickers/DatePicker';
import { DatePickerNudgeBanner } from '@qvo/design-system/pickers/DatePickerNudgeBanner';
import { HorizontalDatePicker } from '@qvo/design-system/pickers/HorizontalDatePicker';
import {
  NudgeBanner,
  NudgeBannerGraphic,
  NudgeBannerIcon,
  NudgeBannerIntent,
} from '@qvo/design-system/pickers/NudgeBanner';
import { DateTime } from '@qvo/utils/dates';

import { Stories, Story } from '../Story';

const message = 'Your next payment is due on Friday, so please check your card.';
/**
 * Cut to the start of the day, so the days derived from it differ by date only and carry no time
 * of day.
 */
const today = DateTime.now().startOf('day');
/**
 * Index 0 is today and index 23 the last day. The run can cross into another month: from 10 March
 * it ends on 2 April.
 */
const days = Array.from({ length: 24 }, (_, index) => today.plus({ days: index }));
/**
 * The same days in the shape that DatePicker takes. The fallback to an empty text keeps the id a
 * string where the date has no ISO form.
 */
const dates = days.map((date) => ({
  id: date.toISODate() ?? '',
  day: date.day,
  month: date.toFormat('MMMM'),
}));
/**
 * The ninth entry, eight days after today. The assertion holds because the list has 24 entries.
 */
const recommended = dates[8]!;
/**
 * Accepts an object with whatever values, so the error shown in the form story comes from its
 * `errors` prop and not from validation.
 */
const anyValues = z.record(z.string(), z.unknown());
const ignore = () => undefined;

/**
 * One selection feeds both the picker and the banner, so the two must get the same ids. Each
 * instance keeps its own, and a choice in one variant leaves the other alone.
 */
const BillDatePicker = ({ variant }: { variant: 'default' | 'compact' }) => {
  const [selected, setSelected] = useState<string>();
  return (
    <Box border="tokens.border.subdued" radius="md">
      <Box paddingY={3}>
        <DatePicker
          dates={dates}
          selectedDate={selected}
          recommendedDateId={recommended.id}
          onDateSelect={setSelected}
          monthLabel={dates[0]!.month}
          recommendedLabel="Recommended"
          variant={variant === 'compact' ? 'dark' : 'light'}
          testID={`picker-${variant}`}
        />
      </Box>
      <DatePickerNudgeBanner
        dates={dates}
        selectedDate={selected}
        recommendedDateId={recommended.id}
        nudgeBannerVariant={variant}
      />
    </Box>
  );
};

/**
 * The first horizontal picker gets its selection as a prop, the second sits in a form under the
 * name `day`. There the default of 12 stands at index 11 of the numbers 1 to 31, which is why the
 * initial scroll index is 11.
 */
export default function PickerStories() {
  return (
    <Stories>
      <Story name="DatePicker, DatePickerNudgeBanner">
        <BillDatePicker variant="default" />
        <BillDatePicker variant="compact" />
      </Story>
      <Story name="HorizontalDatePicker">
        <Stack space={3} background="tokens.background.dark" padding={2}>
          <HorizontalDatePicker
            dates={days}
            selectedDate={days[2]}
            recommendedDate={days[0]}
            onSelectDate={ignore}
            showDayNames
            scrollCenterOffset={50}
            initialScrollIndex={1}
            testID="dates"
          />
          <Form
            schema={anyValues}
            defaultValues={{ day: 12 }}
            errors={{ day: { type: 'custom', message: 'Choose another day' } }}
          >
            <HorizontalDatePicker
              name="day"
              dayNumbers={Array.from({ length: 31 }, (_, index) => index + 1)}
              recommendedDate={today.set({ day: 15 })}
              onSelectDate={ignore}
              initialScrollIndex={11}
              testID="days"
            />
          </Form>
        </Stack>
      </Story>
      <Story name="NudgeBanner, intents">
        {Object.values(NudgeBannerIntent).map((intent) => (
          <NudgeBanner key={intent} intent={intent}>
            {`${intent}: ${message}`}
          </NudgeBanner>
        ))}
      </Story>
      <Story name="NudgeBanner, icons">
        {Object.values(NudgeBannerIcon).map((icon) => (
          <NudgeBanner key={icon} icon={icon} size="sm">
            {icon}
          </NudgeBanner>
        ))}
      </Story>
      <Story name="NudgeBanner, sizes and calls to action">
        {(['xs', 'sm', 'md', 'lg', 'xl'] as const).map((size) => (
          <NudgeBanner
            key={size}
            size={size}
            intent="tip"
            onPress={ignore}
            ctaLabel={size === 'md' || size === 'xl' ? undefined : 'Learn more'}
          >
            {`${size}: ${message}`}
          </NudgeBanner>
        ))}
        <NudgeBanner intent="success" graphic={NudgeBannerGraphic.STATUS} contentAlignY="top">
          {message}
        </NudgeBanner>
        <NudgeBanner intent="warning" contentAlignY="top" iconPosition="top" nested>
          {message}
        </NudgeBanner>
        <NudgeBanner graphic={NudgeBannerGraphic.NONE}>{message}</NudgeBanner>
      </Story>
    </Stories>
  );
}
