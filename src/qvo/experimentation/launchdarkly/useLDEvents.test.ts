/*
 * Checks that a flag's answer and its reason are flattened into simple analytics properties, with
 * null and objects turned into text.
 */
import { toExposureProperties } from './useLDEvents';

const device = { kind: 'device', key: 'd' };

it.each([
  [true, true],
  [3, 3],
  [null, 'null'],
  [{ limit: 5 }, '{"limit":5}'],
])('reports the answer %j in a form that analytics can hold', (value, variant) => {
  // A false inExperiment must still be reported, not dropped as if absent.
  const reason = { kind: 'RULE_MATCH', inExperiment: false };

  expect(toExposureProperties(device, 'flag', { value, reason })).toStrictEqual({
    flagKey: 'flag',
    variant,
    device_context_attributes: '{"kind":"device","key":"d"}',
    reason: 'RULE_MATCH',
    inExperiment: false,
  });
});
