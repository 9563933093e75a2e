/*
 * Holds whether rent autopay is on, and returns the card and the sheets that change it as ready
 * elements. The card opens one of two sheets, and both write to the same state through setIsOn.
 * The caller places card and sheets separately and passes isOn along when submitting; nothing is
 * stored from here.
 */
import { useState } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  useAutopayOptOutExperiment,
  useAutopayOptOutV2Experiment,
} from '@qvo/experimentation/eligibility/autopayOptOut';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';

import { RentAutopayCard } from '../autopay/RentAutopayCard';
import { RentAutopayDangerModal } from '../autopay/RentAutopayDangerModal';
import { RentAutopayModal } from '../autopay/RentAutopayModal';
import { RentAutopayModalSource } from '../autopay/useAutopayToggle';

/**
 * Typed as unknown so that includes accepts a biller type that may be undefined. An undefined type
 * is not in the list, so no card appears until the connection is known.
 */
const TYPES_WITH_AUTOPAY: readonly unknown[] = [
  BillerConnectionBillerType.DIRECT_INTEGRATION,
  BillerConnectionBillerType.P2P,
];

/** The autopay choice, with the card and the sheets that change it. */
export function useAutopayChoice() {
  // Starts as on, and is submitted that way when the card is hidden or never touched.
  const [isOn, setIsOn] = useState(true);
  const { isEmbed } = useEmbed();
  const billerType = useProductConnection().productConnection?.billerConnection?.billerType;
  const { showAutopayOptOnlyIfPricingIsDisabled } = useAutopayOptOutExperiment();
  const { isAutopayOptOutFebBpToggleEnabled } = useAutopayOptOutV2Experiment();
  const {
    modalRef: explanationRef,
    openModal: openExplanation,
    closeModal: closeExplanation,
  } = useModalRef();
  const {
    modalRef: questionRef,
    openModal: openQuestion,
    closeModal: closeQuestion,
  } = useModalRef();

  // Either experiment is enough to open the explanation sheet; with neither, the card opens the
  // other one directly.
  const isExplained = showAutopayOptOnlyIfPricingIsDisabled || isAutopayOptOutFebBpToggleEnabled;
  const hasCard = !isEmbed && TYPES_WITH_AUTOPAY.includes(billerType);
  const source = RentAutopayModalSource.ONBOARDING;

  // Both sheets are rendered even without a card, so each ref has its sheet whichever one the card
  // opens.
  return {
    isOn,
    card: hasCard ? (
      <RentAutopayCard
        autopayStatus={isOn}
        openModal={isExplained ? openExplanation : openQuestion}
      />
    ) : null,
    sheets: (
      <>
        <RentAutopayModal
          ref={explanationRef}
          isAutopayEnabled={isOn}
          onPressToggleAutopay={setIsOn}
          onPressClose={closeExplanation}
          source={source}
        />
        <RentAutopayDangerModal
          ref={questionRef}
          autopayStatus={isOn}
          onPressToggleAutopay={setIsOn}
          onPressClose={closeQuestion}
          source={source}
        />
      </>
    ),
  };
}
