/**
 * The URLs of the service's own sites and of the sites it works with. Replace the example
 * domains before a release.
 */
const serviceDomain = 'orva.example';

export const sites = {
  web: `https://www.${serviceDomain}`,
  help: `https://help.${serviceDomain}`,
  /** The help site's test copy, which is hosted outside the service's domain. */
  helpTest: 'https://orva-test.helpdesk.example',
  appStore: 'https://apps.example/us/app/orva/id000000000',
  playStore: 'https://play.example/store/apps/details?id=com.orva.app',
  shortLinks: `https://go.${serviceDomain}`,
  linkServiceApi: 'https://s2s.link-service.example',
  trustpilot: 'https://trustpilot.example',
  walletHub: 'https://wallethub.example',
};

/** The API and biller image hosts, per environment. */
export const apiHosts = {
  serviceDomain,
  qaApiDomain: `qa-api.${serviceDomain}`,
  productionLabel: 'prod',
  qaAssets: `https://assets.qa.${serviceDomain}/billers`,
  productionAssets: `https://assets.${serviceDomain}/billers`,
};

/** The app's domains at the short-link service, which opens its links by itself. */
export const linkServiceHosts = [
  `go.${serviceDomain}`,
  `links.${serviceDomain}`,
  `links-test.${serviceDomain}`,
];

/** Stored as the pending step-up address while a partner's sign-in waits for one. */
export const OAUTH_EMAIL_STEP_UP_EMAIL = `oauth-step-up@${serviceDomain}`;

/** The public ID of the generic biller for any rent portal paid by card or bank account. */
export const ORVA_VOZEZARE_PUBLIC_BILLER_ID = 'blr_OrvaVozezare0';

export const supportPhoneNumbers = { production: '+18005550100', other: '+18005550199' };

/** The API servers that the developer menu can switch to. */
export const testEnvironments = {
  dev: `https://dev-api.${serviceDomain}`,
  int: `https://int-api.${serviceDomain}`,
  qa: `https://${apiHosts.qaApiDomain}`,
  staging: `https://staging-api.${serviceDomain}`,
  pig: `https://pig-api.${serviceDomain}`,
  /** Each ephemeral environment is a subdomain of this one. */
  ephemeralDomain: `ephemeral.${serviceDomain}`,
};
