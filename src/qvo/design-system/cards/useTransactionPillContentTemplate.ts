/*
 * Decides the label, colours and icon of a transaction pill from its content type and status.
 * Looks are built once at module load from theme tokens: a plain one, a light-on-dark one, and
 * tables keyed by status. The two status kinds treat unknown values differently. A product status
 * outside its table still gets a plain pill with its own name, while a payment status outside its
 * table gets no pill.
 */
import { useTranslation } from 'react-i18next';

import {
  CalendarIconMicro,
  CheckCircleIcon,
  ProcessingIcon,
  SolidExclamationTriangleIcon,
} from '@qvo/assets/icons';
import type { Drawing } from '@qvo/assets/icons';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { formatAsSentenceCase } from '@qvo/utils/text';

const { tokens } = getTheme().colors;

/**
 * Constant object and type share one name, so callers can write either the member or the bare
 * string, as each key equals its value.
 */
export const TransactionPillContentType = {
  PRODUCT_STATUS: 'PRODUCT_STATUS',
  PAYMENT_STATUS: 'PAYMENT_STATUS',
  REFER_A_FRIEND: 'REFER_A_FRIEND',
  SERVICE_ISSUE: 'SERVICE_ISSUE',
} as const;
export type TransactionPillContentType = keyof typeof TransactionPillContentType;

/**
 * `color` is a path into the theme because it is meant for text; the other two are resolved colour
 * values.
 */
interface PillLook {
  backgroundColor: string;
  color: ColorPath;
  iconColor: string;
}

export interface TransactionPillTemplate extends PillLook {
  label: string;
  icon?: Drawing;
}

/**
 * Base for product statuses and service issues; both spread it first and then override parts of
 * it.
 */
const plain: PillLook = {
  backgroundColor: tokens['surface.subdued'],
  color: 'tokens.text.default',
  iconColor: tokens['icon.primary'],
};

/**
 * Pairs a given background with the text and icon colours for dark surfaces, so the three stay in
 * step.
 */
const onDark = (backgroundColor: string): PillLook => ({
  backgroundColor,
  color: 'tokens.text.onDark',
  iconColor: tokens['icon.onDark'],
});

/**
 * Holds a label as well as colours, so each status mapped to it reads as active rather than by its
 * own name.
 */
const active: TransactionPillTemplate = {
  label: formatAsSentenceCase(ProductConnectionStatus.ACTIVE),
  ...onDark(tokens['surface.brand.dark']),
};

/** What differs from the plain pill with the status as its label. */
const productStatusTemplates: Partial<Record<string, Partial<TransactionPillTemplate>>> = {
  [ProductConnectionStatus.ACTIVE]: active,
  [ProductConnectionStatus.ROLLOVER]: active,
  [ProductConnectionStatus.ROLLOVER_PENDING_RISK_REVIEW]: active,
  [ProductConnectionStatus.DELINQUENT]: {
    label: formatAsSentenceCase(ProductConnectionStatus.SUSPENDED),
  },
  [ProductConnectionStatus.DEACTIVATED]: onDark(tokens['surface.critical.dark']),
};

/**
 * Shared by scheduled and partly paid payments, which look the same on a pill.
 */
const scheduled: TransactionPillTemplate = {
  label: 'Scheduled',
  icon: CalendarIconMicro,
  ...onDark(tokens['surface.brand.dark']),
};

/**
 * Entries here are complete templates, unlike the product ones, because nothing is merged beneath
 * them.
 */
const paymentStatusTemplates: Partial<Record<string, TransactionPillTemplate>> = {
  [PaymentStatusFullStatus.COMPLETE]: {
    label: 'Complete',
    icon: CheckCircleIcon,
    ...onDark(tokens['surface.success.dark']),
  },
  [PaymentStatusFullStatus.SCHEDULED]: scheduled,
  [PaymentStatusFullStatus.PARTIAL_PAID]: scheduled,
  [PaymentStatusFullStatus.PENDING]: {
    label: 'Processing',
    icon: ProcessingIcon,
    ...onDark(tokens['surface.brand.muted']),
  },
};

/**
 * `label` is only read for a referral; the template that comes back has a `label` of its own, the
 * text to show.
 */
export interface TransactionPillContent {
  contentType: TransactionPillContentType;
  productStatus?: string;
  paymentStatus?: string;
  serviceIssueText?: string;
  /** The amount of a referral reward. */
  label?: string;
}

/** What a pill shows for a status, if anything. */
export const useTransactionPillContentTemplate = ({
  contentType,
  productStatus,
  paymentStatus,
  serviceIssueText,
  label,
}: TransactionPillContent): TransactionPillTemplate | undefined => {
  // Called before the switch, whatever the content type, because React needs the same hooks in the
  // same order on every render.
  const { t } = useTranslation('referrals');

  switch (contentType) {
    case TransactionPillContentType.PRODUCT_STATUS:
      // Later spreads win. `PAUSED` has no entry and stays plain with the label Paused;
      // `DELINQUENT` replaces only the label and keeps the plain colours; `DEACTIVATED` replaces
      // only the colours and keeps its own name. An empty or missing status gives no pill.
      return productStatus
        ? {
            label: formatAsSentenceCase(productStatus),
            ...plain,
            ...productStatusTemplates[productStatus],
          }
        : undefined;
    case TransactionPillContentType.PAYMENT_STATUS:
      return paymentStatus ? paymentStatusTemplates[paymentStatus] : undefined;
    case TransactionPillContentType.REFER_A_FRIEND:
      // The amount is placed into the translated sentence: `$25` reads "Earn $25" in English.
      return {
        label: t('earnCreditAmount', { creditAmount: label }),
        ...onDark(tokens['surface.brand.dark']),
      };
    case TransactionPillContentType.SERVICE_ISSUE:
      // The background comes after the plain look, so it replaces that one colour while text and
      // icon colours stay plain. Without a text the pill is still returned, with an empty label.
      return {
        label: serviceIssueText ?? '',
        icon: SolidExclamationTriangleIcon,
        ...plain,
        backgroundColor: tokens['surface.warning.medium'],
      };
  }
};
