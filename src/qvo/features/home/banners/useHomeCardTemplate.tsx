/*
 * Chooses a card about a change of property and returns its props ready for use, along with the
 * event to log when it is seen. Account, bill, product and connection state go into a context,
 * matchTemplate picks an entry from the tables, and the hook translates that entry's keys and
 * builds the button. The result is an empty object when nothing matches, so callers must check for
 * `cardProps` before rendering.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import type { AnalyticsEventRecord } from '@qvo/analytics/types';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { HouseWithDollarSignIcon } from '@qvo/assets/icons';
import { RichText } from '@qvo/design-system/theme/RichText';
import { router } from '@qvo/navigation/router';
import { Screens, type ScreenPath } from '@qvo/navigation/types';
import type {
  AccountTag,
  P2PConnectionStatus,
  ProductConnection,
} from '@qvo/providers/api/codegen/models';
import { AccountTagName } from '@qvo/providers/api/codegen/schemas/accountTagName';
import { P2PConnectionStatusFlow } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusFlow';
import { P2PConnectionStatusStep } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusStep';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { accountHasTag, useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePendingP2PStatus } from '@qvo/providers/api/hooks/usePendingP2PStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { matchTemplate, type TemplateTable } from '@qvo/utils/templates/matchTemplate';

const { P2PEvents } = AnalyticsV2;
/**
 * Used by both `t` and RichText, which look up different keys of the same template and so must
 * share a namespace.
 */
const NS = 'homeCard';

interface Context {
  p2pConnectionStatus?: P2PConnectionStatus;
  currentProductConnection?: ProductConnection;
  accountTags?: AccountTag[];
}

interface CardTemplate {
  keys: { title: string; message: string; leftCTA: string };
  /** The screen that the button opens. */
  screen: ScreenPath;
  /**
   * Both events are required here. The tap is logged by this hook, while `viewed` goes back to the
   * caller.
   */
  analytics: { viewed: AnalyticsEventRecord; leftCTA: AnalyticsEventRecord };
  matches: (context: Context) => boolean;
}

/**
 * Cards of one group share a title and a button label and differ only in the message. For example,
 * texts('oaP2PRetarget', 'messageReapply') gives 'oaP2PRetarget.title',
 * 'oaP2PRetarget.messageReapply' and 'oaP2PRetarget.leftCTA.label'.
 */
const texts = (group: string, message = 'message') => ({
  title: `${group}.title`,
  message: `${group}.${message}`,
  leftCTA: `${group}.leftCTA.label`,
});
/**
 * A tagged account with no connection status passes as well, because an undefined step differs
 * from WAITING_FOR_PROPERTY.
 */
const isRetargeted = (c: Context) =>
  accountHasTag(c.accountTags, AccountTagName.OA_TO_P2P_RETARGET) &&
  c.p2pConnectionStatus?.step !== P2PConnectionStatusStep.WAITING_FOR_PROPERTY;

/**
 * The relink entry also matches whenever the reapply entry does, so the narrower one is listed
 * first. Keep that order when adding entries.
 */
const oaTemplates: TemplateTable<CardTemplate> = {
  OA_P2P_RETARGET_REAPPLY: {
    keys: texts('oaP2PRetarget', 'messageReapply'),
    screen: Screens.REAPPLY_PROPERTY_SEARCH,
    analytics: {
      viewed: P2PEvents.CardOaP2pRetargetReapplyViewedAnalyticsEvent(),
      leftCTA: P2PEvents.CardOaP2pReapplyClickedAnalyticsEvent(),
    },
    // Without a product connection this is false, which leaves a retargeted account with the
    // relink card.
    matches: (c) =>
      isRetargeted(c) && c.currentProductConnection?.status === ProductConnectionStatus.CANCELED,
  },
  OA_P2P_RETARGET_RELINK: {
    keys: texts('oaP2PRetarget', 'messageRelink'),
    screen: Screens.RELINK_PROPERTY_SEARCH,
    analytics: {
      viewed: P2PEvents.CardOaP2pRetargetRelinkViewedAnalyticsEvent(),
      leftCTA: P2PEvents.CardOaP2pRelinkClickedAnalyticsEvent(),
    },
    matches: isRetargeted,
  },
};

const commonTemplates: TemplateTable<CardTemplate> = {
  CONTINUE_PROPERTY_UPDATE: {
    keys: texts('ContinuePropertyUpdate'),
    screen: Screens.RELINK_PROPERTY_CONFIRMATION,
    analytics: {
      viewed: P2PEvents.CardP2pViewedAnalyticsEvent(),
      leftCTA: P2PEvents.CardP2pPropertyUpdateClickedAnalyticsEvent(),
    },
    // The home banner covers the WAITING_FOR_PROPERTY step of the same flow, so one status cannot
    // bring up both that banner and this card.
    matches: ({ p2pConnectionStatus: status }) =>
      status?.step === P2PConnectionStatusStep.WAITING_FOR_ACCEPT_OFFER &&
      status.flow === P2PConnectionStatusFlow.RELINK,
  },
};

/** The card about a change of property near the top of home, if one applies. */
export function useHomeCardTemplate() {
  const { t } = useTranslation(NS);
  const { logEvent } = useAnalytics();
  const { accountData } = useAccount();
  const { isOrvaVozezare } = useBillStatus();
  const { productConnection } = useProductConnection();
  const { p2pConnectionStatus, billerAddress } = usePendingP2PStatus();

  // A tagged account that is waiting to accept a relink offer fits entries in both tables; the
  // spread puts the `oaTemplates` entries ahead.
  const { template } = matchTemplate(
    {
      p2pConnectionStatus,
      currentProductConnection: productConnection,
      accountTags: accountData?.tags,
    },
    isOrvaVozezare ? { ...oaTemplates, ...commonTemplates } : commonTemplates,
    [],
  );
  // Stays below the hooks, because React needs them to run in the same order on each render.
  if (!template) return {};

  const { keys, analytics, screen } = template;
  // Address lines "A" and "B" become "A, B". The filter drops a missing line, so "A" alone gets no
  // trailing comma, and no address at all gives an empty string.
  const pendingProperty = [billerAddress?.addressLine1, billerAddress?.addressLine2]
    .filter(Boolean)
    .join(', ');
  return {
    viewedAnalytics: analytics.viewed,
    cardProps: {
      variant: 'brand',
      circle: { icon: HouseWithDollarSignIcon, variant: 'brand' },
      title: t(keys.title),
      description: (
        <RichText ns={NS} i18nKey={keys.message} values={{ pendingProperty }} type="body.md" />
      ),
      leftCTA: {
        label: t(keys.leftCTA),
        // The event is not awaited, so the screen opens without waiting for it.
        onPress: () => {
          void logEvent(analytics.leftCTA);
          router.navigate(screen);
        },
      },
    } as const,
  };
}
