/*
 * Shows the two payments as plain text, with no amounts: the first described by when the rent is
 * handled, the second by the day the renter picks. The picker writes the day into the form, the
 * parent watches that field, and the day comes back here as selectedDay to fill the second card.
 * The autopay card and the submit props arrive ready made, so this layout keeps no state and sends
 * nothing itself.
 */
import { useTranslation } from 'react-i18next';

import { CalendarSolidIcon } from '@qvo/assets/icons';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { ordinalSuffixFor } from '@qvo/utils/dates';

import type { ScheduleLayoutProps } from './layout';
import { RepaymentDayPicker } from './RepaymentDayPicker';

const { stacks } = getTheme().spacing;

/** The layout without amounts. */
export function StandardSchedule({
  isOrvaVozezare,
  selectedDay,
  picker,
  autopayCard,
  submit,
}: ScheduleLayoutProps) {
  const { t } = useTranslation('customizeYourSchedule');
  // Appended to the title, subtitle and submit button keys, so customizeYourScheduleTitle becomes
  // customizeYourScheduleTitleDDA. Each of the three keys therefore needs an entry with and
  // without the suffix in the translations.
  const withPortal = isOrvaVozezare ? 'DDA' : '';

  // The second card shows the day as picked, before it is fitted to the month: 31 reads as "31st
  // of the month" even where 30 is what gets sent. With no day yet, the subdued prompt stands
  // there and the button is disabled through the submit props. The picker's testID is the stem of
  // the ids of its day cells, such as payment-day-picker-day-31, which the tests press.
  return (
    <Page>
      <Page.Content>
        <Stack space={stacks.spacing_100} paddingBottom={stacks.spacing_100}>
          <LargeHeading
            testID="customize-schedule-heading"
            title={t(`customizeYourScheduleTitle${withPortal}`)}
            subtitle={t(`customizeYourScheduleSubtitle${withPortal}`)}
            Icon={CalendarSolidIcon}
          />
          <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100}>
            <Columns space={stacks.spacing_50}>
              <Typography type="header.sm">{t('firstPayment')}</Typography>
              <Column>
                <Typography align="right" testID="first-payment-date">
                  {t(isOrvaVozezare ? 'afterYouSubmitRent' : 'whenRentIsDue')}
                </Typography>
              </Column>
            </Columns>
            {isOrvaVozezare && (
              <Typography type="body.md" color="tokens.text.subdued">
                {t('ddaContentText')}
              </Typography>
            )}
          </Surface>
          <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100}>
            <Stack space={stacks.spacing_100}>
              <Columns space={stacks.spacing_50}>
                <Typography type="header.sm">{t('secondPayment')}</Typography>
                <Column>
                  <Typography
                    align="right"
                    testID="selected-payment-day"
                    color={selectedDay ? undefined : 'tokens.text.subdued'}
                  >
                    {selectedDay
                      ? `${ordinalSuffixFor(selectedDay)} ${t('ofTheMonth')}`
                      : t('chooseADate')}
                  </Typography>
                </Column>
              </Columns>
              <Divider />
              <Typography align="center">{t('dayOfTheMonth')}</Typography>
              <RepaymentDayPicker
                {...picker}
                testID="payment-day-picker"
                nudgeTestID="date-picker-nudge-container"
              />
            </Stack>
          </Surface>
          {autopayCard}
        </Stack>
      </Page.Content>
      <Page.Footer>
        <SubmitButton
          {...submit}
          testID="payment-schedule-submit-button"
          label={t(`customizeYourScheduleSubmitButton${withPortal}`)}
        />
      </Page.Footer>
    </Page>
  );
}
