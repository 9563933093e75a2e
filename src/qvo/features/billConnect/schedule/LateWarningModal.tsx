/*
 * Shows a bottom sheet that names the selected day, the recommended day and the next bill date,
 * and lets the user keep the selection or go back to change it. Opening and both buttons are
 * logged under one modal name. Either button goes through answer, which logs and closes; only the
 * confirming one then calls onContinue, so a cancel is not reported to the parent.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { SolidExclamationTriangleIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import type { DateItem } from '@qvo/design-system/pickers/DatePicker';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import {
  DateTime,
  formatLocalDate,
  getISOFormatDateString,
  ordinalSuffixFor,
} from '@qvo/utils/dates';

const {
  CcCustomizeScheduleModalViewedAnalyticsEvent,
  CcCustomizeScheduleModalClickedAnalyticsEvent,
} = AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;
const { colors, spacing } = getTheme();
const { stacks } = spacing;

const modal_name = 'warning_payment_too_close';
/**
 * Trans renders the parts of a translation marked with the bold tag through this element, so the
 * key must match the tag's name.
 */
const bold = { bold: <Typography type="body.bold" /> };

/**
 * An absent option gives empty text, so the sheet can be rendered before a day is selected.
 */
const formatOption = (option?: DateItem) =>
  option ? `${option.month} ${ordinalSuffixFor(option.day)}` : '';

interface Props {
  ref?: Ref<ModalHandle>;
  billDueDate: DateTime;
  selected?: DateItem;
  recommended?: DateItem;
  isOa: boolean;
  onContinue: () => void;
}

/** Warns that the selected day is close to the next bill. */
export function LateWarningModal({
  ref,
  billDueDate,
  selected,
  recommended,
  isOa,
  onContinue,
}: Props) {
  const { t } = useTranslation('datePicker', { keyPrefix: 'lateWarningModal' });
  const { logEvent } = useAnalytics();
  // The parent's ref goes through useOwnModal because the sheet must also be able to close itself
  // from its buttons.
  const { modalRef, closeModal } = useOwnModal(ref);

  // With isOa the header, description and recommendation come from keys such as oa.header; the
  // button labels use the same keys in both cases.
  const prefix = isOa ? 'oa.' : '';
  // The next bill is taken to fall one month after the due date, so 15 March gives 15 April.
  const values = {
    selectedDate: formatOption(selected),
    recommendedDate: formatOption(recommended),
    nextBillDate: formatLocalDate(getISOFormatDateString(billDueDate.plus({ months: 1 }))),
  };
  // object_name tells the two answers apart in the log, as modal_name is the same for both.
  const answer = (object_name: string) => {
    void logEvent(CcCustomizeScheduleModalClickedAnalyticsEvent({ modal_name, object_name }));
    closeModal();
  };

  return (
    <BottomSheet
      ref={modalRef}
      variant="custom"
      onOpen={() => void logEvent(CcCustomizeScheduleModalViewedAnalyticsEvent({ modal_name }))}
      testID="late-warning-modal"
    >
      <Stack space={stacks.spacing_100} align="center" padding={stacks.spacing_150}>
        <SolidExclamationTriangleIcon
          width={40}
          height={40}
          color={colors.tokens['icon.critical']}
        />
        <Typography type="page.title" align="center">
          {t(`${prefix}header`)}
        </Typography>
        {['description', 'recommendation'].map((key) => (
          <Typography key={key} align="center">
            <Trans t={t} i18nKey={`${prefix}${key}`} values={values} components={bold} />
          </Typography>
        ))}
      </Stack>
      <Stack
        space={stacks.spacing_75}
        paddingX={stacks.spacing_100}
        paddingBottom={stacks.spacing_150}
      >
        <Button
          color="destructive"
          label={t('confirmButton', {
            selectedDay: selected ? ordinalSuffixFor(selected.day) : '',
          })}
          onPress={() => {
            // Logs and closes first, so the sheet has been told to close before the parent acts.
            answer(ObjectType.CONTINUE);
            onContinue();
          }}
          testID="late-warning-continue-button"
        />
        <Button
          color="secondary"
          label={t('cancelButton')}
          onPress={() => answer('change_date')}
          testID="late-warning-cancel-button"
        />
      </Stack>
    </BottomSheet>
  );
}
