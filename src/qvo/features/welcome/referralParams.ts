export { PersistedQueryParamsProvider as ReferralParamsProvider } from '@qvo/features/referrals/PersistedQueryParamsProvider';
export type { ReferralInformation } from '@qvo/features/referrals/referralParams';
export { useReferralParams } from '@qvo/features/referrals/useReferralParams';
