/*
 * Tells the user that a month's rent was not covered and can lead on to the next month.
 * describeNotCoveredMonth does the date work and picks the texts, and the card adds the image and
 * the button's handler. A spinner stands in until the next month's bill has finished loading.
 */
import { BellSpotImage } from '@qvo/assets/icons';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { AccountStateCard } from '@qvo/features/accountStatus/AccountStateCard';
import { useNextMonthBill } from '@qvo/providers/api/hooks/useNextMonthBill';
import { formatLocalDate, getEasternDateTime, getFullMonthName } from '@qvo/utils/dates';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

/**
 * A day of the next month, used only for the date in the text.
 */
const DEADLINE_DAY = 5;
const GRACE_DAYS = 4;

/**
 * For a start of March 1 and an end of March 5, `nextBpDate` is April 1, the text names April and
 * April 5, and the post-BP texts take over once the time has passed March 9.
 */
export function describeNotCoveredMonth(bpStartDate: string, bpEndDate: string) {
  const next = getEasternDateTime(bpStartDate).plus({ months: 1 });
  // `toISODate` returns null for an invalid date; the fallback keeps the type a plain string.
  const nextBpDate = next.toISODate() ?? '';
  // Compares points in time, so the device's own time zone does not affect the outcome.
  const isPostBp = getEasternDateTime(bpEndDate).plus({ days: GRACE_DAYS }).toMillis() < Date.now();
  const group = isPostBp ? 'rentNotCoveredPostBP' : 'rentNotCoveredPreBP';
  return {
    nextBpDate,
    translationKeys: {
      title: `${group}.title`,
      description: `${group}.description`,
      ctaLabel: `${group}.ctaLabel`,
    },
    translationOptions: {
      month: getFullMonthName(nextBpDate),
      date: formatLocalDate(next.set({ day: DEADLINE_DAY }).toISODate()),
    },
  };
}

interface Props {
  bpStartDate: string;
  bpEndDate: string;
  /**
   * Receives the start of the next month as an ISO date, the same value that the texts are built
   * from.
   */
  handleMonthChange: (bpDate: string) => void;
}

/** This month's rent did not go through Orva; points to the next month. */
export function NotCoveredCard({ bpStartDate, bpEndDate, handleMonthChange }: Props) {
  // With the flag off the card still shows its texts, but gets no press handler.
  const canShowNextMonth = useFeatureFlag(AmplitudeFeatureFlag.ToggleNextMonth);
  // Loaded only so that the next month opens at once; the card shows whatever the response.
  const isReady = useIsReadyOnce(!useNextMonthBill(bpStartDate).isLoading);
  if (!isReady) return <FullScreenLoadingSpinner />;

  const { nextBpDate, ...texts } = describeNotCoveredMonth(bpStartDate, bpEndDate);
  return (
    <AccountStateCard
      {...texts}
      translationNamespace="accountState"
      icon={<BellSpotImage />}
      iconAlignment="center-padded"
      onCtaPress={canShowNextMonth ? () => handleMonthChange(nextBpDate) : undefined}
      testID="home-account-state-card"
    />
  );
}
