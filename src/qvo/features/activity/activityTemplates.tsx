/*
 * Defines, as tables, how payment categories appear in an activity list: title, subtitle, date and
 * icon. `row` builds an entry from the categories it covers and a set of getters, and helpers such
 * as `text` and `paymentToOrva` make those getters. Each getter waits for a `Context` with the
 * payment, translator and date format, so the tables can be built once at module load without
 * knowing the language or the payment. A category with no entry, such as a credit, matches nothing
 * here.
 */
import type { TFunction } from 'i18next';
import type { ReactElement } from 'react';

import {
  AddFundsIcon,
  CheckCircleOutlineCurrentIcon,
  CurrencyDollarIcon,
  MembershipFeeIcon,
  RefundIcon,
  RentIcon,
  WithdrawFundsIcon,
  type Drawing,
} from '@qvo/assets/icons';
import { CircleIcon } from '@qvo/design-system/buttons/CircleIcon';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory as Category } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { getEasternDateTime, getFullMonthName } from '@qvo/utils/dates';
import type { TemplateTable } from '@qvo/utils/templates/matchTemplate';

const { tokens } = getTheme().colors;
const ICON_SIZE = 44;

interface Context {
  payment: PaymentStatusFull;
  billerName?: string;
  activityDate?: string;
  billPayMonth?: string;
  dateFormat: string;
  t: TFunction;
}

export interface ActivityTemplate {
  namespace: 'billerDetails';
  matches: (payment: Pick<PaymentStatusFull, 'category'>) => boolean;
  getTitle: (context: Context) => string;
  getSubtitle?: (context: Context) => string;
  getDate?: (context: Context) => string;
  getIcon: (context: Context) => ReactElement;
}

/**
 * Returns a getter, not a string: `text('nthPayment', { ordinal: '1st' })` translates
 * `activity.nthPayment` only when it is given a context. The biller's name is passed to every
 * text, and `values` come after it, so they win on a shared key.
 */
const text =
  (key: string, values?: Record<string, unknown>) =>
  ({ t, billerName }: Context) =>
    t(`activity.${key}`, { billerName, ...values });
const monthlyRent = ({ t, billPayMonth }: Context) =>
  t('activity.monthlyRent', { month: getFullMonthName(billPayMonth ?? '') });
const toPaymentMethod = ({ t, payment: { paymentMethod } }: Context) =>
  t('activity.fundsWithdrawn.subtitle', {
    paymentMethodType: paymentMethod?.cardBrandDisplayText ?? '',
    paymentMethodLast4: paymentMethod?.paymentMethodId,
  });
const activityDate = (context: Context) => {
  // The same day as in the server's own texts, on every device.
  const date = getEasternDateTime(context.activityDate);
  // An invalid date gives an empty string, where Luxon would print its own invalid-date text.
  return date.isValid ? date.toFormat(context.dateFormat) : '';
};

const plainIcon = (Icon: Drawing) => <Icon width={ICON_SIZE} height={ICON_SIZE} />;
const greenCheck = () => (
  <CircleIcon
    icon={CheckCircleOutlineCurrentIcon}
    buttonSize={ICON_SIZE}
    iconSize={24}
    backgroundColor={tokens['surface.success']}
    iconColor={tokens['icon.success']}
  />
);
const dollar = () => (
  <CircleIcon
    icon={CurrencyDollarIcon}
    buttonSize={ICON_SIZE}
    iconSize={20}
    backgroundColor={tokens['surface.brand']}
    iconColor={tokens['icon.brand']}
  />
);

/**
 * `getDate` stands before the spread so that a template can replace it. An explicit `getDate:
 * undefined` removes the date, which `billerActivityTemplates` relies on.
 */
const row = (
  categories: Category[],
  template: Omit<ActivityTemplate, 'namespace' | 'matches'>,
): ActivityTemplate => ({
  namespace: 'billerDetails',
  matches: ({ category }) => categories.some((wanted) => wanted === category),
  getDate: activityDate,
  ...template,
});
/**
 * One entry serves bills and rent: with a biller name it shows the bill title and the dollar icon,
 * without one the rent of the month and the rent icon. `ordinal` is used only when the server's
 * label is missing or empty, so a third payment keeps its label even though its row says '2nd'.
 */
const paymentToOrva = (ordinal: string, ...categories: Category[]) =>
  row(categories, {
    getTitle: (context) => (context.billerName ? text('billerBill') : monthlyRent)(context),
    // Some plans have more than two payments, which only the server counts.
    getSubtitle: (context) =>
      context.payment.displayItems?.ordinalLabel || text('nthPayment', { ordinal })(context),
    getIcon: ({ billerName }) => (billerName ? dollar() : plainIcon(RentIcon)),
  });

/**
 * No category appears in two rows, so the order of the rows doesn't change which one matches. Keep
 * it that way when adding a category, or the order starts to matter.
 */
export const unifiedActivityTemplates: TemplateTable<ActivityTemplate> = {
  BILL_SENT: row([Category.BILL_PAYMENT], {
    getTitle: text('billerBill'),
    getSubtitle: text('sentToProvider'),
    getIcon: greenCheck,
  }),
  RENT_SENT: row([Category.RENT_PAYMENT], {
    getTitle: monthlyRent,
    getSubtitle: text('sentToProperty'),
    getIcon: greenCheck,
  }),
  DOWN_PAYMENT: paymentToOrva('1st', Category.DOWN_PAYMENT),
  REPAYMENT: paymentToOrva('2nd', Category.REPAYMENT, Category.ADDITIONAL_DOWN_PAYMENT),
  MEMBERSHIP_FEE: row([Category.MMF], {
    getTitle: text('membershipFee'),
    // Wrapped in a function because `plainIcon` takes a drawing and not a context; `greenCheck`
    // takes no argument and can be given directly.
    getIcon: () => plainIcon(MembershipFeeIcon),
  }),
  REFUND: row([Category.REFUND], {
    getTitle: text('refunded.label'),
    getSubtitle: toPaymentMethod,
    getIcon: () => plainIcon(RefundIcon),
  }),
  FUNDS_ADDED: row([Category.FUNDS_ADDED], {
    getTitle: text('fundsAdded.title'),
    getSubtitle: text('fundsAdded.subtitle'),
    getIcon: () => plainIcon(AddFundsIcon),
  }),
  FUNDS_WITHDRAWN: row([Category.FUNDS_WITHDRAWN], {
    getTitle: text('fundsWithdrawn.title'),
    getSubtitle: toPaymentMethod,
    getIcon: () => plainIcon(WithdrawFundsIcon),
  }),
};

/** For the bill payments of one biller, where the date is the title. */
export const billerActivityTemplates: TemplateTable<ActivityTemplate> = {
  BILL_SENT: row([Category.BILL_PAYMENT], {
    getTitle: activityDate,
    getSubtitle: text('sentToBiller'),
    getDate: undefined,
    getIcon: greenCheck,
  }),
};
