import { screen } from '@testing-library/react-native';

import { readScreen } from '@qvo/testing/faults/walk';
import { closeApp, renderApp, wait, type Options } from '@qvo/testing/renderApp';
import type { Line } from '@qvo/testing/server';

interface Page extends Options {
  who: string;
  phone: string;
}

const pages: Page[] = [
  { who: 'renter, home', phone: '2125550100' },
  { who: 'renter, payment', phone: '2125550100', url: '/payments/make-payment' },
  { who: 'rent paid, activity', phone: '2135550103', url: '/activity' },
  { who: 'pays the whole rent, home', phone: '2125550118' },
  { who: 'portal rent by card, home', phone: '2135550107' },
  { who: 'portal rent from the bank account, home', phone: '2135550108' },
  { who: 'landlord changed the rent, home', phone: '2125550109' },
  { who: 'suspended, home', phone: '2135550111' },
  { who: 'two bills, bills tab', phone: '5125550110', url: '/bills' },
  { who: 'bill by virtual card, bills tab', phone: '5125550112', url: '/bills' },
  { who: 'move-in loan, home', phone: '9195550120' },
  { who: 'three cards, payment methods', phone: '5125550100', url: '/payments/payment-methods' },
  { who: 'renter, rent settings', phone: '8085550100', url: '/rent-payment' },
  { who: 'renter, membership', phone: '8085550100', url: '/membership' },
  { who: 'approved for rent, next step', phone: '2125550105' },
];

/** Long enough for three tries. */
const HEALED_MS = 20_000;
const TIME_LIMIT_MS = 60 * 60_000;

const isRead = (name: string) =>
  name.startsWith('GET ') && !/session|sticky-flags|experiment-context/.test(name);
/** Without these there is an error page instead of the page itself. */
const isOfStart = (name: string) => /^GET \/account(\/(flow\/onboarding|eligibility))?$/.test(name);

const offline = () => Promise.reject(new TypeError('Network request failed'));
const failOnce = (fails: (name: string) => boolean): Line => {
  const failed = new Set<string>();
  return (name, send) => {
    if (!fails(name) || failed.has(name)) return send();
    failed.add(name);
    return offline();
  };
};
const failAlways =
  (fails: (name: string) => boolean): Line =>
  (name, send) =>
    fails(name) ? offline() : send();

/** Amounts, shares, dates and states: what a reader would take for a fact. */
const FACTS =
  /-?\$[\d,]+(\.\d\d)?|\d+(\.\d+)?%|\b(Jan|Feb|Mar|Apr|May|Jun|Jul|Aug|Sep|Oct|Nov|Dec)[a-z]* \d+|(?<=\| )(On|Off)(?= \|)|undefined|null|NaN|Invalid/g;
const factsOf = (text: string) => new Set(text.match(FACTS));

const countDisabled = () =>
  screen.root.findAll(
    ({ type, props }) => typeof type === 'string' && props.accessibilityState?.disabled === true,
  ).length;

async function visit({ who, ...page }: Page, line?: Line) {
  const reads = new Set<string>();
  const app = await renderApp({
    ...page,
    beforeLaunch: (server) =>
      server.setLine((name, send) => {
        if (isRead(name)) reads.add(name);
        return line ? line(name, send) : send();
      }),
  });
  await wait(HEALED_MS);
  const seen = { path: app.getPath(), text: readScreen(), disabled: countDisabled() };
  await closeApp();
  jest.clearAllMocks();
  return { ...seen, reads: [...reads] };
}

/** `npm test` fails all reads of a page together, `npm run test:faults` also each by itself. */
test.each(pages)(
  'tells no lies about what it could not read: $who',
  async (page) => {
    const whole = await visit(page);
    const problems: string[] = [];

    const check = async (fault: string, fails: (name: string) => boolean) => {
      const healed = await visit(page, failOnce(fails));
      if (healed.text !== whole.text) {
        problems.push(`${fault} failed once: ${healed.path} reads ${healed.text}`);
      }
      const broken = await visit(page, failAlways(fails));
      const facts = factsOf(whole.text);
      const lies = [...factsOf(broken.text)].filter((fact) => !facts.has(fact));
      if (lies.length) {
        problems.push(
          `${fault} keeps failing: ${lies.join(', ')} in ${broken.path}: ${broken.text}`,
        );
      }
      if (broken.path === whole.path && broken.disabled > whole.disabled) {
        problems.push(
          `${fault} keeps failing: a disabled button in ${broken.path}: ${broken.text}`,
        );
      }
    };

    await check('every read', (name) => isRead(name) && !isOfStart(name));
    if (process.env.ALL_FAULTS) {
      for (const read of whole.reads) await check(read, (name) => name === read);
    }
    expect(problems).toEqual([]);
  },
  TIME_LIMIT_MS,
);
