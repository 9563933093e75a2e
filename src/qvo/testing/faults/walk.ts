import { isHiddenFromAccessibility, screen } from '@testing-library/react-native';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { formatDollarAmount } from '@qvo/utils/money';

import {
  closeApp,
  leaveForFourMinutes,
  pressHardwareBack,
  renderApp,
  wait,
  type App,
  type Options,
} from '../renderApp';
import { toPattern } from '../server';
import type { Fault, Request } from './faults';
import type { Step } from './steps';

/** A way through the app that moves money, or commits the user to something, exactly once. */
export interface Flow {
  name: string;
  start: Options;
  /** From the start to the last tap. The user repeats them after a restart. */
  steps: Step[];
  /** The request that does it, named as in `answers`. */
  request: string;
  /** Reads a running total from the server: cents, or a count if no money moves. */
  total: (app: App) => number;
  /** By how much the total must change. */
  change: number;
  /** The amount on the screen at the confirming step, if not the change. `null` for no amount. */
  shows?: string | null;
  success: string | RegExp | ((app: App) => boolean);
  /** False for a press whose page states no terms, such as a removal. */
  statesTerms?: boolean;
  /** Buttons of the confirming page that open a form, each with the steps that return from it. */
  sideWays?: Step[][];
  /** Doing it again is a valid second transaction, such as another deposit. */
  isRepeatable?: boolean;
}

/** What a press says that sent nothing, since it found an earlier attempt done. */
const EARLIER_DONE = /^Your earlier \w+ of \S+ went through/;

const POLL_MS = 250;
/** Sign-in has ended by then, even on a slow line. */
const SLOW_START_MS = 5_000;
/** How long the user waits for a button or an outcome. */
const PATIENCE_MS = 40_000;
/** The user stops waiting once nothing has been loading for this long. */
const IDLE_MS = 6_000;

export const readScreen = () =>
  screen
    .queryAllByText(/\S/)
    .flatMap(({ children }) => children.filter((child) => typeof child === 'string').join(''))
    .join(' | ');

export const isSpinning = () =>
  screen
    .UNSAFE_queryAllByType(LoadingSpinner)
    .some((spinner) => !isHiddenFromAccessibility(spinner));

/**
 * Walks a flow as a patient user does: once under the fault, and then, until it is done, again from
 * where they got stuck and once more after a restart. Returns what went wrong, and the requests.
 */
export async function walk(flow: Flow, fault: Fault) {
  const problems: string[] = [];
  const requests: Request[] = [];
  const shows = flow.shows === undefined ? formatDollarAmount(Math.abs(flow.change)) : flow.shows;
  const confirmIndex = flow.steps.findIndex(({ confirms }) => confirms);
  let activeFault: Fault | undefined = fault;
  let shownAtConfirm = '';
  let getChange = () => 0;

  const app = await renderApp({
    ...flow.start,
    beforeLaunch: (server) =>
      server.setLine((name, send) => {
        requests.push({ name, nth: requests.filter((sent) => sent.name === name).length + 1 });
        const deliver = () => {
          if (toPattern(flow.request).test(name) && getChange() === flow.change) {
            problems.push(`sent ${name} again after it had gone through`);
          }
          return send();
        };
        return activeFault?.line?.(name, deliver) ?? deliver();
      }),
  });
  if (fault.line) await wait(SLOW_START_MS);
  const totalAtStart = flow.total(app);
  getChange = () => flow.total(app) - totalAtStart;

  const isDone = () => getChange() === flow.change;
  const isSuccessShown = () =>
    typeof flow.success === 'function'
      ? flow.success(app)
      : [flow.success, EARLIER_DONE].some((text) => screen.queryAllByText(text).length > 0);
  const report = (problem: string) =>
    problems.push(`${problem} at ${app.getPath()}: ${readScreen().slice(-300)}`);

  async function waitFor(isReady: () => unknown) {
    let idleMs = 0;
    for (let ms = 0; ms < PATIENCE_MS && idleMs < IDLE_MS; ms += POLL_MS) {
      if (isReady()) return true;
      const sent = requests.length;
      await wait(POLL_MS);
      idleMs = requests.length > sent || isSpinning() ? 0 : idleMs + POLL_MS;
    }
    return Boolean(isReady());
  }

  /** Returns the step at which the user would pick up again. */
  async function attempt(from: number): Promise<number> {
    const wasDone = isDone();
    let next = from;
    while (next < flow.steps.length) {
      await waitFor(() => flow.steps[next]!.find(app));
      // Earlier attempts can leave steps done, such as a card that is already added.
      const index = flow.steps.findIndex(
        (step, at) => (at === next || (at > next && !activeFault)) && step.find(app),
      );
      const step = flow.steps[index];
      if (!step) break;
      if (step.confirms) shownAtConfirm = readScreen();
      step.find(app)?.(activeFault?.taps ?? 1);
      next = index + 1;
      await wait(POLL_MS);
      if (activeFault?.after?.step === index) await activeFault.after.interrupt(app);
    }
    const hasEnded = await waitFor(isSuccessShown);

    if (!hasEnded && isSpinning()) report('keeps spinning');
    if (hasEnded && !isDone()) report(`shows success with a change of ${getChange()}`);
    if (isDone() && !wasDone) {
      if (!hasEnded && !activeFault?.hidesOutcome) report('went through but shows no success');
      if (shows && !shownAtConfirm.includes(shows)) {
        problems.push(`took ${shows} but showed: ${shownAtConfirm}`);
      }
    }
    return Math.min(next, confirmIndex);
  }

  const resumeAt = await attempt(0);
  const firstRequests = [...requests];
  if (fault.isHarmless && !isDone()) report('did not get through');
  const wasRestarted = Boolean(fault.after && fault.hidesOutcome);
  activeFault = undefined;

  if (fault.reopens && !isSuccessShown()) {
    await wait(SLOW_START_MS);
    await pressHardwareBack();
    await pressHardwareBack();
    await attempt(0);
  }
  if (!isSuccessShown() && !wasRestarted) {
    if (!flow.steps[resumeAt]?.find(app)) await leaveForFourMinutes();
    await attempt(resumeAt);
  }
  if (!isSuccessShown() && !(isDone() && flow.isRepeatable)) {
    if (!wasRestarted) await app.restart();
    await attempt(0);
  }
  if (!isDone()) report(`ends with a change of ${getChange()} instead of ${flow.change}`);

  await closeApp();
  // Recorded mock calls hold on to every rendered tree, and a flow takes a hundred walks.
  jest.clearAllMocks();
  return {
    problems: problems.map((problem) => `${fault.name}: ${problem}`),
    requests: firstRequests,
  };
}
