export { UnableToContinuePage as default } from '@qvo/features/billsOnboarding/endScreens/UnableToContinuePage';
