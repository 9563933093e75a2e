/*
 * Builds the long link that a customer sends to a friend, with the campaign and, if referrals are
 * enabled, the details of the sender. The parameter names must match those that readReferralParams
 * looks for, since it takes such links apart again.
 */
import { sites } from '@qvo/config/settings';
import type { Customer } from '@qvo/providers/api/codegen/models';
import { buildUrlWithParams } from '@qvo/utils/links/urls';

const TRACKING_LINK = `${sites.shortLinks}/Elizb/sts6`;
const CAMPAIGN = {
  utm_source: 'orva_in_app',
  utm_medium: 'referrals',
  utm_campaign: 'C2C_Referrals',
};

/**
 * The prefix is what readReferralParams strips off. Without a referral id only 'referral/' is
 * left, which is read back as an empty id.
 */
export const getReferrerName = (customer: Customer | undefined) =>
  `referral/${customer?.referralId ?? ''}`;

interface ReferralLinkInput {
  source: string;
  isReferralsEnabled: boolean;
  customer: Customer | undefined;
  /** The friend's credit in cents, or empty. */
  amount: string;
}

/** The long tracking link. It names the referrer only when they can earn credit. */
export function buildReferralLink({
  source,
  isReferralsEnabled,
  customer,
  amount,
}: ReferralLinkInput): string {
  // Order matters: the later utm_campaign replaces the one from CAMPAIGN, while the nested
  // redirect keeps the plain 'C2C_Referrals'. When referrals are off, false is spread and adds
  // nothing.
  return buildUrlWithParams(TRACKING_LINK, {
    _global_redirect: buildUrlWithParams(`${sites.web}/refer`, CAMPAIGN),
    _smtype: '3',
    pcn: source,
    ...CAMPAIGN,
    ...(isReferralsEnabled && {
      utm_campaign: 'C2C_Referrals_new',
      _forward_params: '1',
      referring_user_name: getReferrerName(customer),
      referring_user_id: customer?.publicId ?? '',
      referral_amount: amount,
      first_name: customer?.firstName ?? '',
    }),
  });
}
