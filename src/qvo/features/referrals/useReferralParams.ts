export { usePersistedQueryParamsContext as useReferralParams } from './PersistedQueryParamsProvider';
