import { leaveForFourMinutes, pressHardwareBack, type App } from '../renderApp';
import { json, toPattern, type Line } from '../server';
import type { Step } from './steps';

/** Something that goes wrong during the user's first attempt. */
export interface Fault {
  name: string;
  line?: Line;
  taps?: number;
  after?: { step: number; interrupt: (app: App) => Promise<void> };
  /** The user can get through without trying again. */
  isHarmless?: boolean;
  /** After the first attempt, the user leaves the form and opens it again. */
  reopens?: boolean;
  /** The app cannot know the outcome, or is no longer there to show it. */
  hidesOutcome?: boolean;
}

/** The nth request of a name, counted from 1. The name may be a pattern, as in `answers`. */
export interface Request {
  name: string;
  nth: number;
}

const offline = () => Promise.reject(new TypeError('Network request failed'));

const slowLine =
  (ms: number): Line =>
  async (_, send) => {
    const response = await send();
    await new Promise((resolve) => setTimeout(resolve, ms));
    return response;
  };

/** Applies `at` to one request, and `afterward` to all that follow it. */
function lineFor(request: Request, at: Line, afterward?: Line): Line {
  let seen = 0;
  return (name, send) => {
    if (seen >= request.nth) return afterward ? afterward(name, send) : send();
    return toPattern(request.name).test(name) && ++seen === request.nth ? at(name, send) : send();
  };
}

const label = ({ name, nth }: Request) => `${name} #${nth}`;
const loseResponse: Line = (_, send) => send().then(offline);

export const doubleTaps: Fault = { name: 'double taps', taps: 2, isHarmless: true };

export const slowRequests: Fault = {
  name: '3 s on each request',
  line: slowLine(3_000),
  isHarmless: true,
};

export const neverArrives = (request: Request): Fault => ({
  name: `${label(request)} never arrives`,
  line: lineFor(request, offline),
});

export const isRefused = (request: Request): Fault => ({
  name: `${label(request)} is refused`,
  line: lineFor(request, async () =>
    json({ ok: false, error: { code: 'G20000', message: 'Internal error.' } }, 500),
  ),
});

export const losesResponse = (request: Request): Fault => ({
  name: `${label(request)} loses its response`,
  line: lineFor(request, loseResponse),
});

export const losesConnection = (request: Request): Fault => ({
  name: `${label(request)} loses its response and the network stays down`,
  line: lineFor(request, loseResponse, offline),
  hidesOutcome: true,
});

const OUTAGE_MS = 5_000;

/** Gone long enough to fail the read-back too, and there again when the user opens the form anew. */
export function losesConnectionForAWhile(request: Request): Fault {
  let isBackAt = Infinity;
  const lose: Line = (name, send) => {
    isBackAt = Date.now() + OUTAGE_MS;
    return loseResponse(name, send);
  };
  return {
    name: `${label(request)} loses its response and the network is down for 5 s`,
    line: lineFor(request, lose, (_, send) => (Date.now() < isBackAt ? offline() : send())),
    reopens: true,
    hidesOutcome: true,
  };
}

/** The line is slow, so that the interruption meets the step's requests in flight. */
const interruption =
  (name: string, interrupt: (app: App) => Promise<void>, traits?: Partial<Fault>) =>
  (step: Step, index: number): Fault => ({
    name: `${name} after step ${index + 1} (${step.name})`,
    line: slowLine(600),
    after: { step: index, interrupt },
    ...traits,
  });

export const backAfter = interruption('Back', pressHardwareBack);
export const restartAfter = interruption('restart', (app) => app.restart(), { hidesOutcome: true });
export const awayAfter = interruption('four minutes away', leaveForFourMinutes, {
  isHarmless: true,
});
