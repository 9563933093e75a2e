export { StepUpLayout as default } from '@qvo/features/reapply/StepUpLayout';
