/*
 * Draws a consent checkbox beside a sentence whose agreement names are links. The sentence is
 * assembled twice from the same pieces, once as a string for screen readers and once as elements,
 * so that both say the same. The box registers under the name "checkbox", the field that
 * ConsentForm declares, and must be rendered inside that form.
 */
import { Analytics } from '@varno/analytics';
import { Fragment } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OrvaFundsEducationEvents } from '@qvo/analytics/eventValues';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Checkbox } from '@qvo/design-system/forms/Checkbox';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';

const { stacks } = getTheme().spacing;

interface Props {
  agreements: AgreementContent[];
  /** The sentence up to the first link. */
  lead: string;
  /** The separator before each link after the first. */
  getSeparator: (index: number) => string;
  /**
   * Text after the last link, such as closing punctuation.
   */
  end: string;
}

/** The consent checkbox, next to a sentence in which each agreement is a link. */
export function AgreementsCheckboxField({ agreements, lead, getSeparator, end }: Props) {
  const { logEvent } = useAnalytics();

  // Logs each press with the state the checkbox passes along.
  const logPress = (state: boolean) =>
    void logEvent(Analytics.Events.ORVA_FUNDS_HELP_CLICKED, {
      object_name: OrvaFundsEducationEvents.ORVA_FUNDS_TC_CHECK,
      state,
    });

  // Joins each name with the separator before it: names A, B and C with separators ", " and " and
  // " become "A, B and C". Index 0 gets none, as lead comes before it.
  const names = agreements.map(({ name }, index) => (index > 0 ? getSeparator(index) : '') + name);
  // Links are keyed by agreement type, so a type may appear only once in the list.
  return (
    <Columns space={stacks.spacing_75}>
      <Box>
        <Checkbox
          name="checkbox"
          accessibilityLabel={lead + names.join('') + end}
          testID="wallet-agreements-checkbox"
          onPress={logPress}
        />
      </Box>
      <Column>
        <Typography type="body.md">
          {lead}
          {agreements.map(({ type, name, onPress }, index) => (
            <Fragment key={type}>
              {index > 0 && getSeparator(index)}
              <LinkText inline type="body.md" onPress={onPress}>
                {name}
              </LinkText>
            </Fragment>
          ))}
          {end}
        </Typography>
      </Column>
    </Columns>
  );
}
