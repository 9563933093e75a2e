/*
 * Records survey calls and answers from a state that can be set, on the web and, through the
 * native module's re-export, on phones.
 */
import { recordCall } from '@qvo/analytics/recorder';

import { SurveyState, type SprigService } from './contract';

/** Lets a test decide whether a survey is waiting. */
export const sprigStandIn = { surveyState: SurveyState.NO_SURVEY as SurveyState };

const record =
  (call: string) =>
  (...args: unknown[]) =>
    recordCall('sprig', call, ...args);

export const sprig: SprigService = {
  configure: record('configure'),
  setUserIdentifier: record('setUserIdentifier'),
  logout: record('logout'),
  setVisitorAttributes: record('setVisitorAttributes'),
  trackWithProperties: (event, _userId, _partnerAnonymousId, properties, onSurveyState) => {
    recordCall('sprig', 'trackWithProperties', event, properties);
    // Called before `trackWithProperties` returns, with the state of that moment: NO_SURVEY unless
    // it was changed.
    onSurveyState(sprigStandIn.surveyState);
  },
  presentSurvey: record('presentSurvey'),
};
