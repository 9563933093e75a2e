import { linkServiceHosts } from '@qvo/config/settings';

import { redirectSystemPath } from './redirectSystemPath';

jest.mock('@qvo/services/device/device', () => ({
  device: { manifest: { schemes: ['orva', 'orva-test'] } },
}));

it.each([
  ['orva://payments?id=1', 'orva://payments?id=1'],
  ['orva-test://payments', 'orva-test://payments'],
  ['ORVA://payments', '/'],
  ['https://www.orva.example/payments', '/'],
  ...linkServiceHosts.map((host) => [`https://${host}/x?y=1`, '']),
  [`orva://payments?from=${linkServiceHosts[0]}`, ''],
])('opens %s as %p', (path, opened) => {
  expect(redirectSystemPath({ path: path! })).toBe(opened);
});
