/*
 * Draws a virtual card around the issuer's own page, with a copy button, a visibility toggle and a
 * countdown band laid over it. Two thin wrappers differ in where the biller account comes from,
 * and share one content component. That component holds the visibility and the band's height, and
 * reaches the page through a ref to make it copy the number. The countdown decides whether the
 * band exists, and the band's height in turn sets the height of the card.
 */
import { Analytics } from '@varno/analytics';
import { useRef, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { HomeEvent, OrvaVozezareIntegrationType } from '@qvo/analytics/eventValues';
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { CopyIconDusk, MastercardSimple } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import type { ToastTriggerProps } from '@qvo/design-system/buttons/ContextualToast';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Card } from '@qvo/design-system/cards/Card';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { FloatBox } from '@qvo/design-system/layout/FloatBox';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';
import { formatDollarAmount } from '@qvo/utils/money';

import { VisibilityToggle } from '../oaCard/VisibilityToggle';
import PlaceholderDots from '../PlaceholderDots';
import { CardPage } from './page/CardPage';
import type { CardPageFailure, CardPageHandle } from './page/contract';
import { ShotClock } from './ShotClock';
import { useTimeRemaining } from './useTimeRemaining';

const logger = getLogger('virtualCard');

const { colors, spacing } = getTheme();
const { stacks } = spacing;
const { MULTI_BILL } = ProductConnectionProductType;

// These fit the issuer's page, whose layout the app cannot change.
const CARD_HEIGHT = 98;
const COPY_BUTTON = { top: 31, left: 173 };

// On a narrow screen the visibility toggle is right above the button.
const COPY_HIT_SLOP = {
  left: spacing.spacing_75,
  right: spacing.spacing_75,
  bottom: spacing.spacing_75,
};
/**
 * Where the band's height starts, before its first layout reports a measured one.
 */
const SHOT_CLOCK_HEIGHT = 58;

const styles = createStyleSheet(() => ({
  name: { minHeight: spacing.spacing_100 },
  frame: { width: 315, height: 93, marginLeft: -30 },
  hiddenFrame: { position: 'absolute', opacity: 0 },
  bar: { width: 40, height: 4, borderRadius: 3, backgroundColor: colors.tokens['surface.callout'] },
}));

/**
 * The failure is logged whole, so a page component has to strip the URL before it reports one. The
 * native page replaces URLs in the description, and the web page sends a fixed text.
 */
const logPageFailure = (failure: CardPageFailure) =>
  logger.error(`LithicVirtualCard WebView error: ${JSON.stringify(failure)}`);

export interface VirtualCardDetailsProps extends ToastTriggerProps {
  name: string;
  url: string;
  isLoading?: boolean;
  /**
   * Undefined or zero starts no countdown, and the card is then drawn without the band.
   */
  timeToExpiryMs?: number;
  /** When `timeToExpiryMs` was true. */
  dataUpdatedAt?: number;
  testID?: string;
}

interface OfBillerAccount {
  /** Whose first payment the shot clock names. */
  billerAccountPublicId: string;
}

/** The virtual card of the account's current bill. */
export function VirtualCardDetails(props: VirtualCardDetailsProps) {
  // This variant looks up the biller account and the product itself. The one below is for callers
  // that show a particular bill, which need not be the account's current one.
  const { billerAccountPublicId = '' } = useAccount();
  const { productType } = useProduct();
  return (
    <VirtualCardDetailsContent
      {...props}
      billerAccountPublicId={billerAccountPublicId}
      isMultiBill={productType === MULTI_BILL}
    />
  );
}

/** The virtual card of one household bill. */
export const CCVirtualCardDetails = (props: VirtualCardDetailsProps & OfBillerAccount) => (
  <VirtualCardDetailsContent {...props} isMultiBill />
);

function VirtualCardDetailsContent({
  name,
  url,
  isLoading,
  timeToExpiryMs,
  dataUpdatedAt,
  showToast,
  billerAccountPublicId,
  isMultiBill,
  testID = 'virtual-card-details',
}: VirtualCardDetailsProps & OfBillerAccount & { isMultiBill: boolean }) {
  const { logEvent } = useAnalytics();
  // Used for the refund text in the band. The biller account must be the one this card pays, or
  // the text would name another bill's first payment.
  const { downPayment } = usePaymentStatus(
    { billerAccountPublicId },
    isMultiBill ? { product: MULTI_BILL } : {},
  );
  // Each tick renders this component again, so whatever is handed to the page below should not
  // change from second to second.
  const time = useTimeRemaining({ timeToExpiryMs, dataUpdatedAt });
  const [isShown, setIsShown] = useState(true);
  // It only grows, so the card does not jump when a ticking second rewraps the text.
  const [clockHeight, setClockHeight] = useState(SHOT_CLOCK_HEIGHT);
  const page = useRef<CardPageHandle>(null);

  // The promise is dropped on purpose: a press takes effect without waiting for the event to be
  // logged.
  const logClick = (objectName: string) =>
    void logEvent(Analytics.Events.HOME_CLICKED, {
      object_name: objectName,
      integration_type: OrvaVozezareIntegrationType.VIRTUAL_CARD,
    });

  const toggleVisibility = () => {
    logClick(HomeEvent.BALANCE_SECTION_TOGGLE);
    setIsShown(!isShown);
  };

  // The copying happens inside the issuer's page, which sends no result back, so the toast follows
  // the request and not a confirmed copy.
  const copy = () => {
    logClick(HomeEvent.BALANCE_SECTION_COPY);
    page.current?.clickPan();
    showToast?.();
  };

  // Without a running countdown the card is 98 high, and with the starting band 98 + 58 = 156. If
  // the text wraps and the band measures 76, that becomes its minimum too, so the card goes to 174
  // and stays there when the text gets shorter again.
  const bandHeight = time.isValidTimeToExpiry ? clockHeight : 0;
  // Shared by the spinner and the finished card, so the size and test ID do not change when
  // loading ends.
  const cardProps = {
    color: 'tokens.text.action',
    borderRadius: 'md',
    clipped: true,
    width: '100%',
    height: CARD_HEIGHT + bandHeight,
    testID,
  } as const;

  // Placed after the hooks, which must run on every render. The issuer's page is not mounted
  // during loading, so its ref is still null then.
  if (isLoading) {
    return (
      <Card {...cardProps} alignX="center" alignY="center">
        <LoadingSpinner size="xs" color="dark" />
      </Card>
    );
  }
  // The name and the page stay inside the replay mask, as both show personal or card details.
  // Hiding takes the frame out of the layout with absolute positioning, so the dots and bars can
  // fill its place without unloading the page. The logo is raised by the band's height to stay
  // clear of it.
  return (
    <Card {...cardProps}>
      <SessionReplayMaskAll>
        <Box style={styles.name}>
          <Typography type="body.sm" color="tokens.text.onDark" numberOfLines={1}>
            {name}
          </Typography>
        </Box>
        {url ? (
          // Stays loaded while hidden, so the details are back at once.
          <Box
            style={[styles.frame, !isShown && styles.hiddenFrame]}
            pointerEvents={isShown ? 'auto' : 'none'}
            aria-hidden={!isShown}
          >
            <CardPage ref={page} url={url} onFailed={logPageFailure} />
          </Box>
        ) : null}
      </SessionReplayMaskAll>
      <VisibilityToggle isShown={isShown} onPress={toggleVisibility} />
      {isShown ? (
        <FloatBox {...COPY_BUTTON}>
          <AnimatedPressable
            accessibilityRole="button"
            accessibilityLabel="Copy card details"
            hitSlop={COPY_HIT_SLOP}
            testID="copy-card-details"
            onPress={copy}
          >
            <CopyIconDusk color={colors.tokens['icon.onDark']} />
          </AnimatedPressable>
        </FloatBox>
      ) : (
        <Box gap={stacks.spacing_75} paddingTop={stacks.spacing_25}>
          <PlaceholderDots color="tokens.text.subdued" weight="extrabold" />
          <Columns space={stacks.spacing_12_5}>
            <Box style={styles.bar} />
            <Box style={styles.bar} />
          </Columns>
        </Box>
      )}
      <FloatBox right={spacing.spacing_100} bottom={spacing.spacing_75 + bandHeight}>
        <MastercardSimple />
      </FloatBox>
      {time.isValidTimeToExpiry && (
        <ShotClock
          {...time}
          minHeight={clockHeight}
          onHeight={setClockHeight}
          downPaymentAmount={
            downPayment && formatDollarAmount(downPayment.totalAmountCents, { showCents: false })
          }
        />
      )}
    </Card>
  );
}
