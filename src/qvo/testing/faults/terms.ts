import { fireEvent, screen } from '@testing-library/react-native';

import { closeApp, pressHardwareBack, renderApp, wait, type App } from '../renderApp';
import { readScreen, type Flow } from './walk';

const POLL_MS = 250;
const PATIENCE_MS = 12_000;
const SETTLE_MS = 3_000;

/** Without these there is an error page instead of the app. */
const isOfStart = (name: string) =>
  /session|sticky-flags|experiment-context|^GET \/account(\/(flow\/onboarding|onboarding\/status|(product-)?eligibility))?$/.test(
    name,
  );
const isRead = (name: string) => name.startsWith('GET ') && !isOfStart(name);
/** New ones are made for each visit. */
const withoutNewIds = (text: string) => text.replace(/_[0-9a-f]{8}-[0-9a-f]{4}(?![0-9a-f])/g, '_*');
/** It says when the rent was posted, which nobody agrees to. */
const withoutNews = (text: string) => text.replace(/Updated by your property[^|]*\| /, '');

const offline = () => Promise.reject(new TypeError('Network request failed'));

async function findDeadLinks(app: App) {
  const dead: string[] = [];
  for (let index = 0; index < screen.queryAllByRole('link').length; index++) {
    const before = app.getUrl();
    fireEvent.press(screen.getAllByRole('link')[index]!);
    await wait(1_000);
    if (app.getUrl() === before) dead.push(String(index + 1));
    else await pressHardwareBack();
  }
  return dead;
}

/** Walks to the press that commits, and makes it, while the reads that `fails` names are lost. */
async function commit(flow: Flow, fails: (name: string) => boolean, opensLinks = false) {
  const reads = new Set<string>();
  const app = await renderApp({
    ...flow.start,
    beforeLaunch: (server) =>
      server.setLine((path, send) => {
        const name = withoutNewIds(path);
        if (!isRead(name)) return send();
        reads.add(name);
        return fails(name) ? offline() : send();
      }),
  });

  let page: string | undefined;
  let deadLinks: string[] = [];
  for (const step of flow.steps) {
    for (let ms = 0; ms < PATIENCE_MS && !step.find(app); ms += POLL_MS) await wait(POLL_MS);
    if (step.confirms) await wait(SETTLE_MS);
    if (!step.find(app)) break;
    if (step.confirms) {
      page = withoutNews(readScreen());
      if (opensLinks) deadLinks = await findDeadLinks(app);
    }
    step.find(app)?.(1);
    await wait(POLL_MS);
    if (page !== undefined) break;
  }
  await wait(SETTLE_MS);
  const requests = app.requestsTo(flow.request).map(({ body }) => body);
  const bodies = [...app.sent('/account/agreements'), ...requests];
  await closeApp();
  jest.clearAllMocks();
  return {
    page,
    sent: requests.length > 0,
    bodies: withoutNewIds(JSON.stringify(bodies)),
    deadLinks,
    reads: [...reads],
  };
}

/**
 * Loses the flow's reads for good. If the request still goes out, the page and the request have to
 * be those of a healthy line, or somebody agrees to what they cannot see.
 */
export async function findUnseenTerms(flow: Flow, isLong: boolean): Promise<string[]> {
  const whole = await commit(flow, () => false);
  if (!whole.sent) return ['a healthy line sends nothing'];
  const problems: string[] = [];

  const check = async (fault: string, fails: (name: string) => boolean) => {
    const broken = await commit(flow, fails);
    if (!broken.sent) return;
    if (broken.page !== whole.page) problems.push(`without ${fault}, commits to: ${broken.page}`);
    if (broken.bodies !== whole.bodies) problems.push(`without ${fault}, sends: ${broken.bodies}`);
    if (!/agreements/.test(fault)) return;
    const { deadLinks } = await commit(flow, fails, true);
    if (deadLinks.length > 0) problems.push(`without ${fault}, link ${deadLinks.join()} is dead`);
  };

  if (isLong) for (const read of whole.reads) await check(read, (name) => name === read);
  else await check('every read', () => true);
  return problems;
}
