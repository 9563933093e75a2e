/**
 * Defines what the app asks of the survey service. `SurveyState` is both an object of values and
 * the union of those values, so a new entry widens the type too.
 */
export const SurveyState = { NO_SURVEY: 'NO_SURVEY', READY: 'READY' } as const;
export type SurveyState = (typeof SurveyState)[keyof typeof SurveyState];

/** No call throws: an adapter logs its failures (see `withoutThrowing`). */
export interface SprigService {
  configure(environmentId: string): void;
  setUserIdentifier(userId: string): void;
  logout(): void;
  setVisitorAttributes(attributes: Record<string, unknown>): void;
  trackWithProperties(
    event: string,
    userId: null,
    partnerAnonymousId: null,
    properties: Record<string, unknown>,
    onSurveyState: (state: SurveyState) => void,
  ): void;
  presentSurvey(): void;
}
