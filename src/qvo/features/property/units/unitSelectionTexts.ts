interface Situation {
  /** The property came from the resident prefill. */
  isPrefilled: boolean;
  isExperienceOn: boolean;
  /** The renter picked it from several prefilled matches. */
  isMultiMatch: boolean;
  hasUnits: boolean;
}

interface TextKeys {
  title: string;
  subtitle?: string;
}

const improved = (key: string) => `onboardingBillConnectOptimizations.${key}`;

export function getUnitSelectionTexts({
  isPrefilled,
  isExperienceOn,
  isMultiMatch,
  hasUnits,
}: Situation): TextKeys {
  const form = hasUnits ? 'hasUnits' : 'noUnits';
  if (isPrefilled && isExperienceOn) {
    return isMultiMatch
      ? { title: improved(`multiMatch.title.${form}`) }
      : {
          title: improved('singleMatch.title'),
          subtitle: improved(`singleMatch.subtitle.${form}`),
        };
  }
  if (isPrefilled) return { title: 'prefilled.title' };
  return {
    title: 'title',
    subtitle: isExperienceOn ? improved('noPrefilledMatch.subtitle') : undefined,
  };
}

interface SecondaryActionInputs extends Pick<
  Situation,
  'isPrefilled' | 'isExperienceOn' | 'isMultiMatch'
> {
  isEmbed: boolean;
  /** The unit list has loaded and is empty. */
  hasNoUnits: boolean;
}

/** The secondary action for renters who can't find their unit. */
export function getSecondaryAction(
  situation: SecondaryActionInputs,
): 'search-again' | 'get-help' | undefined {
  const { isEmbed, isPrefilled, isExperienceOn, isMultiMatch, hasNoUnits } = situation;
  if (isEmbed) return undefined;
  if (isExperienceOn && isPrefilled) {
    return isMultiMatch && hasNoUnits ? undefined : 'search-again';
  }
  return hasNoUnits ? undefined : 'get-help';
}
