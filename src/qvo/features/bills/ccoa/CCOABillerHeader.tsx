/*
 * Draws the top row of a bill's page as one large button: logo and name on the left, amount and an
 * optional status on the right. Everything shown comes from the `oaBill` and `status` props, so
 * the component keeps no state of its own. A press logs the event and then opens the balance
 * details for the same bill.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BillerDetailsObject } from '@qvo/analytics/eventValues';
import { ChevronRightIcon, OrvaLogo } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { useBreakpoint } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { formatDollarAmount } from '@qvo/utils/money';

import { BillerImage } from '../BillerImage';
import { useBillerImageUrls } from '../useBillerImageUrls';
import type { HeaderStatus } from './ccoaBillerHeaderTemplates';

/**
 * Read once when the module loads, so these values are not recomputed per render.
 */
const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * Zero counts as missing because of `||`: an actual balance of 0 with an estimate of 9000 gives
 * 9000, while an actual balance of 8000 wins over the estimate.
 */
const getBalance = (bill: MultiBillStatus) => bill.actualBalance || bill.estimatedBalance;

/** The biller with the bill's amount. Opens the balance details. */
export function CCOABillerHeader({
  oaBill,
  status,
}: {
  oaBill: MultiBillStatus;
  /**
   * Without a status the amount stands alone.
   */
  status?: HeaderStatus;
}) {
  // Keys without a prefix resolve in multiBill, the first namespace. The footer text therefore
  // needs its partnerBrandedFooter prefix.
  const { t } = useTranslation(['multiBill', 'partnerBrandedFooter']);
  const { logEvent } = useAnalytics();
  const { iconRound40: billerImageUrl } = useBillerImageUrls(oaBill.billerId, oaBill.aggregateId);
  const { billerAccountPublicId } = oaBill;
  // Next to the amount, a small phone would break a long name in the middle of a word.
  const isNarrow = useBreakpoint() === 'xs';

  // Logging is not awaited, so a slow analytics call cannot delay the navigation. Just the account
  // id is passed on, not the bill object.
  const openDetails = () => {
    void logEvent(Analytics.Events.HOME_CLICKED, { object_name: BillerDetailsObject.BILLER_CARD });
    router.navigate({ pathname: Screens.CC_OA_BALANCE_DETAILS, params: { billerAccountPublicId } });
  };

  // The amount is shown without cents to keep the row short, and the status label is a translation
  // key that is resolved here.
  return (
    <AnimatedPressable accessibilityRole="button" testID="ccoa-biller-header" onPress={openDetails}>
      <Columns space={stacks.spacing_75} alignY="center">
        <BillerImage
          imageUrl={billerImageUrl}
          serviceType={oaBill.serviceType}
          size={spacing.spacing_275}
        />
        <Column>
          <Typography type={isNarrow ? 'section.title' : 'page.title'}>
            {oaBill.billerName}
          </Typography>
          <Columns space={stacks.spacing_25} alignY="center">
            <Typography type="label.sm" selectable={false}>
              {t('partnerBrandedFooter:text')}
            </Typography>
            <OrvaLogo width={32} height={13} />
          </Columns>
        </Column>
        <Box alignX="right">
          <Typography type="title.number">
            {formatDollarAmount(getBalance(oaBill), {
              showCents: false,
            })}
          </Typography>
          {status && (
            <Typography type="body.md" color={status.statusColor}>
              {t(status.statusLabelKey)}
            </Typography>
          )}
        </Box>
        <ChevronRightIcon width={20} height={20} color={colors.tokens['icon.subdued']} />
      </Columns>
    </AnimatedPressable>
  );
}
