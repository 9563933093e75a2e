/*
 * Connects the timeline to the current bill. useBillStatus supplies the kind of bill, which
 * selects the header and subtitle and goes on to useRentTracker, whose steps are handed to
 * RentTracker.
 */
import { useTranslation } from 'react-i18next';

import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

import { RentTracker } from './RentTracker';
import { useRentTracker, type RentTrackerOptions } from './useRentTracker';

/**
 * Leaves out integrationType, since the bill decides it and not the caller.
 */
interface Props extends Omit<RentTrackerOptions, 'integrationType'> {
  header?: string;
  hideHeader?: boolean;
  renderWithoutCard?: boolean;
  testID?: string;
}

/** The steps of the current rent bill. */
export function RentTrackerContainer({
  header,
  hideHeader,
  renderWithoutCard,
  testID,
  ...options
}: Props) {
  const { t } = useTranslation('rentTracker');
  const { isOrvaVozezare, hasActualBalance, isEpisodic, integrationType } = useBillStatus();
  // Props not taken out by name above end up in options, so a new display prop has to be named
  // there or it will reach the hook.
  const { paymentSteps, isLoading } = useRentTracker({ ...options, integrationType });

  return (
    <RentTracker
      paymentSteps={paymentSteps}
      header={header ?? t(isOrvaVozezare ? 'oaHeader' : 'header')}
      subtitle={isOrvaVozezare || isEpisodic ? '' : t('subtitle')}
      hideHeader={hideHeader}
      hasActualBalance={hasActualBalance}
      isLoading={isLoading}
      renderWithoutCard={renderWithoutCard}
      testID={testID}
    />
  );
}
