/*
 * Sets up the test data for a renter who has an approved offer that is still to be accepted, and
 * reads back where the app has gone. The account names the offer and the home by id, and the other
 * routes spell out the same ids, so the answers fit together as one story. They are written into
 * the answers object of `signUp`, which the tests share, and the payment schedule is exported so
 * that a test can compare against it.
 */
import { screen } from '@testing-library/react-native';
import type { renderRouter } from 'expo-router/testing-library';

import { signUp } from '@qvo/testing/signUp';
import type {
  LineItem,
  PaymentStatusFull,
  ProductConnection,
} from '@qvo/providers/api/codegen/models';

/**
 * The type doubles as the title, so a test can look for a row by a text such as "BASE". Totals are
 * not summed from these lines: 900_00 and 9_00 must be kept equal to 909_00 by hand.
 */
const line = (lineItemType: LineItem['lineItemType'], amountCents: number): LineItem => ({
  lineItemType,
  amountCents,
  displayTitle: lineItemType,
});

/** Half of a rent of $1,800 on rent day, the rest on the 15th, and the membership. */
export const schedule: PaymentStatusFull[] = [
  {
    category: 'DOWN_PAYMENT',
    totalAmountCents: 909_00,
    dueDate: '2026-04-01',
    billPayMonth: '2026-04-01',
    displayItems: { ordinalLabel: '1st payment' },
    lineItems: [line('BASE', 900_00), line('PROCESSING_FEE', 9_00)],
  },
  {
    category: 'REPAYMENT',
    totalAmountCents: 900_50,
    dueDate: '2026-04-15',
    displayItems: { ordinalLabel: '2nd payment' },
    lineItems: [line('BASE', 900_00), line('DRAW_FEE', 50)],
  },
  { category: 'MMF', totalAmountCents: 14_99, dueDate: '2026-04-15T00:00:00Z' },
];

/** A renter with an approved offer, as the server describes one. */
export function answerForRenter(connection: Partial<ProductConnection> = {}) {
  // Changes the shared object in place: routes listed here are replaced, others keep their
  // answers. `connection` is spread last and so wins over the defaults, but the routes below stay
  // on the ids "offer" and "home" even when it brings other ones.
  Object.assign(signUp.answers, {
    'GET /account': {
      customer: { customerType: 'NORMAL', hasSsn: true },
      enterOnboardingCategory: 'SPLIT_RENT',
      productConnections: [
        {
          categoryType: 'SPLIT_RENT',
          status: 'PENDING',
          offerId: 'offer',
          billerConnection: {
            billerAccountPublicId: 'home',
            billerType: 'DIRECT_INTEGRATION',
          },
          ...connection,
        },
      ],
    },
    'GET /offer/offer': { offerId: 'offer', offerState: 'APPROVED', repaymentDay: 15 },
    'GET /offer/offer/pricing': {},
    'GET /bill/home': {},
    'GET /payment/home/status': schedule,
    'GET /account/agreements/preview': {
      agreements: [{ type: 'CREDIT_LINE_AGREEMENT' }, { type: 'AUTOPAY_AUTHORIZATION' }],
    },
    'GET /account/onboarding/data': { storedData: {} },
    'GET /wallet/cards': {},
  });
}

/** Where the opened screen has led. */
export const getPathname = () =>
  (screen as unknown as ReturnType<typeof renderRouter>).getPathname();
