/*
 * Shows the name and card inputs of a card form, with an optional note on fees beneath them. A
 * change in the card control first reports the start of typing to analytics and then goes to the
 * handler from `useAddCardForm`. Presses go up to the parent under the field's analytics name.
 */
import { Analytics } from '@varno/analytics';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ChangeCardEvent } from '@qvo/analytics/eventValues';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

import { CardDetailsInputField } from './CardDetailsInputField';
import { useAddCardForm } from './useAddCardForm';

interface CardFieldsProps {
  /**
   * When it is missing or empty, no note is drawn.
   */
  feeDisclaimer?: string;
  /** Called with what analytics calls the field. */
  onPress: (element: string) => void;
}

/** Name and card, with what a payment by card costs. */
export function CardFields({ feeDisclaimer, onPress }: CardFieldsProps) {
  const { t } = useTranslation('addCard');
  const { handleCardChange } = useAddCardForm();
  const logFirstKeystroke = useFirstKeystrokeLog();

  return (
    <Stack space={1}>
      <TextField
        name="name"
        label={t('nameInputLabel')}
        testID="name-input"
        onPress={() => onPress(ChangeCardEvent.NAME_ON_CARD)}
      />
      <CardDetailsInputField
        name="card"
        testID="card-input"
        handleCardChange={(event) => {
          // Called on every change of the card control; the ref inside the hook lets only the
          // first call log.
          logFirstKeystroke();
          handleCardChange(event);
        }}
        onPress={(element) => onPress(element || ChangeCardEvent.CARD_INFO)}
      />
      {feeDisclaimer ? (
        <Typography type="label.sm" color="tokens.text.subdued" testID="add-card-fee-disclaimer">
          {feeDisclaimer}
        </Typography>
      ) : null}
    </Stack>
  );
}

function useFirstKeystrokeLog() {
  const { logEvent } = useAnalytics();
  // A ref instead of state, because nothing drawn depends on it. It lives as long as the mounted
  // component, so a form that is mounted again logs once more.
  const hasLogged = useRef(false);

  return () => {
    if (hasLogged.current) return;
    // Set before the log call, which is not awaited, so that a keystroke arriving in the meantime
    // does not log a second time.
    hasLogged.current = true;
    void logEvent(Analytics.Events.STARTED_TYPING_REGISTER_CARD);
  };
}
