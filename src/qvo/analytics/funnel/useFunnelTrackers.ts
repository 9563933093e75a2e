/*
 * Builds the trackers that both onboarding funnels share, with a `FunnelFamily` supplying what
 * differs. Account, connection, offer and card data are gathered from hooks and combined into ever
 * larger property sets: contact, then request, then underwriting, then payment. A tracker sends
 * its event when its set is complete and otherwise logs the reason and resolves. Connecting a bill
 * stores its details on the device, later events prefer them to the server's connection, and a
 * completed sign-up removes them. Trackers close over one render's data, so callers should use
 * those of the latest render.
 */
import type { AnalyticsProperties } from '@varno/analytics/newAnalyticsEvent';
import { useMemo } from 'react';

import type { Customer, ProductConnection } from '@qvo/providers/api/codegen/models';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import type { Logger } from '@qvo/utils/logger';
import type { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentObjectState } from '@qvo/utils/storage/usePersistentState';

import {
  formatCardBrand,
  mapValuesToHashedSha256,
  normalizedAccountCustomerPhone,
  normalizedAuthenticatedOrvaUserPhone,
  productConnectionToProductTypeMarketingTrackingValue,
} from './marketingTracking';
import { type EventFactory, useWrappedAnalytics } from './useWrappedAnalytics';

type Texts = Record<string, string>;

type Moment =
  | 'phoneVerified'
  | 'accountCreated'
  | 'billConnected'
  | 'underwritingRequested'
  | 'customerAcceptedLoan'
  | 'paymentConnected'
  | 'signUpCompleted';

/** The parts that differ between the rent and bills funnels. */
export interface FunnelFamily {
  logger: Logger;
  /** The funnel's name in log messages. */
  label: string;
  /**
   * Replaces the event's own name in log lines for the moments listed; the others use the event
   * name.
   */
  logNames?: Partial<Record<Moment, string>>;
  events: Record<Moment, EventFactory>;
  /** Follows the sign-up of a user whose rent goes through the rent portal. */
  portalSignUpEvent?: EventFactory;
  /**
   * Each funnel needs its own key, as the stored fields differ between them.
   */
  detailsKey: PersistKey;
  amountKey: string;
  /**
   * When true, the steps from loan acceptance onwards are skipped without an amount, so callers of
   * those trackers must ask for it through `resolveAmount`.
   */
  isAmountRequired: boolean;
  /** Fallback for when no connection details are stored on the device. */
  describeConnection(
    connection: ProductConnection,
    pendingConnection: ProductConnection | undefined,
  ): Texts | undefined;
}

interface Options {
  resolveAmount?: boolean;
  resolvePaymentMethod?: boolean;
}

interface VerifiedUser {
  id: string;
  phone?: string | null;
  isNewUser?: boolean;
}

const NO_ACCOUNT = 'account data was not populated';
const NO_BILLER = 'biller connection information was not populated';
const NO_UNDERWRITING = 'underwriting information was not populated';
const NO_PAYMENT_METHOD = 'connected payment method information was not populated';

/**
 * Written into the bill's details and compared again at sign-up to decide on the portal event, so
 * both places must use this constant.
 */
export const PORTAL_INTEGRATION = 'ORVA_VOZEZARE';

/**
 * Removes null, undefined and empty texts, so that they are neither hashed nor sent.
 */
export function dropEmpty(values: Record<string, string | null | undefined>): Texts {
  return Object.fromEntries(
    Object.entries(values).filter((entry): entry is [string, string] => Boolean(entry[1])),
  );
}

function getCustomerRecord({ publicId, phone }: Customer) {
  return {
    customerId: publicId,
    ...(phone && mapValuesToHashedSha256({ phone: normalizedAccountCustomerPhone(phone) })),
  };
}

/**
 * Turns the exception for an unknown category into a value, because this runs during render. The
 * error is attached to the log line of a tracker that has to skip.
 */
function getProductType(connection: ProductConnection | undefined) {
  try {
    return {
      productType: connection && productConnectionToProductTypeMarketingTrackingValue(connection),
    };
  } catch (error) {
    return { error };
  }
}

/** The amount of the offer in dollars, for callers that need it. */
function useAmount(isWanted: boolean): string | undefined {
  const { offerId } = useAccount();
  const { data: offer } = useGetOffer(
    { offerId },
    { query: { enabled: isWanted && Boolean(offerId) } },
  );
  // Checks the wish again, so that an amount the query returns while disabled is not used.
  const cents = isWanted && offerId ? offer?.estimatedBillAmountCent : undefined;
  // 100 cents give "1.00". Zero gives undefined and therefore counts as a missing amount.
  return cents ? (cents / 100).toFixed(2) : undefined;
}

function useDefaultCard(isWanted: boolean) {
  const { data: cards } = useGetCards(undefined, { query: { enabled: isWanted } });
  // Falls back to the first card when no default is set, and an empty list yields undefined.
  return isWanted ? (cards?.default ?? cards?.cards?.[0]) : undefined;
}

/** Each event carries the data of the earlier steps; a tracker reports any that is missing. */
export function useFunnelTrackers(
  family: FunnelFamily,
  { resolveAmount = false, resolvePaymentMethod = false }: Options,
) {
  const { isLoading, logEvent } = useWrappedAnalytics();
  const customer = useAccount().accountData?.customer;
  const { productConnection } = useProductConnection();
  // Needed only by `describeConnection`, which may let a pending connection change the integration
  // type.
  const pendingConnection = useProductConnection(ProductConnectionStatus.PENDING).productConnection;
  const amount = useAmount(resolveAmount);
  const defaultCard = useDefaultCard(resolvePaymentMethod);
  const [details, setDetails, resetDetails] = usePersistentObjectState<Texts>({
    key: family.detailsKey,
  });

  // Holds two forms: the bare record for the account-created event, which hashes names passed by
  // its caller, and the contact form with the names and email already on the account.
  const account = useMemo(() => {
    if (!customer) return undefined;
    const { firstName, lastName, email } = customer;
    const record = getCustomerRecord(customer);
    return {
      customer: record,
      contact: {
        ...record,
        ...mapValuesToHashedSha256(dropEmpty({ firstName, lastName, email })),
      },
    };
  }, [customer]);

  return useMemo(() => {
    // Stored details come first because they hold what the user just connected.
    const bill =
      details ??
      (productConnection && family.describeConnection(productConnection, pendingConnection));
    const { productType, error: productTypeError } = getProductType(productConnection);
    // Stored details alone are not enough: the product type comes from the product connection, so
    // without one this stays empty.
    const request = account &&
      bill &&
      productType && {
        ...account.contact,
        ...bill,
        productType,
        ...(amount && { [family.amountKey]: amount }),
      };
    // An offer of 100 cents lets both funnels through. Without an amount, rent gets undefined here
    // and bills still gets the request.
    const underwriting = amount || !family.isAmountRequired ? request : undefined;

    const send = (moment: Moment, properties: AnalyticsProperties) =>
      logEvent(family.events[moment], properties);

    const skip = (moment: Moment, reason: string, error?: unknown) => {
      // The factory is called with no properties just to read the event's name; nothing is sent.
      const name = family.logNames?.[moment] ?? family.events[moment]({}).event;
      const level = moment === 'phoneVerified' ? 'warn' : 'error';
      family.logger[level](
        `unable to fire \`${name}\` ${family.label} as ${reason}`,
        undefined,
        error,
      );
    };

    return {
      isLoading,

      trackPhoneVerified: async (user: VerifiedUser | null) => {
        if (!user) return skip('phoneVerified', 'the authenticated user is null');
        // Must run before hashing, so that this digest equals the one made from the account's
        // phone.
        const phone = normalizedAuthenticatedOrvaUserPhone(user.phone ?? undefined);
        await send('phoneVerified', {
          customerId: user.id,
          ...(phone && mapValuesToHashedSha256({ phone })),
          isNewUser: user.isNewUser,
        });
      },

      trackAccountCreated: async (firstName: string, lastName: string, email: string) => {
        if (!account) return skip('accountCreated', NO_ACCOUNT);
        await send('accountCreated', {
          ...account.customer,
          ...mapValuesToHashedSha256({ firstName, lastName, email }),
        });
      },

      trackBillConnected: async (connected: Texts) => {
        if (!account) return skip('billConnected', NO_ACCOUNT);
        await send('billConnected', { ...account.contact, ...connected });
        // Stored only after the event went out, so a rejected send leaves the earlier details in
        // place.
        await setDetails(connected);
      },

      trackUnderwritingRequested: async () => {
        // Checks `request` and not `underwriting`, since this step does not need the amount in
        // either funnel.
        if (!request) return skip('underwritingRequested', NO_BILLER, productTypeError);
        await send('underwritingRequested', request);
      },

      trackCustomerAcceptedLoan: async () => {
        if (!underwriting) return skip('customerAcceptedLoan', NO_UNDERWRITING, productTypeError);
        await send('customerAcceptedLoan', underwriting);
      },

      trackPaymentConnected: async (brand?: string) => {
        if (!underwriting) return skip('paymentConnected', NO_UNDERWRITING, productTypeError);
        await send('paymentConnected', {
          ...underwriting,
          ...dropEmpty({ cardNetwork: formatCardBrand(brand) }),
        });
      },

      trackSignUpCompleted: async () => {
        if (!underwriting || !defaultCard) {
          return skip('signUpCompleted', NO_PAYMENT_METHOD, productTypeError);
        }
        const payment = {
          ...underwriting,
          ...dropEmpty({ cardNetwork: formatCardBrand(defaultCard.brand) }),
        };
        await send('signUpCompleted', payment);
        // The bill may come from storage or from the server's connection. The event has its own
        // touchpoint ID because it goes through `logEvent` separately.
        if (family.portalSignUpEvent && bill?.integrationType === PORTAL_INTEGRATION) {
          await logEvent(family.portalSignUpEvent, payment);
        }
        // Comes last on purpose: if a send above rejects, the details stay available for another
        // attempt.
        await resetDetails();
      },
    };
  }, [
    account,
    amount,
    defaultCard,
    details,
    family,
    isLoading,
    logEvent,
    pendingConnection,
    productConnection,
    resetDetails,
    setDetails,
  ]);
}
