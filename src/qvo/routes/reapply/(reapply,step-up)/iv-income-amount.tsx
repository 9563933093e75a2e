export { ReapplyIVIncomeAmountScreen as default } from '@qvo/features/verification/reapplyContainers';
