export {
  useSingularReferral,
  type UseSingularReferralHookProps,
  type UseSingularReferralHookReturn,
} from './useSingularReferral';
