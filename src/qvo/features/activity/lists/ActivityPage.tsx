/*
 * Lays out an activity list: a title, then one block of rows under each month heading. The caller
 * supplies the rows and draws each of them through a callback, so rent and multi-bill lists can
 * share the page. Rows pass through groupByMonth, and the resulting sections are drawn in the
 * order given. Failed reads, an empty list and loading are handled here.
 */
import { Fragment, useMemo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { Box } from '@qvo/design-system/layout/Box';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { TypeName } from '@qvo/design-system/theme/typeScale';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import type { Read } from '@qvo/providers/api/reads';
import { useRefetchQueries } from '@qvo/providers/api/hooks/useRefetchQueries';

import { ActivityEmptyState } from './ActivityEmptyState';
import { groupByMonth } from './activityMonths';

const { spacing } = getTheme();
const { stacks } = spacing;

interface Props<Row> {
  rows: readonly Row[];
  renderRow: (row: Row) => ReactNode;
  isLoading: boolean;
  /**
   * The reads that have no data to show. While there are some, an empty list doesn't prove that
   * there are no payments, so the notice takes the place of the empty state.
   */
  unread: Read[];
  titleType: TypeName;
  monthType: TypeName;
}

/** Rows under the heading of their month. */
export function ActivityPage<Row extends { payment: PaymentStatusFull }>({
  rows,
  renderRow,
  isLoading,
  unread,
  titleType,
  monthType,
}: Props<Row>) {
  const { t } = useTranslation('activity');
  const { isRefetching, refetch } = useRefetchQueries();
  // Sections follow the order of the rows, so callers sort first: rows of July, June, July give
  // July with two rows, then June with one. A caller that builds a new array on each render
  // defeats this memo.
  const sections = useMemo(() => groupByMonth(rows), [rows]);

  // The spinner gets false during a refetch, even if isLoading is true, because the page has its
  // own refresh indicator. Month titles can serve as keys because grouping yields each title once.
  return (
    <Page backgroundColor="lighter" refreshing={isRefetching} onRefresh={refetch}>
      <BehindSpinner isLoading={isLoading && !isRefetching}>
        <Page.Content gap={stacks.spacing_125}>
          <Box alignY="center" style={{ minHeight: spacing.spacing_275 }}>
            <Typography type={titleType} accessibilityRole="header">
              {t('activityHeader')}
            </Typography>
          </Box>
          {unread.length > 0 && <NotLoaded reads={unread} />}
          {unread.length === 0 && sections.length === 0 && <ActivityEmptyState />}
          {sections.map(({ title, data }) => (
            <Box key={title}>
              <Typography type={monthType} accessibilityRole="header">
                {title}
              </Typography>
              {data.map((row, index) => (
                <Fragment key={row.payment.id ?? index}>{renderRow(row)}</Fragment>
              ))}
            </Box>
          ))}
        </Page.Content>
      </BehindSpinner>
    </Page>
  );
}
