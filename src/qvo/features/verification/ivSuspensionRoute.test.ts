/*
 * Checks the route for each status as a table, including statuses without an id and an entirely
 * empty one.
 */
import { getIVSuspensionRoute, type SuspensionStatus } from './ivSuspensionRoute';

it.each<[SuspensionStatus, string]>([
  [{ instruction: 'PENDING', verificationId: 'v-1' }, '/about v-1'],
  [{ instruction: 'PENDING' }, '/error'],
  [{ instruction: 'NEEDS_FURTHER_VERIFICATION', verificationId: 'v-1' }, '/bank-link v-1'],
  [{ instruction: 'RESUBMIT' }, '/error'],
  [{ instruction: 'IN_PROGRESS', verificationId: 'v-1' }, '/manual-review'],
  [{ instruction: 'MANUAL_REVIEW' }, '/manual-review'],
  [{ instruction: 'EVALUATION_COMPLETED', terminalStatus: 'APPROVED' }, '/approved'],
  [{ instruction: 'EVALUATION_COMPLETED' }, '/manual-review'],
  [{ instruction: 'EXPIRED', verificationId: 'v-1' }, '/expired'],
  [{ instruction: 'ERROR_STATE', verificationId: 'v-1' }, '/error v-1'],
  [{}, '/error'],
])('maps %j to %s', (status, expected) => {
  const { pathname, params } = getIVSuspensionRoute(status);
  // Path and id are joined into one string to compare, such as "/iv-suspension/about v-1". Without
  // params the join leaves a trailing space, which trim removes.
  expect([pathname, params?.verificationId].join(' ').trim()).toBe(`/iv-suspension${expected}`);
});
