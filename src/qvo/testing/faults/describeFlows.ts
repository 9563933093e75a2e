import { toPattern } from '../server';
import {
  awayAfter,
  backAfter,
  doubleTaps,
  isRefused,
  losesConnection,
  losesConnectionForAWhile,
  losesResponse,
  neverArrives,
  restartAfter,
  slowRequests,
  type Fault,
  type Request,
} from './faults';
import { findLostChoices } from './sideWays';
import { findUnseenTerms } from './terms';
import { walk, type Flow } from './walk';

/** Only stops a test that hangs. */
const TIME_LIMIT_MS = 30 * 60_000;

const isWrite = ({ name }: Request) => !name.startsWith('GET ');

function listAllFaults({ steps }: Flow, requests: Request[]): Fault[] {
  return [
    slowRequests,
    ...requests.map(neverArrives),
    ...requests
      .filter(isWrite)
      .flatMap((request) =>
        [isRefused, losesResponse, losesConnection, losesConnectionForAWhile].map((of) =>
          of(request),
        ),
      ),
    ...[backAfter, restartAfter, awayAfter].flatMap((after) => steps.map(after)),
  ];
}

/** The faults that can move money twice. */
function listWorstFaults({ request }: Flow, requests: Request[]): Fault[] {
  const deciding = requests.filter(({ name }) => toPattern(request).test(name)).at(-1)!;
  return [losesResponse, losesConnection, losesConnectionForAWhile].map((of) => of(deciding));
}

/**
 * Checks that the amount shown is the amount taken, that it is taken once and that the user is told
 * the true outcome. `npm test` tries the worst faults, `npm run test:faults` all of them.
 */
export function describeFlows(flows: Flow[]) {
  const only = process.env.ONLY_FAULT;
  const listFaults = process.env.ALL_FAULTS || only ? listAllFaults : listWorstFaults;

  test.each(flows)(
    '$name holds under faults',
    async (flow) => {
      const { problems, requests } = await walk(flow, doubleTaps);
      expect(problems).toEqual([]);

      for (const fault of listFaults(flow, requests)) {
        if (!new RegExp(only ?? '').test(fault.name)) continue;
        problems.push(...(await walk(flow, fault)).problems);
      }
      expect(problems).toEqual([]);
    },
    TIME_LIMIT_MS,
  );

  const withTerms = flows.filter(({ statesTerms = true }) => statesTerms);
  test.each(withTerms)(
    '$name commits to nothing unseen',
    async (flow) => {
      expect(await findUnseenTerms(flow, Boolean(process.env.ALL_FAULTS))).toEqual([]);
    },
    TIME_LIMIT_MS,
  );

  test.each(withTerms)(
    '$name survives a look at something else',
    async (flow) => {
      expect(await findLostChoices(flow, Boolean(process.env.ALL_FAULTS))).toEqual([]);
    },
    TIME_LIMIT_MS,
  );
}
