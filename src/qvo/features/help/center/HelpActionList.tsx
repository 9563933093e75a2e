/*
 * Lists the customer's help actions, a few at first and the rest on request. A press on a row is
 * logged and then followed to the action's path unless the action is disabled. Expanding is local
 * state, so a newly mounted list starts out short again.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { PlusIcon } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { router } from '@qvo/navigation/router';

import type { ResolvedHelpAction } from '../actions/types';
import { HelpAction } from './HelpAction';

const { HelpActionClickedAnalyticsEvent, HelpShowAllActionsClickedAnalyticsEvent } =
  AnalyticsV2.HelpCenterEvents;
const { stacks } = getTheme().spacing;

/**
 * With 4 actions, 3 rows and the link appear; with 3 or fewer the slice already holds them all and
 * there is no link.
 */
const SHOWN_AT_FIRST = 3;
const PLUS_SIZE = 16;

/**
 * Keeps the order it is given, so the most important action should come first. Ids must be unique,
 * since they are the React keys and part of the test ids.
 */
export function HelpActionList({ actions }: { actions: readonly ResolvedHelpAction[] }) {
  const { t } = useTranslation('help');
  const { logEvent } = useAnalytics();
  const [isExpanded, setIsExpanded] = useState(false);
  // Cut from the front, so a row's index here is also its index in the full list, whether expanded
  // or not.
  const shown = isExpanded ? actions : actions.slice(0, SHOWN_AT_FIRST);

  // `actionPosition` counts from 0: the fourth row is logged as 3. `isDisabled` is turned into a
  // real boolean because `disabled` may be undefined.
  const open = (action: ResolvedHelpAction, actionPosition: number) => {
    void logEvent(
      HelpActionClickedAnalyticsEvent({
        actionId: action.id,
        actionTitle: action.title,
        actionPosition,
        isDisabled: Boolean(action.disabled),
        actionStyle: action.style,
        actionSubtext: action.subtext,
      }),
    );
    // Comes after the logging, so a press on a disabled row is recorded although it leads nowhere.
    if (!action.disabled) router.push(action.path);
  };
  // Nothing sets the state back to false. Once expanded, `shown` and `actions` have equal lengths
  // and the link disappears.
  const showAll = () => {
    void logEvent(HelpShowAllActionsClickedAnalyticsEvent());
    setIsExpanded(true);
  };

  return (
    <Stack space={stacks.spacing_75} testID="help-actions">
      {shown.map((action, index) => (
        <HelpAction
          key={action.id}
          action={action}
          onPress={() => open(action, index)}
          testID={`help-action-${action.id}`}
        />
      ))}
      {shown.length < actions.length && (
        <Columns alignX="left">
          <LinkButton
            label={t('actions.showAll')}
            rightIcon={<PlusIcon width={PLUS_SIZE} height={PLUS_SIZE} />}
            onPress={showAll}
            testID="show-all-actions"
          />
        </Columns>
      )}
    </Stack>
  );
}
