import { BillStatusIntegrationType } from '@qvo/providers/api/hooks/useBillStatus';

export interface RentTrackerStepConfig {
  /** The id of the property step, or the prefix of the ids of payment steps. */
  id: string;
  /** The text group with the step's `title` and `subtitle`. */
  texts: string;
  completedTexts?: string;
  useBpEndDateForDate?: boolean;
}

type TrackerConfig = Record<'downPayment' | 'middleStep' | 'repayment', RentTrackerStepConfig>;

const repayment = { id: 'other-payment', texts: 'otherPayment' };

/** The user pays by hand, so both steps are dated with the deadline. */
const byDeadline = (
  id: string,
  downPaymentTexts: string,
  propertyTexts: string,
): TrackerConfig => ({
  downPayment: { id: `${id}-down-payment`, texts: downPaymentTexts, useBpEndDateForDate: true },
  middleStep: { id: `${id}-bill`, texts: propertyTexts, useBpEndDateForDate: true },
  repayment,
});

const classic: TrackerConfig = {
  downPayment: { id: 'classic-down-payment', texts: 'downPayment' },
  middleStep: { id: 'classic-bill', texts: 'propertyPayment' },
  repayment,
};

export const configs: Record<BillStatusIntegrationType, TrackerConfig> = {
  classic,
  p2p: classic,
  episodic: byDeadline('episodic', 'episodicDownPayment', 'propertyPayment'),
  virtualCard: byDeadline('oa', 'oaDownPayment', 'oaPropertyPayment'),
  standardDda: byDeadline('dda', 'ddaDownPayment', 'ddaPropertyPayment'),
  earlyPayDda: {
    downPayment: {
      id: 'earlypaydda-down-payment',
      texts: 'earlyPayDdaDownPayment',
      completedTexts: 'earlyPayDdaDownPayment.complete',
    },
    middleStep: {
      id: 'earlypaydda-bill',
      texts: 'earlyPayDdaPropertyPayment',
      completedTexts: 'earlyPayDdaPropertyPayment.complete',
    },
    repayment,
  },
  earlyPayOutOfRange: {
    downPayment: { id: 'earlypayoutofrange-down-payment', texts: 'earlyPayOutOfRangeDownPayment' },
    middleStep: { id: 'earlypayoutofrange-bill', texts: 'earlyPayOutOfRangePropertyPayment' },
    repayment,
  },
};
