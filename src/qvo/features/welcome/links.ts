import { sites } from '@qvo/config/settings';

/** Pages of the service's site that open in the device's browser. */
export const FAQ = `${sites.web}/faq`;
export const REFERRALS_TERMS_AND_CONDITIONS = `${sites.web}/referrals-terms`;
