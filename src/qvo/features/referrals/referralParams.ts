/** What the links that led somebody here say about who sent them. */
export interface ReferralInformation {
  /** The public id of the customer who recommended the app. */
  referringUserId?: string;
  referralId?: string;
  /** In cents, the new customer's credit. Null when the link held no number. */
  referralAmount?: number | null;
  im_ref?: string;
  iradid?: number | null;
  irpid?: number | null;
  ircid?: number | null;
  iradtype?: string;
}

const REFERRAL_PREFIX = 'referral/';
/** How a link is filled in when the sender's value was missing. */
const MISSING = 'undefined';

/** A link without any of these tells of no referral; an amount alone does not either. */
const REFERRAL_PARAMS = [
  'referring_user_id',
  'referring_user_name',
  'im_ref',
  'iradid',
  'irpid',
  'ircid',
  'iradtype',
];

const toNumber = (text: string | null) => (text ? Number.parseInt(text, 10) : undefined);

/** Only the fields that the link fills; nothing when it fills none. */
export function readReferralParams(params: URLSearchParams): ReferralInformation | undefined {
  if (!REFERRAL_PARAMS.some((name) => params.get(name))) return undefined;

  const referringUserId = params.get('referring_user_id');
  const referringUserName = params.get('referring_user_name');
  const referralId = referringUserName?.startsWith(REFERRAL_PREFIX)
    ? referringUserName.slice(REFERRAL_PREFIX.length)
    : undefined;

  const information: ReferralInformation = {
    referringUserId: referringUserId === MISSING ? undefined : referringUserId || undefined,
    referralId: referralId === MISSING ? undefined : referralId,
    referralAmount: toNumber(params.get('referral_amount')),
    im_ref: params.get('im_ref') || undefined,
    iradid: toNumber(params.get('iradid')),
    irpid: toNumber(params.get('irpid')),
    ircid: toNumber(params.get('ircid')),
    iradtype: params.get('iradtype') || undefined,
  };
  const filled = Object.entries(information).filter(([, value]) => value !== undefined);
  return filled.length > 0 ? Object.fromEntries(filled) : undefined;
}
