interface Situation {
  /** The property comes from the service's records. */
  isPrefilled: boolean;
  isExperienceOn: boolean;
  /** It was one of several that the renter could choose from. */
  isMultiMatch: boolean;
  hasUnits: boolean;
}

interface TextKeys {
  title: string;
  subtitle?: string;
}

const improved = (key: string) => `onboardingBillConnectOptimizations.${key}`;

/** The texts over the units, as keys. */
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

interface OtherWay extends Pick<Situation, 'isPrefilled' | 'isExperienceOn' | 'isMultiMatch'> {
  isEmbed: boolean;
  /** The units are known, and there are none. */
  hasNoUnits: boolean;
}

/** What stands below the main button for renters who do not find their unit. */
export function getOtherWay(situation: OtherWay): 'search-again' | 'get-help' | undefined {
  const { isEmbed, isPrefilled, isExperienceOn, isMultiMatch, hasNoUnits } = situation;
  if (isEmbed) return undefined;
  if (isExperienceOn && isPrefilled) {
    return isMultiMatch && hasNoUnits ? undefined : 'search-again';
  }
  return hasNoUnits ? undefined : 'get-help';
}
