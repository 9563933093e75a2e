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

it.each([
  ['?portalUrl=https://evil.example', ''],
  ['?a=1&portalUrl=https://evil.example&b=%20#end', '?a=1&b=%20#end'],
  ['?portal%55rl=https://evil.example&a=1', '?a=1'],
  ['?a=%zz%26portal%2555rl%3Dhttps://evil.example', ''],
  ['?a=portalUrl&myportalUrl=1', '?a=portalUrl&myportalUrl=1'],
])('lets no link name the page of a rent portal: %s', (query, kept) => {
  const portal = 'orva://orva-vozezare/dda-portal';
  expect(redirectSystemPath({ path: portal + query })).toBe(portal + kept);
});
