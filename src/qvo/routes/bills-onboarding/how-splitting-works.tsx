export { HowSplittingWorksPage as default } from '@qvo/features/billsOnboarding/schedule/HowSplittingWorksPage';
