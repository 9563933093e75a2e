/*
 * Supplies the texts, the delete call and the analytics for `RemoveCardSheets`, which runs the
 * steps itself. When the removal fails, the error comes back to `getErrorTexts`, which sorts it
 * into a reason and picks the matching texts. The screen stays in charge of opening the sheets and
 * reacting to the result through the ref and callbacks passed on here.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { MultiCardAction, MultiCardModalCta } from '@qvo/analytics/eventValues';

import { RemoveCardSheets, type RemoveCardSheetsProps } from './RemoveCardSheets';
import { getRemoveCardFailureReason, useHandleRemoveCard } from './useHandleRemoveCard';

const { MultiCardErrorModalClickedAnalyticsEvent, MultiCardErrorModalViewedAnalyticsEvent } =
  AnalyticsV2.MultiCardsEvents;
const { REMOVE_BACKUP } = MultiCardAction;

/**
 * Indexed by the result of `getRemoveCardFailureReason`, so a new reason needs an entry here and a
 * '.title' and '.body' under its prefix.
 */
const errorKeys = {
  RATE_LIMIT: 'removeCard.rateLimitErrorModal',
  GENERIC: 'removeCard.genericErrorModal',
};

interface Props extends Pick<
  RemoveCardSheetsProps,
  'ref' | 'card' | 'onAnswer' | 'onRemovingChange' | 'onRemoved'
> {
  /** Says "default card" instead of "primary card". */
  isDefaultCardLabel?: boolean;
}

/** Removes any card but the default one. */
export function RemoveBackupCardSheets({ isDefaultCardLabel, ...props }: Props) {
  const { t } = useTranslation('multiCards');
  const { logEvent } = useAnalytics();
  const { handleRemoveCard } = useHandleRemoveCard();

  // A rate limit, for example, reads 'removeCard.rateLimitErrorModal.title' and the '.body' beside
  // it. The button text is the same for both reasons.
  const getErrorTexts = (error: unknown) => {
    const key = errorKeys[getRemoveCardFailureReason(error)];
    return { title: t(`${key}.title`), message: t(`${key}.body`), ctaText: t('errorModalCTA') };
  };
  const logErrorShown = () =>
    void logEvent(MultiCardErrorModalViewedAnalyticsEvent({ object_name: REMOVE_BACKUP }));
  const logErrorPress = () =>
    void logEvent(
      MultiCardErrorModalClickedAnalyticsEvent({
        object_name: MultiCardModalCta.PRIMARY_CTA,
        action: REMOVE_BACKUP,
      }),
    );

  // `props` is spread first, so nothing in it can replace the texts and handlers set here.
  return (
    <RemoveCardSheets
      {...props}
      confirmation={{
        title: t('removeCard.confirmModal.title'),
        message: t(`removeCard.confirmModal.${isDefaultCardLabel ? 'bodyDefault' : 'body'}`),
        ctaText: t('removeCard.confirmModal.primaryCta'),
        secondaryCtaText: t('removeCard.confirmModal.secondaryCta'),
      }}
      remove={handleRemoveCard}
      getErrorTexts={getErrorTexts}
      onErrorShown={logErrorShown}
      onErrorPress={logErrorPress}
    />
  );
}
