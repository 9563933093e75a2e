import { FLOWS_PREFIX, ONBOARDING_ROOT, ProductFlow } from '@qvo/navigation/types';

import { AnalyticsScreenTracking } from './AnalyticsScreenTracking';
import { PATH_TO_SCREEN_MAP, type ScreenMap } from './pathToScreenMap';

const SPLIT_RENT_ROOT = `${FLOWS_PREFIX}${ProductFlow.SPLIT_RENT}`;

/** The onboarding screens are also served below the split-rent flow, under the same names. */
const SPLIT_RENT_SCREEN_MAP: ScreenMap = Object.fromEntries(
  Object.entries(PATH_TO_SCREEN_MAP)
    .filter(([path]) => path.startsWith(`${ONBOARDING_ROOT}/`))
    .map(([path, view]) => [SPLIT_RENT_ROOT + path.slice(ONBOARDING_ROOT.length), view]),
);

export function SplitRentAnalyticsScreenTracking() {
  return <AnalyticsScreenTracking screenMap={SPLIT_RENT_SCREEN_MAP} />;
}
