/*
 * Two banners for the payments of a bill: one says that everything is paid, the other announces
 * the next payment. Both take their texts from the multiBill namespace and let the caller decide
 * about the icon. They hold no state and do no formatting, so amounts and dates must arrive as
 * finished strings.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { CalendarDaysIcon } from '@qvo/assets/icons';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import {
  NudgeBanner,
  NudgeBannerGraphic,
  NudgeBannerIntent,
} from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

/**
 * Read once when the module loads, outside any component, so the values do not follow a later
 * theme change.
 */
const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * The key is the tag name that the translated body uses around its emphasised words; renaming it
 * here means renaming it in the texts.
 */
const markup = { bold: <Typography type="body.md.bold" color="tokens.text.subdued" /> };

/** A `trailingIcon` replaces the banner's own graphic. */
export function AllPaidNudge({ trailingIcon }: { trailingIcon?: ReactNode }) {
  const { t } = useTranslation('multiBill');
  return (
    <NudgeBanner
      intent={NudgeBannerIntent.SUCCESS}
      graphic={trailingIcon ? NudgeBannerGraphic.NONE : NudgeBannerGraphic.ICON}
      testID="all-paid-nudge"
    >
      <Columns space={stacks.spacing_75} alignY="center">
        <Column>
          <Typography type="label">{t('ccOaNudge.allPaid.body')}</Typography>
        </Column>
        {trailingIcon}
      </Columns>
    </NudgeBanner>
  );
}

interface UpcomingPaymentProps {
  /** The status card's placeholder values. */
  values?: Record<string, string>;
  iconSide: 'left' | 'right';
}

/**
 * Without values the banner still renders, but its placeholders receive undefined.
 */
export function UpcomingPaymentNudge({ values = {}, iconSide }: UpcomingPaymentProps) {
  const { t } = useTranslation('multiBill');
  const { paymentOrdinal, repaymentAmount: amount, repaymentDueDate: date } = values;
  // Built once and placed before or after the text column, depending on iconSide.
  const icon = <CalendarDaysIcon width={24} height={24} color={colors.tokens['icon.brand']} />;
  return (
    <NudgeBanner graphic={NudgeBannerGraphic.NONE} testID="upcoming-payment-nudge">
      <Columns space={stacks.spacing_75} alignY="center">
        {iconSide === 'left' && icon}
        <Column gap={stacks.spacing_12_5}>
          <Typography type="label">
            {t('ccOaNudge.upcomingPayment.title', { paymentOrdinal })}
          </Typography>
          <Typography type="body.md" color="tokens.text.subdued">
            <Trans
              t={t}
              i18nKey="ccOaNudge.upcomingPayment.body"
              values={{ amount, date }}
              components={markup}
            />
          </Typography>
        </Column>
        {iconSide === 'right' && icon}
      </Columns>
    </NudgeBanner>
  );
}
