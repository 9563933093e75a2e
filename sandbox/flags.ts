/** What the local flag services answer. A flag that is not listed reads off. */
export interface FlagTable {
  /**
   * Flag name to value, which may be of any type. Since an unlisted flag reads off as well, an
   * explicit false matters mainly where it overrides a true that was spread in before it.
   */
  flags: Record<string, unknown>;
  /**
   * Experiment name to the name of the variant that the person gets. Variants are plain words such
   * as 'treatment' or 'separate', so a misspelled one passes the type check.
   */
  experiments: Record<string, string>;
}

/**
 * The base of every profile below, and what defaultFlags hands out. A flag changed here changes in
 * all of them, except where a profile lists the same name after the spread. Several profiles hold
 * these very objects instead of copies, for instance 'prefilled onboarding' its flags and 'payment
 * plans' its experiments, so writing into one profile in place would alter the others too. Copy a
 * profile before changing it.
 */
const everyday: FlagTable = {
  flags: {
    'validate-session': true,
    'onboarding-foundation': true,
    // Without it a move-in customer gets the "not available" page.
    'move-in': true,
    'move-in-v2': true,
    'toggle-next-month-june-2025': true,
    'move-in-bill-pull': true,
    'move-in-new-payment-flow': true,
    'three-d-secure-hook-consolidation': true,
    'oauth-flow-enabled': true,
    // Without it, the direct link to the bills sign-up ends at once.
    'cc-single-bill-oa-dda': true,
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

/**
 * Builds both payment profiles from one list, so they differ only in the seven flags that follow
 * isTemplate. The spread has to come first: everyday turns 'three-d-secure-hook-consolidation' on,
 * and the legacy profile must be able to turn it off again. With false, that flag goes from true
 * to false and the six refactor flags are listed as off, while the last four stay on in both
 * profiles.
 */
const makePaymentFlags = (isTemplate: boolean): FlagTable => ({
  flags: {
    ...everyday.flags,
    'three-d-secure-hook-consolidation': isTemplate,
    'make-payment-template-refactor-april-2026': isTemplate,
    'make-payment-refactor-direct-integration': isTemplate,
    'make-payment-refactor-orva-anywhere': isTemplate,
    'make-payment-refactor-episodic': isTemplate,
    'make-payment-refactor-move-in': isTemplate,
    'make-payment-refactor-outstanding-balance': isTemplate,
    'enable-mmf-enforcement-v-2': true,
    'extend-bp-window-oct-bp': true,
    'extend-bp-window-ga': true,
    'make-payment-mmf-mid-august-2025': true,
  },
  experiments: everyday.experiments,
});

/** Named sets that the developer page switches between. */
export const flagProfiles: Record<string, FlagTable> = {
  everyday,
  'new home': {
    flags: { ...everyday.flags, 'enable-mmf-enforcement-v-2': true },
    experiments: {
      ...everyday.experiments,
      'home-rent-status-card': 'variant_a',
      'notification-system-v1-mar-2026': 'treatment',
    },
  },
  'move-in custom payments': {
    flags: { ...everyday.flags, 'move-in-custom-payment': true },
    experiments: everyday.experiments,
  },
  'template payments': makePaymentFlags(true),
  'legacy payments': makePaymentFlags(false),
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
  'payment plans': {
    flags: {
      ...everyday.flags,
      'frontend-pricing-q3-2025': true,
      'pricing-consumer-ga-rent': true,
      'enable-mmf-enforcement-v-2': true,
      'fe-full-orva-oct-bp': true,
      'pay-in-full-ga': true,
      'move-in-custom-payment': true,
    },
    experiments: everyday.experiments,
  },
  'new wallet': {
    flags: {
      ...everyday.flags,
      'control-center-toggle': true,
      'show-hide-add-funds-cta': true,
      'transaction-limit-increase-mid-sept-2025': true,
      'block-add-funds-for-dispute-delinquent': false,
    },
    experiments: {
      ...everyday.experiments,
      'fe-multi-instruments': 'treatment',
      'wallet-new-ui': 'treatment',
      'wallet-improvements-autopay-nudge': 'treatment',
      'wallet-improvements-education-screen': 'treatment',
      'wallet-improvements-orva-funds-takeover': 'treatment',
    },
  },
  'backup cards': {
    flags: { ...everyday.flags, 'multi-cards-phase-1': true, 'default-card-label': false },
    experiments: everyday.experiments,
  },
  'Darvel without splash': {
    flags: everyday.flags,
    experiments: {
      ...everyday.experiments,
      'cc-darvel-splash-screen-apr-26': 'skip-splash-screen',
    },
  },
  'Darvel alternate splash': {
    flags: everyday.flags,
    experiments: {
      ...everyday.experiments,
      'cc-darvel-splash-screen-apr-26': 'alternate-splash-screen',
    },
  },
  'bank data': {
    flags: {
      ...everyday.flags,
      'pricing-onboarding-ux-ga': true,
      'pricing-onboarding-ux-column-ga': true,
    },
    experiments: { ...everyday.experiments, 'onboarding-orva-anywhere-cfu': 'push-to-cfu' },
  },
};

/**
 * A deep copy at each call, so a caller may switch single flags or experiments without touching
 * the shared table. A shallow copy would not do, because flags and experiments are nested objects
 * and would still be the ones that the profiles use.
 */
export const defaultFlags = (): FlagTable => structuredClone(everyday);
