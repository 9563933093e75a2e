/*
 * Turns the assigned payment plan variant into three flags by comparing it with the definition's
 * values; an assignment that matches none of them leaves all three false.
 */
import { MoveInPaymentPlanScreenNov25Experiment } from '../definitions/MoveInPaymentPlanScreenNov25Experiment';
import { useExperimentation } from '../ExperimentationContext';

export default function useMoveInPaymentPlanScreenNov25Experiment() {
  const { controlValue, variantValues } = MoveInPaymentPlanScreenNov25Experiment;
  const variant = useExperimentation().getExperimentAssignedVariant(
    MoveInPaymentPlanScreenNov25Experiment,
  );
  return {
    isControl: variant === controlValue,
    isTreatment1: variant === variantValues.Treatment1,
    isTreatment2: variant === variantValues.Treatment2,
  };
}
