/*
 * Turns a matched service-issue result into props for one of two tiles, pairing each action with
 * its button props.
 */
import { ServiceIssue } from './ServiceIssue';
import { ServiceIssueLight } from './ServiceIssueLight';
import type { useServiceIssueTemplate } from './useServiceIssueTemplate';

/**
 * The two omitted fields are not for display, so the caller has to handle them.
 */
type Props = Omit<ReturnType<typeof useServiceIssueTemplate>, 'sideEffects' | 'fireViewAnalytics'>;

/** Renders the result of `useServiceIssueTemplate` as the regular or the light tile. */
export function HomeServiceIssue({
  useLightVariant,
  translationKeys,
  translationNamespace,
  translationOptions,
  leftCtaAction,
  rightCtaAction,
  leftButtonProps,
  rightButtonProps,
}: Props) {
  const Tile = useLightVariant ? ServiceIssueLight : ServiceIssue;
  // Without an action the CTA stays undefined. Button props are spread last, so a `type` in
  // `rightButtonProps` replaces `minimal`.
  return (
    <Tile
      translationKeys={translationKeys}
      translationNamespace={translationNamespace}
      translationOptions={translationOptions}
      leftCTA={leftCtaAction && { onPress: leftCtaAction, ...leftButtonProps }}
      rightCTA={rightCtaAction && { onPress: rightCtaAction, type: 'minimal', ...rightButtonProps }}
      testID="service-issue"
    />
  );
}
