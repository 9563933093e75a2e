export { AutopayNudgePage as default } from '@qvo/features/funds/AutopayNudgePage';
