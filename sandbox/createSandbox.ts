/*
 * Builds a local backend on one Hono app and returns it with its state and a reset. A request
 * meets CORS first, then, under ROOT or /sdk, the interceptor that records, delays or fails it,
 * and only then a page, an endpoint or a switch. Endpoints and switches share one state object, so
 * a switch changes what later calls answer. The order of registration matters, because Hono runs
 * matching middleware and handlers in the order they were added. Errors thrown on the way are
 * shaped into answers by one handler at the end.
 */
import { Hono, type MiddlewareHandler } from 'hono';
import { cors } from 'hono/cors';

import { ApiError } from './errors';
import { memoryIdentity, type Identity } from './identity';
import { joinUnique } from './joinUnique';
import { serveBillerLogos } from './pages/billerLogos';
import { challengeEndPage, challengePage } from './pages/challenge';
import { developerPage, inbox } from './pages/developer';
import { serveDocuments } from './pages/documents';
import { virtualCardPage } from './pages/virtualCard';
import { accountHandlers } from './endpoints/account';
import { adminHandlers, switches } from './endpoints/admin';
import { accountStateSwitches } from './endpoints/accountStates';
import { billIssueHandlers, billIssueSwitches } from './endpoints/billIssues';
import { chargingHandlers, chargingSwitches } from './endpoints/charging';
import { billerHandlers } from './endpoints/billers';
import { billHandlers } from './endpoints/bills';
import { billsSignUpHandlers } from './endpoints/billsSignUp';
import { fundsHandlers, fundsSwitches } from './endpoints/funds';
import { linkHandlers } from './endpoints/links';
import { membershipHandlers, membershipSwitches } from './endpoints/membership';
import { oauthHandlers } from './endpoints/oauth';
import { offerHandlers } from './endpoints/offers';
import { partnerHandlers } from './endpoints/partner';
import { paymentHandlers } from './endpoints/payments';
import { portalBillHandlers, portalBillSwitches } from './endpoints/portalBills';
import { propertyHandlers } from './endpoints/properties';
import { sessionHandlers } from './endpoints/session';
import { settingsHandlers } from './endpoints/settings';
import { unusedHandlers } from './endpoints/unused';
import { verificationHandlers } from './endpoints/verification';
import { walletHandlers } from './endpoints/wallet';
import { emptyState, type SandboxState } from './state';
import { failure, ROOT, serveEndpoints, serveSwitch, type Handlers, type World } from './wire';
import { referralHandlers } from './endpoints/referrals';
import { relinkHandlers, relinkSwitches } from './endpoints/relink';
import { serveOutsideSites } from './pages/outsideSites';

/**
 * A single part satisfies only Partial<Handlers>; the annotation here requires the joined result
 * to fit the whole type.
 */
const handlers: Handlers = joinUnique(
  sessionHandlers,
  linkHandlers,
  accountHandlers,
  verificationHandlers,
  settingsHandlers,
  membershipHandlers,
  partnerHandlers,
  offerHandlers,
  propertyHandlers,
  billerHandlers,
  billHandlers,
  billsSignUpHandlers,
  paymentHandlers,
  chargingHandlers,
  billIssueHandlers,
  walletHandlers,
  fundsHandlers,
  portalBillHandlers,
  oauthHandlers,
  relinkHandlers,
  referralHandlers,
  adminHandlers,
  unusedHandlers,
);

/**
 * The reset switch is not in this list, because it needs the state of one particular sandbox;
 * createSandbox joins it in.
 */
const allSwitches = joinUnique(
  switches,
  accountStateSwitches,
  fundsSwitches,
  portalBillSwitches,
  chargingSwitches,
  billIssueSwitches,
  membershipSwitches,
  relinkSwitches,
);

/**
 * Upper bound for two logs, the recorded requests and the analytics events; the oldest entries go
 * first.
 */
const KEPT_REQUESTS = 1000;

/**
 * The CORS setup must name these, or a browser's preflight refuses requests that carry them.
 * 'Version' becomes 'X-Orva-App-Version'.
 */
const appHeaders = [
  'Version',
  'Platform',
  'Version-Name',
  'Source',
  'Embed-Source',
  'Embed-Token',
  'Device-Id',
  'Onboarding-Product',
  'Session-Id',
  'Installation-Id',
  'Vendor-Id',
  'Referring-Source',
].map((name) => `X-Orva-App-${name}`);

/**
 * An empty body is recorded as undefined, JSON as its parsed value, and anything else, such as
 * form data, as the raw text, so recording never fails on a malformed body.
 */
const parseOrKeep = (text: string): unknown => {
  try {
    return text === '' ? undefined : JSON.parse(text);
  } catch {
    return text;
  }
};

/** What every request to the service, or for its flags, goes through first: the record, the delay, planned failures. */
function interceptRequests(app: Hono, { state }: World): void {
  const intercept: MiddlewareHandler = async (context, next) => {
    const url = new URL(context.req.url);
    const path = url.pathname.replace(ROOT, '');
    // Admin calls skip everything below, so a planned failure or delay cannot block the switches
    // that clear it, and reading the log does not add to it.
    if (path.startsWith('/admin/')) return next();

    // Recorded before any delay or failure, so requests that are made to fail appear too. Hono
    // keeps the body it has read, so a handler can still read it afterwards.
    state.requests.push({
      method: context.req.method,
      path,
      query: url.search,
      headers: context.req.header(),
      body: parseOrKeep(await context.req.text()),
    });
    // With 1001 entries this removes the oldest one. Below the limit the count is negative, which
    // splice treats as zero.
    state.requests.splice(0, state.requests.length - KEPT_REQUESTS);
    const origin = context.req.header('Origin');
    // Only a page served from this machine, on any port, is remembered as the app; other origins
    // leave the last known one in place.
    if (origin && /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin)) {
      state.appOrigin = origin;
    }

    if (state.delayMs > 0) await new Promise((resolve) => setTimeout(resolve, state.delayMs));
    // A substring match, and the first entry that fits wins, so an early short path can hide a
    // later, more precise one.
    const planned = state.failures.find((entry) => path.includes(entry.path));
    if (!planned) return next();
    // Without a count the entry keeps applying. A count of 2 falls to 1 on the first match and to
    // 0 on the second, which is still affected but removes the entry.
    if (planned.times !== undefined && --planned.times === 0) {
      state.failures = state.failures.filter((entry) => entry !== planned);
    }
    // A planned delay only slows the request, which is then answered normally; the other failure
    // kinds of the same entry are not reached.
    if (planned.delayMs) {
      await new Promise((resolve) => setTimeout(resolve, planned.delayMs));
      return next();
    }
    if (planned.dropAnswer) {
      // The handler runs first, so its changes to the state stay although the caller sees a 504.
      // This is how a retry after a lost answer can be tried out.
      await next();
      context.res = new Response('Gateway timeout', { status: 504 });
      return;
    }
    if (planned.notJson) return context.text('Bad gateway', 502);
    return failure(context, new ApiError(planned.code ?? 'G20000', 'Planned failure.', 500));
  };
  app.use(`${ROOT}/*`, intercept);
  app.use('/sdk/*', intercept);
}

/** Pages that stand for those of outside parties, and what the local flag and event clients ask. */
function outsideRoutes(app: Hono, world: World): void {
  const { state } = world;
  app.get('/', async (context) => context.html(await developerPage(world)));
  app.get('/inbox', async (context) => context.html(await inbox(world)));
  serveDocuments(app);
  serveBillerLogos(app);
  app.get('/virtual-card', (context) => context.html(virtualCardPage()));
  app.get('/challenge/:id', (context) => context.html(challengePage(context.req.param('id'))));
  app.get('/challenge/:id/:outcome{approved|declined}/complete', (context) => {
    const challenge = state.challenges[Number(context.req.param('id'))];
    // Only an open challenge can be decided, so loading the page again, or the other outcome's
    // address, does not change the result. An unknown id just shows the end page.
    if (challenge?.outcome === 'open') {
      challenge.outcome = context.req.param('outcome') === 'approved' ? 'approved' : 'declined';
    }
    return context.html(challengeEndPage());
  });

  app.get('/sandbox/flags', (context) => context.json(state.flags));
  app.get('/sdk/v2/vardata', (context) => {
    // A flag holding an object is sent as 'on' with the object as payload; a plain true is 'on'
    // and false is 'off', both without a payload.
    const flags = Object.entries(state.flags.flags).map(([key, value]) => [
      key,
      { key, value: value ? 'on' : 'off', payload: typeof value === 'object' ? value : undefined },
    ]);
    const experiments = Object.entries(state.flags.experiments).map(([key, value]) => [
      key,
      { key, value },
    ]);
    // Experiments come last, so one replaces a flag that has the same key.
    return context.json(Object.fromEntries([...flags, ...experiments]));
  });
  app.post('/2/httpapi', async (context) => {
    const body = await context.req.json<{ events?: unknown[] }>();
    state.analyticsEvents.push(...(body.events ?? []));
    state.analyticsEvents.splice(0, state.analyticsEvents.length - KEPT_REQUESTS);
    return context.json({ code: 200 });
  });
}

export interface Sandbox {
  app: Hono;
  state: SandboxState;
  reset(): void;
}

/** The whole local backend. `app.request` and `app.fetch` serve it without a port. */
export function createSandbox({
  now = () => new Date(),
  identity = memoryIdentity(),
}: { now?: () => Date; identity?: Identity } = {}): Sandbox {
  const state = emptyState();
  // Fields are overwritten on the same object, because the routes and the caller hold references
  // to it. The app's origin survives, and the identity store is not touched.
  const reset = () => {
    // Whoever holds the state keeps seeing the current one.
    Object.assign(state, emptyState(), { appOrigin: state.appOrigin });
  };
  const world: World = {
    state,
    identity,
    // The offset is read on every call, so a changed clock takes effect without rebuilding the
    // sandbox.
    now: () => new Date(now().getTime() + state.clockOffsetMs),
  };

  const app = new Hono();
  // Comes before the interceptor so that planned failures also carry CORS headers; otherwise a
  // browser would hide their status and body from the app. Preflights are answered here and are
  // therefore not recorded.
  app.use(
    cors({
      origin: '*',
      allowHeaders: ['Authorization', 'Content-Type', 'X-Amp-Exp-User', ...appHeaders],
      maxAge: 600,
    }),
  );
  interceptRequests(app, world);
  outsideRoutes(app, world);
  serveOutsideSites(app);

  serveEndpoints(app, world, handlers);
  for (const [name, handler] of Object.entries(joinUnique(allSwitches, { reset }))) {
    serveSwitch(app, world, name, handler);
  }

  app.notFound((context) =>
    failure(context, new ApiError('G20000', 'There is no such endpoint.', 404)),
  );
  // An ApiError is an expected answer and goes out with its own code. Anything else is a fault of
  // the sandbox itself: its stack goes to stderr and the caller gets a general 500.
  app.onError((error, context) => {
    if (error instanceof ApiError) return failure(context, error);
    process.stderr.write(`${error.stack}\n`);
    return failure(context, new ApiError('G20000', 'The sandbox failed.', 500));
  });
  return { app, state, reset };
}
