export { AutopayNudge as default } from '@qvo/features/funds/AutopayNudgePage';
