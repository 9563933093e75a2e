/*
 * Runs ProductHandler inside the real ProductProvider and reads the outcome through useProduct,
 * with the account and the lookups mocked. The tests change users through become, which rerenders
 * the same tree, so the provider stays mounted across sign-outs as in a running app. The stores
 * and AsyncStorage are real dependencies of the result and are reset before each test.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { queryClient } from '@qvo/providers/api/queryClient';
import { AuthenticationContext } from '@qvo/providers/authentication/AuthenticationContext';
import { resetAuthenticatedStores } from '@qvo/stores/createAuthenticatedStore';

import { ProductHandler } from './ProductHandler';
import { ProductProvider, useProduct } from './ProductProvider';

const mockGetOffer = jest.fn();
// The returned hooks read the mock variables only when a component renders, so
// mockGetPaymentStatus may be declared further down.
jest.mock('./lazyLookups', () => ({
  useLazyGetOffer: () => mockGetOffer,
  useLazyGetPaymentStatus: () => mockGetPaymentStatus,
}));
/**
 * One function for all renders: ProductHandler lists it among its effect's dependencies, and a new
 * one each time would start the decision over.
 */
const mockPrefetch = async () => {};
jest.mock('./usePrefetchBillCategory', () => ({ usePrefetchBillCategory: () => mockPrefetch }));
const mockGetPaymentStatus = async () => [
  { installmentPlanKey: 'plan', installmentPlanType: 'HALF' },
];
jest.mock('@qvo/providers/api/hooks/useAccount', () => ({ useAccount: jest.fn() }));
jest.mock('@qvo/providers/api/codegen/payments/payments', () => ({
  useGetOutstandingBalance: () => ({}),
}));
jest.mock('@qvo/analytics/useSetBillerTypeAnalytics', () => ({
  useSetBillerTypeAnalytics: () => {},
}));
jest.mock('@qvo/experimentation', () => ({
  AmplitudeFeatureFlag: {},
  useExperimentation: () => ({ isFeatureFlagEnabled: () => false }),
}));

/**
 * Takes effect at the next render, so a test calls it before start or become.
 */
const accountOf = (...productConnections: object[]) =>
  jest.mocked(useAccount).mockReturnValue({
    accountData: { productConnections },
    isLoading: false,
  } as ReturnType<typeof useAccount>);

const connections: Record<string, object> = {
  rent: { categoryType: 'SPLIT_RENT', status: 'ACTIVE' },
  moveIn: {
    categoryType: 'MOVE_IN',
    status: 'ACTIVE',
    offerId: 'offer-1',
    billerConnection: { billerAccountPublicId: 'ba-1' },
  },
};

/**
 * The wrapper reads this on every render, which is how become changes the user without mounting a
 * new tree.
 */
let userId: string | undefined;

async function start() {
  const hook = renderHook(useProduct, {
    wrapper: ({ children }: PropsWithChildren) => (
      <QueryClientProvider client={queryClient}>
        <ProductProvider>
          <AuthenticationContext.Provider
            value={{
              initializing: false,
              user: userId ? { id: userId, phone: null, isNewUser: false } : null,
            }}
          >
            <ProductHandler />
            {children}
          </AuthenticationContext.Provider>
        </ProductProvider>
      </QueryClientProvider>
    ),
  });
  const become = async (id?: string) => {
    userId = id;
    await act(async () => hook.rerender({}));
    // On a sign-out, the tree first renders without a user, and only then are the storage and the
    // stores emptied. What ProductProvider holds itself is not reset here.
    if (!id) {
      await act(async () => {
        await AsyncStorage.clear();
        resetAuthenticatedStores();
      });
    }
  };
  await act(async () => {});
  // The product is a function because each render replaces the hook's result, and a copied value
  // would go stale.
  return { product: () => hook.result.current, become };
}

beforeEach(async () => {
  await AsyncStorage.clear();
  resetAuthenticatedStores();
  userId = undefined;
  accountOf(connections.rent!);
});

it('does not give a user the product that was looked up for another', async () => {
  let answer = (_: object) => {};
  // Keeps the promise's resolve function, so the test decides when the offer arrives.
  mockGetOffer.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  accountOf(connections.moveIn!);
  const { product, become } = await start();
  await become('ann');
  await waitFor(() => expect(mockGetOffer).toHaveBeenCalled());

  await become(undefined);
  accountOf(connections.rent!);
  await become('bob');
  await waitFor(() => expect(product().categoryType).toBe('SPLIT_RENT'));
  // Ann's offer arrives only after Bob's product is settled. The effect's cleanup marked her
  // decision as overtaken when the user changed, so its result is dropped.
  await act(async () => answer({ selectedInstallmentOption: 'plan' }));
  expect(product().categoryType).toBe('SPLIT_RENT');
});

it('lets a sign-in go on that has to confirm an email before the account can be read', async () => {
  // There is neither account data nor an error, so no category can be decided, yet it has to count
  // as settled for the sign-in to continue.
  jest.mocked(useAccount).mockReturnValue({ isLoading: false } as ReturnType<typeof useAccount>);
  const { product, become } = await start();
  await become('ann');
  await waitFor(() => expect(product().isCategoryTypeSettled).toBe(true));
});

describe('a started product', () => {
  it('settles the category for a visitor', async () => {
    const { product } = await start();
    // Without a user the account is not asked for, so the started category decides by itself.
    await act(async () => product().setStarted({ categoryType: 'UTILITIES' }));
    await waitFor(() => expect(product().isCategoryTypeSettled).toBe(true));
    expect(product()).toMatchObject({ categoryType: 'UTILITIES', productType: 'MULTI_BILL' });
  });

  // The stored column is what AsyncStorage should hold afterwards; the columns left in expected
  // are compared with the product.
  it.each([
    { next: 'ann', categoryType: 'UTILITIES', productType: 'MULTI_BILL', stored: 'UTILITIES' },
    { next: 'bob', categoryType: 'SPLIT_RENT', productType: 'RENT', stored: null },
  ])('outlives a sign-out only for the same user: $next', async ({ next, stored, ...expected }) => {
    const { product, become } = await start();
    await act(async () => product().setStarted({ categoryType: 'UTILITIES' }));
    // Ann is the first to sign in, so she becomes the owner of what the visitor started. When Bob
    // follows her, it is dropped and his account's SPLIT_RENT decides.
    await become('ann');
    await waitFor(() => expect(product().categoryType).toBe('UTILITIES'));

    await become(undefined);
    await become(next);
    await waitFor(() => expect(product()).toMatchObject(expected));
    // Treats an empty string like a missing key, as both mean that nothing is stored.
    expect((await AsyncStorage.getItem('CATEGORY_TYPE_OVERRIDE')) || null).toBe(stored);
  });

  it('goes to the next user when it was started since the sign-out', async () => {
    const { product, become } = await start();
    await become('ann');
    await act(async () => product().setStarted({ categoryType: 'UTILITIES', userId: 'ann' }));
    await become(undefined);
    // Replaces Ann's product with one that has no owner, so Bob can claim it and his account's
    // rent does not take over.
    await act(async () => product().setStarted({ categoryType: 'TELECOM' }));
    await become('bob');
    await waitFor(() => expect(product().categoryType).toBe('TELECOM'));
    expect(product().started?.userId).toBe('bob');
  });
});
