/*
 * Checks the eligibility hooks by rendering each one inside a fake experimentation context, with
 * the data hooks around it replaced by mocks. The mocks read from one shared object, `mockFacts`,
 * while `flagsOn` and `getVariant` stand for the flag and experiment answers. A test changes these
 * first and then calls `read`, which renders the hook afresh and returns its answer. Everything is
 * put back before each test, so rows of a table don't affect one another.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { AmplitudeFeatureFlag, HomeRentStatusCardExperiment } from '@qvo/experimentation';

import { type Experimentation, ExperimentationContext } from '../ExperimentationContext';
import { useAutopayOptOutExperiment } from './autopayOptOut';
import { useFullOrvaZeroDownpayment } from './useFullOrvaZeroDownpayment';
import { useHomeRentStatusCardExperiment } from './useHomeRentStatusCardExperiment';
import { useMultiCardsPhaseOne } from './useMultiCardsPhaseOne';
import { usePricingOnboardingUxGA } from './usePricingOnboardingUxGA';

/**
 * The `mock` prefix is required: Jest hoists `jest.mock` calls above the imports and rejects
 * factories that use outer variables without it. The mocked hooks read this object when they are
 * called, not when the factory runs, so it must be changed in place and never replaced.
 */
const mockFacts = {
  categoryType: '',
  billerType: '',
  bankName: '',
  payments: [] as string[],
  actions: [] as string[],
  hasBills: false,
};
jest.mock('@qvo/providers/product/ProductProvider', () => ({ useProduct: () => mockFacts }));
// `__esModule` makes the import pick up `default` as the hook itself. The whole facts object
// serves as the biller connection, so setting `billerType` on it is enough.
jest.mock('@qvo/providers/api/hooks/useProductConnection', () => ({
  __esModule: true,
  default: () => ({ productConnection: { billerConnection: mockFacts } }),
}));
jest.mock('@qvo/providers/api/hooks/useFinancialPartners', () => ({
  useFinancialPartners: () => ({ bankName: mockFacts.bankName, isLoading: false }),
}));
jest.mock('@qvo/providers/api/hooks/useFrontendPricingQ32025', () => ({
  useFrontendPricingQ32025: () => ({ showFrontendPricingQ32025: false, isLoading: false }),
}));
jest.mock('@qvo/providers/api/hooks/useAccount', () => ({ useAccount: () => ({}) }));
jest.mock('@qvo/providers/api/hooks/usePaymentStatus', () => ({
  usePaymentStatus: () => ({
    nonMembershipPayments: mockFacts.payments.map((category) => ({ category })),
  }),
}));
jest.mock('@qvo/providers/api/codegen/payments/payments', () => ({
  useGetAvailableActions: () => ({ data: { availableActions: mockFacts.actions } }),
}));
jest.mock('@qvo/providers/api/hooks/useMultiBillAccount', () => ({
  useMultiBillAccount: () => ({
    hasMultiBillProductConnection: mockFacts.hasBills,
    isLoading: false,
  }),
}));

const getVariant = jest.fn();
let flagsOn: string[];

/**
 * Supplies just the two context members that the tested hooks use, hence the cast through
 * `unknown`. Each call is a new render, so facts or flags changed between two calls are seen by
 * the second.
 */
function read<Answer>(useAnswer: () => Answer): Answer {
  const experimentation = {
    isFeatureFlagEnabled: (key: string) => flagsOn.includes(key),
    getExperimentAssignedVariant: getVariant,
  } as unknown as Experimentation;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ExperimentationContext value={experimentation}>{children}</ExperimentationContext>
  );
  return renderHook(useAnswer, { wrapper }).result.current;
}

beforeEach(() => {
  flagsOn = [];
  // `mockReset` also clears the recorded calls, which the exact comparison of `mock.calls` below
  // depends on.
  getVariant.mockReset().mockReturnValue('treatment');
  // These defaults qualify for the rent status card, so a row needs to name just the fact that
  // differs.
  Object.assign(mockFacts, {
    categoryType: 'SPLIT_RENT',
    billerType: 'DIRECT_INTEGRATION',
    bankName: 'LEAD_BANK',
    payments: [],
    actions: [],
    hasBills: false,
  });
});

// The last column is the expected number of variant reads. Ineligible rows expect 0 even though
// `variant_b` is on offer, which proves that those users are not exposed; an eligible user without
// a variant is still read once and falls back to control.
it.each([
  [{}, 'variant_b', { variant: 'variant_b', isVariantB: true, isTreatment: true }, 1],
  [{}, undefined, { variant: 'control', isTreatment: false }, 1],
  [{ billerType: 'P2P' }, 'variant_b', { variant: 'control', isTreatment: false }, 0],
  [{ categoryType: 'MOVE_IN' }, 'variant_b', { variant: 'control', isTreatment: false }, 0],
])('shows the rent status card of the experiment (%j, %s)', (facts, variant, answer, reads) => {
  Object.assign(mockFacts, facts);
  getVariant.mockReturnValue(variant);

  expect(read(useHomeRentStatusCardExperiment)).toMatchObject(answer);
  // With 0 reads this compares against an empty array; with 1 it checks both the count and the
  // experiment passed.
  expect(getVariant.mock.calls).toEqual(Array(reads).fill([HomeRentStatusCardExperiment]));
});

it.each([
  ['LEAD_BANK', [], true],
  ['COLUMN', [], false],
  ['COLUMN', [AmplitudeFeatureFlag.IncludeColumnAutopayOptOut], true],
])('offers customers of %s with %j on to opt out of autopay: %s', (bankName, flags, isOffered) => {
  Object.assign(mockFacts, { bankName });
  flagsOn = flags;

  expect(read(useAutopayOptOutExperiment).isAutopayOptOutEnabled).toBe(isOffered);
});

const { PricingOnboardingUxGA, PricingOnboardingUxColumnGA } = AmplitudeFeatureFlag;
// The last row shows that the Column flag does nothing alone: it extends the general flag and
// doesn't replace it.
it.each([
  ['LEAD_BANK', [PricingOnboardingUxGA], true],
  ['COLUMN', [PricingOnboardingUxGA], false],
  ['COLUMN', [PricingOnboardingUxGA, PricingOnboardingUxColumnGA], true],
  ['COLUMN', [PricingOnboardingUxColumnGA], false],
])('shows customers of %s with %j on the new pricing: %s', (bankName, flags, isShown) => {
  Object.assign(mockFacts, { bankName });
  flagsOn = flags;

  expect(read(usePricingOnboardingUxGA).isPricingOnboardingUxGAEnabled).toBe(isShown);
});

const { FullOrvaZeroDownPayment, MultiCardsPhase1 } = AmplitudeFeatureFlag;
it.each([
  [['REPAYMENT', 'REPAYMENT'], true],
  [['REPAYMENT'], false],
  [['DOWN_PAYMENT', 'REPAYMENT', 'REPAYMENT'], false],
  [[], false],
])('takes a plan of %j for one without a first payment: %s', (payments, isFullOrvaUser) => {
  // The action is available from the start, so the first `false` comes from the flag being off.
  Object.assign(mockFacts, { payments, actions: ['START_FULFILLMENT_NO_DP'] });
  expect(read(useFullOrvaZeroDownpayment).canShowPayRentWithOrvaButton).toBe(false);

  flagsOn = [FullOrvaZeroDownPayment, MultiCardsPhase1];

  expect(read(useFullOrvaZeroDownpayment)).toMatchObject({
    isFullOrvaUser,
    canShowPayRentWithOrvaButton: true,
  });
  // With the same flags on, the plan alone decides, so the second card is offered exactly when the
  // plan is not a zero-down one.
  expect(read(useMultiCardsPhaseOne).isMultiCardsPhaseOneEnabled).toBe(!isFullOrvaUser);
});

it.each([[{ categoryType: 'MOVE_IN' }], [{ hasBills: true }]])(
  'offers no second card with %j',
  (facts) => {
    flagsOn = [MultiCardsPhase1];
    // Confirms that the defaults do get the offer, so the later `false` can only come from the
    // changed fact.
    expect(read(useMultiCardsPhaseOne).isMultiCardsPhaseOneEnabled).toBe(true);

    Object.assign(mockFacts, facts);

    expect(read(useMultiCardsPhaseOne).isMultiCardsPhaseOneEnabled).toBe(false);
  },
);
