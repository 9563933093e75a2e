/*
 * Requests the account of one product category and flattens it, together with one chosen product
 * connection, into the fields that screens read. The category steers the request, while a status,
 * given by the caller or derived from the onboarding flow, steers the choice of the connection.
 * The biller, offer and status fields come from that connection, so they change together when
 * another one is chosen. The customer fields come from the account itself.
 */
import { useMemo, useState } from 'react';

import { useProduct } from '@qvo/providers/product/ProductProvider';

import { getGetAccountQueryKey, useGetAccount } from '../codegen/account/account';
import type { QueryOptionsOf } from '../codegen/hooks';
import type { AccountTag, Address, Customer } from '../codegen/models';
import { BillerConnectionBillerType } from '../codegen/schemas/billerConnectionBillerType';
import { ProductConnectionCategoryType } from '../codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '../codegen/schemas/productConnectionStatus';
import { OrvaError } from '../errors';
import { extendResult } from '../extendResult';
import useProductConnection, { findFirstOfCategory } from './useProductConnection';
import { UserOnboardingFlow, useUserOnboardingFlow } from './useUserOnboardingFlow';

interface AccountOptions {
  /** The product to request; the connection is still that of the current product. */
  categoryType?: ProductConnectionCategoryType;
  /**
   * A given status switches off the choice by flow, and with it the memory of the pending offer.
   */
  productConnectionStatus?: ProductConnectionStatus;
  userOnboardingFlow?: UserOnboardingFlow;
}

const USER_NOT_FOUND = 'G20003';
/** In these flows the user has a pending application next to an active product. */
const FLOWS_OF_PENDING_CONNECTIONS: readonly UserOnboardingFlow[] = [
  UserOnboardingFlow.REAPPLY,
  UserOnboardingFlow.RELINK,
  UserOnboardingFlow.STEP_UP,
];

/** The signed-in customer's account, for the current product. */
export function useAccount(
  queryOptions?: QueryOptionsOf<'getAccount'>,
  options: AccountOptions = {},
) {
  const product = useProduct();
  const flow = useUserOnboardingFlow();
  const categoryType = options.categoryType ?? product.categoryType;
  const userOnboardingFlow = options.userOnboardingFlow ?? flow.userOnboardingFlow;

  const query = useGetAccount({ categoryType }, { query: queryOptions });
  const { data: accountData, error } = query;
  // With no status given, a RELINK flow asks for the PENDING connection; with ACTIVE given, the
  // same flow asks for ACTIVE.
  const isApplying =
    !options.productConnectionStatus && FLOWS_OF_PENDING_CONNECTIONS.includes(userOnboardingFlow);
  const { productConnection: selected } = useProductConnection(
    isApplying ? ProductConnectionStatus.PENDING : options.productConnectionStatus,
  );

  // Accepting the offer turns the pending connection active while the last screens still show it.
  const [pendingOfferId, setPendingOfferId] = useState<string>();
  // Setting state while rendering makes React render again at once, so the comparison with the
  // stored id is needed to end the loop.
  if (isApplying && selected?.offerId && selected.offerId !== pendingOfferId) {
    setPendingOfferId(selected.offerId);
  }
  // Once no PENDING connection is found, the remembered offer id leads to the same connection
  // under its ACTIVE status. The id is tested first because an undefined one would equal that of a
  // connection without an offer.
  const productConnection =
    selected ??
    accountData?.productConnections?.find(
      ({ status, offerId }) =>
        pendingOfferId && offerId === pendingOfferId && status === ProductConnectionStatus.ACTIVE,
    );

  const productConnections = useMemo(
    () => ({
      MOVE_IN: findFirstOfCategory(accountData, ProductConnectionCategoryType.MOVE_IN),
      SPLIT_RENT: findFirstOfCategory(accountData, ProductConnectionCategoryType.SPLIT_RENT),
    }),
    [accountData],
  );
  // Built from the same category as the request, so that the key leads callers to this account's
  // cache entry.
  const queryKey = useMemo(() => getGetAccountQueryKey({ categoryType }), [categoryType]);

  const customer = accountData?.customer;
  const billerConnection = productConnection?.billerConnection;
  return extendResult(query, {
    accountData,
    billerAccountPublicId: billerConnection?.billerAccountPublicId,
    billerName: billerConnection?.billerName,
    billerContactName: billerConnection?.billerContactName,
    billerType: billerConnection?.billerType,
    billerAddress: withStreetAddress(billerConnection?.billerAddress),
    customer,
    customerAddress: withStreetAddress(customer?.address),
    customerName: getCustomerName(customer),
    offerId: productConnection?.offerId,
    productStatus: productConnection?.status,
    productConnections,
    isOrvaVozezare: billerConnection?.billerType === BillerConnectionBillerType.ORVA_VOZEZARE,
    isUserNotFoundError: error instanceof OrvaError && error.code === USER_NOT_FOUND,
    hasUnverifiedEmail: customer?.emailVerified === false,
    queryKey,
  });
}

export function getCustomerName(customer: Customer | undefined): string | undefined {
  const { firstName, lastName } = customer ?? {};
  return firstName && lastName ? `${firstName} ${lastName}` : undefined;
}

/**
 * Returns an object even without an address, so test its fields and not the object itself. The
 * lines '1 Main St' and 'Apt 2' give '1 Main St, Apt 2'.
 */
function withStreetAddress(address?: Address): Address & { streetAddress: string } {
  const { addressLine1 = '', addressLine2 } = address ?? {};
  return {
    ...address,
    streetAddress: addressLine2 ? `${addressLine1}, ${addressLine2}` : addressLine1,
  };
}

/** Whether the server has marked the account with a tag. */
export function accountHasTag(tags: AccountTag[] | undefined, name: string): boolean {
  return tags?.some((tag) => tag.name === name) ?? false;
}
