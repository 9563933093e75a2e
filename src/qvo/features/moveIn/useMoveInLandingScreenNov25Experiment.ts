import {
  MoveInLandingScreenNov25Experiment,
  MoveInLandingScreenNov25VariantValues,
  useExperiment,
} from '@qvo/experimentation';

/** A user without an assigned variant is none of the three. */
export default function useMoveInLandingScreenNov25Experiment() {
  const variant = useExperiment(MoveInLandingScreenNov25Experiment);
  return {
    isControl: variant === MoveInLandingScreenNov25Experiment.controlValue,
    isTreatment1: variant === MoveInLandingScreenNov25VariantValues.Treatment1,
    isTreatment2: variant === MoveInLandingScreenNov25VariantValues.Treatment2,
  };
}
