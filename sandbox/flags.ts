/** What the local flag services answer. A flag that is not listed reads off. */
export interface FlagTable {
  flags: Record<string, unknown>;
  experiments: Record<string, string>;
}

const everyday: FlagTable = {
  flags: {
    'validate-session': true,
    'onboarding-foundation': true,
    // Without it everyone outside split rent gets the "not available" page.
    'move-in': true,
    'move-in-v2': true,
    'move-in-bill-pull': true,
    'move-in-new-payment-flow': true,
    'three-d-secure-hook-consolidation': true,
    'oauth-flow-enabled': true,
    // Named kill switches, yet on means that the client may work.
    'launchdarkly-client-sdk-kill-switch': true,
    'get-ldcontext-api-kill-switch': true,
    'launchdarkly-register-flag-exposures-api-kill-switch': true,
    'launchdarkly-send-analytics-tracks-kill-switch': true,
    'force-upgrade-required': false,
    'web-back-navigation': false,
    // Without it, whoever has to show an identity document is denied.
    'docv-qvo': true,
    'qvo-in-app-suspension-iv': true,
    'datadog-rum': false,
    'datadog-session-replay': false,
  },
  experiments: {
    // Without it a demanded e-mail step-up cannot be passed.
    'risk-evaluate-2fa': 'treatment',
    // Without it, whoever has to prove an income is denied.
    'onboarding-in-app-income-verification-qvo': 'treatment',
  },
};

/** Named sets that the developer page switches between. */
export const flagProfiles: Record<string, FlagTable> = {
  everyday,
  'prefilled onboarding': {
    flags: everyday.flags,
    experiments: {
      ...everyday.experiments,
      'qvo-bill-connect-improvements-mid-october-25': 'separate',
    },
  },
  'help and messaging': {
    flags: {
      ...everyday.flags,
      'move-in-step-up-to-split-rent': true,
      'call-us-enabled': true,
      'enable-braze': true,
      'enable-iterable': true,
      'enable-sprig': true,
      'in-app-review': true,
      'qvo-push-permission-modal': true,
    },
    experiments: {
      ...everyday.experiments,
      'self-help': 'treatment',
      'self-help-tier1-tier2': 'treatment',
      'move-in-landing-screen-nov-25': 'treatment-1',
    },
  },
  'settings and agreements': {
    flags: {
      ...everyday.flags,
      'show-missing-agreements-screen': true,
      'enable-mmf-enforcement-v-2': true,
      'pay-in-full-ga': true,
      'pif-autopay-intervention': true,
      'cancel-account-withdraw-funds-prompt': true,
    },
    experiments: everyday.experiments,
  },
  'bank data': {
    flags: { ...everyday.flags, 'pricing-onboarding-ux-ga': true },
    experiments: { ...everyday.experiments, 'onboarding-orva-anywhere-cfu': 'push-to-cfu' },
  },
};

export const defaultFlags = (): FlagTable => structuredClone(everyday);
