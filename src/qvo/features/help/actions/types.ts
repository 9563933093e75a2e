/*
 * Declares the shapes an action passes through on its way to the screen. A definition may hold
 * functions of `HelpActionContext`; a resolved action holds their plain results plus a path, and
 * the row component needs the content part alone. Keeping content separate lets the support sheet
 * draw rows that have no path.
 */
import type { Href } from 'expo-router';
import type { TFunction } from 'i18next';
import type { ReactElement } from 'react';

import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import type { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import type { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import type { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import type { useAccount } from '@qvo/providers/api/hooks/useAccount';
import type { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

import type { PaymentActionEligibility } from './paymentActionEligibility';

export type HelpT = TFunction<'help'>;

/** Everything that the action tables test. A source that is still loading leaves its fields out. */
export interface HelpActionContext {
  /**
   * Derived from the hook's return type, so a change there shows up here as a type error.
   */
  account: Pick<ReturnType<typeof useAccount>, 'billerAccountPublicId'>;
  /**
   * Partial because the bill loads separately. A table must expect any field to be undefined, even
   * those the hook declares as present.
   */
  billStatus: Partial<ReturnType<typeof useBillStatus>>;
  paymentEligibility: Partial<PaymentActionEligibility>;
  /**
   * Repeated from the bill status so that tables can test it without reaching into `billStatus`.
   */
  serviceIssueCode?: BillStatusServiceIssueCode | null;
  categoryType?: ProductConnectionCategoryType;
  productStatus?: ProductConnectionStatus;
  /**
   * True when the category uses household bills and at least one has loaded, so it implies a
   * non-empty `bills`.
   */
  isMultiBill: boolean;
  /** The household bills of a customer who splits them, and their payments. */
  bills?: MultiBillStatus[];
  billPayments?: PaymentStatusFull[];
  /** In cents. */
  rentOutstandingBalance: number;
  isOrvaVozezare: boolean;
  payType?: BillStatusOrvaVozezarePayType | null;
  defaultPaymentCardMask?: string;
}

/**
 * Lets a table write a fixed value where nothing depends on the customer, and a function where
 * something does. `Value` should not itself be a function type, or the two cases could not be told
 * apart at run time.
 */
export type FromContext<Value> = Value | ((context: HelpActionContext) => Value);

/** What a row of the help center shows. */
export interface HelpActionContent {
  id: string;
  title: string;
  /**
   * A finished element rather than a component, so color and size are settled before the row is
   * drawn.
   */
  icon?: ReactElement;
  subtext?: string;
  /**
   * A disabled action is still listed and its press still logged; it just does not navigate.
   */
  disabled?: boolean;
  style?: 'warning';
}

/**
 * What the list receives: the path is an actual route here, ready to push.
 */
export interface ResolvedHelpAction extends HelpActionContent {
  path: Href;
}

/**
 * `subtext` and `disabled` are omitted and declared again because an extending interface cannot
 * widen an inherited property to accept functions as well.
 */
export interface HelpActionDefinition extends Omit<HelpActionContent, 'subtext' | 'disabled'> {
  path: FromContext<Href>;
  subtext?: FromContext<string | undefined>;
  disabled?: FromContext<boolean>;
  /** Always shown when absent. */
  shouldRender?: (context: HelpActionContext) => boolean | undefined;
}
