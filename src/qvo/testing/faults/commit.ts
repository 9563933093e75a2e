import { closeApp, renderApp, wait, type App } from '../renderApp';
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

/** Takes the steps until one is not on offer, and says whether all were. */
export async function take(app: App, steps: Flow['steps']) {
  for (const step of steps) {
    for (let ms = 0; ms < PATIENCE_MS && !step.find(app); ms += POLL_MS) await wait(POLL_MS);
    if (!step.find(app)) return false;
    step.find(app)!(1);
    await wait(POLL_MS);
  }
  return true;
}

interface Visit {
  /** The reads that are lost for good. */
  fails?: (name: string) => boolean;
  /** What the user does on the page that commits, before the press. */
  onPage?: (app: App) => Promise<void>;
}

/** Walks to the press that commits, and makes it. */
export async function commit(flow: Flow, { fails = () => false, onPage }: Visit = {}) {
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

  const index = flow.steps.findIndex(({ confirms }) => confirms);
  const confirming = flow.steps[index]!;
  let page: string | undefined;
  if (await take(app, flow.steps.slice(0, index))) {
    for (let ms = 0; ms < PATIENCE_MS && !confirming.find(app); ms += POLL_MS) await wait(POLL_MS);
    await wait(SETTLE_MS);
    if (confirming.find(app)) {
      page = withoutNews(readScreen());
      await onPage?.(app);
      await take(app, [confirming]);
    }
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
    reads: [...reads],
  };
}
