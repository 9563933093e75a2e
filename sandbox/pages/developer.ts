/*
 * Renders the page from which a developer steers the sandbox: it shows what the server's state
 * holds and offers buttons and forms that change it. The markup carries the requests: an element
 * names an admin path and a JSON body in data attributes, and the browser script sends them and
 * writes the outcome into the status line. The inbox is rendered with the page and then fetched
 * again every two seconds. The rest is a snapshot from the last load, so controls whose effect
 * shows elsewhere on the page, such as planned failures or the clock, are marked to reload it.
 */
import { html, raw } from 'hono/html';

import { testCards } from '@qvo/services/cardProcessor/testCards';

import { flagProfiles } from '../flags';
import { seeds, subjects } from '../people';
import type { Subject } from '../people/builders';
import type { Message, SandboxState } from '../state';
import { debitCards } from '../testCards';
import type { World } from '../wire';
import { page } from './shared';

const APP_SCHEME = 'orva';

/**
 * Turns +12125550100 into (212) 555-0100. Anything that is not +1 with ten digits, such as a mail
 * address, comes back unchanged, so callers need not check first.
 */
export const displayPhone = (phone: string): string =>
  phone.replace(/^\+1(\d{3})(\d{3})(\d{4})$/, '($1) $2-$3');

/**
 * The link must come without a leading slash, because one is added here for the browser and two
 * after the scheme for the phone. Without an appOrigin the browser link is left out and the phone
 * link remains.
 */
const appLinks = ({ appOrigin }: SandboxState, link: string) =>
  html`<p>
    ${appOrigin === undefined ? '' : html`<a href="${appOrigin}/${link}" target="_blank">Open in the browser app</a> · `}
    <a href="${APP_SCHEME}://${link}">Open on this phone</a>
  </p>`;

/**
 * Text and link are optional and leave no empty element behind. The values come in through the
 * html tag, which escapes them, so a message with angle brackets shows as typed.
 */
const message = (state: SandboxState, { to, subject, link, text }: Message) =>
  html`<li>
    <strong>${subject}</strong> <small>to ${displayPhone(to)}</small>
    ${text === undefined ? '' : html`<p>${text}</p>`}
    ${link === undefined ? '' : appLinks(state, link)}
  </li>`;

/** The part that the page renews by itself: codes and messages. */
export async function inbox({ state, identity }: World) {
  // A failed request becomes undefined, which stays distinct from an empty list: the first says
  // that the emulator does not answer, the second that no code was asked for. Without the catch,
  // an emulator that is down would take the whole developer page with it.
  const codes = await identity.sentCodes().catch(() => undefined);
  // The codes are cut to the last five and then turned round: of seven codes, the seventh comes
  // first and the third last. slice makes a copy, so reverse leaves the fetched list alone. The
  // outbox is not reversed, its first ten entries are taken in the order in which the state holds
  // them.
  return html`<h2>Sign-in codes</h2>
    ${
      codes === undefined
        ? html`<p>The identity emulator does not answer.</p>`
        : codes.length === 0
          ? html`<p>None yet. Ask for one in the app.</p>`
          : html`<ul>
              ${codes
                .slice(-5)
                .reverse()
                .map(
                  ({ phoneNumber, code }) =>
                    html`<li>
                      <span class="code">${code}</span> for ${displayPhone(phoneNumber)}
                    </li>`,
                )}
            </ul>`
    }
    <h2>Mails and texts</h2>
    ${
      state.outbox.length === 0
        ? html`<p>Nothing has been sent.</p>`
        : html`<ul>
            ${state.outbox.slice(0, 10).map((entry) => message(state, entry))}
          </ul>`
    }`;
}

/**
 * A button for the whole sandbox, with no person attached. The body is written as JSON into an
 * attribute, where the html tag escapes the quotes and the browser restores them. It defaults to
 * an empty object because the script parses it on each click. There is no reload mark, so success
 * renews the inbox and leaves the rest of the page as it was.
 */
const action = (label: string, path: string, body: Record<string, unknown> = {}) =>
  html`<button type="button" data-path="${path}" data-body="${JSON.stringify(body)}">
    ${label}
  </button>`;

/**
 * The data-person mark makes the script add the phone that is selected at the moment of the click.
 * One set of buttons therefore serves all the people in the list, and the bodies here hold no
 * phone. A missing list gives an empty row, a missing body an empty object.
 */
const personButtons = (buttons: Subject['buttons'] = []) =>
  html`<div class="row">
    ${buttons.map(
      ([label, path, body = {}]) =>
        html`<button
          type="button"
          data-person
          data-path="${path}"
          data-body="${JSON.stringify(body)}"
        >
          ${label}
        </button>`,
    )}
  </div>`;

const peopleList = ({ title, people }: Subject) =>
  html`<details>
    <summary>${title} (${people.length})</summary>
    <ul>
      ${people.map(
        ({ phone, name, shows }) =>
          html`<li>
            <strong>${displayPhone(phone)}</strong> ${name}<br /><small>${shows}</small>
          </li>`,
      )}
    </ul>
  </details>`;

/**
 * Built once, when the module loads, from the seeds and not from the running state. The option's
 * value keeps the plain phone number, since the script sends it as it is, and only the label is
 * formatted.
 */
const personOptions = seeds.map(
  ({ phone, name }) => html`<option value="${phone}">${name}, ${displayPhone(phone)}</option>`,
);

/**
 * Label, admin path and body of the buttons that act on the selected person. Several share a path
 * and differ in the body alone, and a label that begins with dots continues the one before it.
 * Rents are in cents: 210_000 is the $2,100 of the label.
 */
const personSwitches: Subject['buttons'] = [
  ['Expire the token once', 'expire-token', {}],
  ['Revoke the session', 'revoke', {}],
  ['Demand the e-mail step-up', 'step-up', { demanded: true }],
  ['Accept as landlord', 'accept-as-landlord', {}],
  ['… with a rent of $2,100', 'accept-as-landlord', { rentCents: 210_000 }],
  ['… with another address', 'accept-as-landlord', { addressLine1: '14 Birch Lane' }],
  ['Let the rent be paid at once, too', 'pay-at-once', {}],
  ['Accept the offer a day before bills open', 'joins', { when: 'EARLY' }],
  ['… too late for this month’s bill', 'joins', { when: 'LATE' }],
  ['Mail a sign-in link', 'links', { kind: 'signIn' }],
  ['Mail a partner link', 'links', { kind: 'delegate' }],
];

/**
 * Label and body for the one admin path 'cards'. These go through action(), so no phone is sent
 * with them.
 */
const cardSwitches: [string, Record<string, unknown>][] = [
  ['Usual', {}],
  ['Set up late (10 s)', { setupAnswer: 'late' }],
  ['Never answer the set-up', { setupAnswer: 'never' }],
  ['Leave the set-up without its id', { setupAnswer: 'withoutId' }],
  ['Room for one card', { maxNumberOfCards: 1 }],
];

/**
 * Runs in the browser and is inserted raw, so a closing script tag in it would end it early.
 * send() turns a network failure or an answer that is not JSON into a plain failure, and a form or
 * button reloads after success only, which keeps the error message and the typed values on the
 * page. Form values arrive as strings, and an unticked checkbox is missing from the body. The
 * timer skips a hidden tab and an inbox that holds the focus, because replacing its content would
 * take the focus away.
 */
const script = `
  const status = document.querySelector('[role=status]');
  const send = async (path, body) => {
    const answer = await fetch('/v3/orchestration/admin/' + path, {
      method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body),
    }).then((response) => response.json()).catch(() => ({ ok: false }));
    status.textContent = answer.ok ? 'Done.' : (answer.error?.message ?? 'The sandbox does not answer.');
    return answer.ok;
  };
  const renew = async () => {
    const answer = await fetch('/inbox').catch(() => undefined);
    if (answer?.ok) document.querySelector('#inbox').innerHTML = await answer.text();
  };
  document.addEventListener('click', async (event) => {
    const button = event.target.closest('button[data-path]');
    if (!button) return;
    const body = JSON.parse(button.dataset.body);
    if (button.dataset.person !== undefined) body.phone = document.querySelector('#person').value;
    if ((await send(button.dataset.path, body)) && button.dataset.reload !== undefined) location.reload();
    else renew();
  });
  document.addEventListener('submit', async (event) => {
    event.preventDefault();
    const form = event.target;
    const body = Object.fromEntries(new FormData(form));
    if ((await send(form.dataset.path, body)) && form.dataset.reload !== undefined) location.reload();
  });
  document.addEventListener('change', (event) => {
    const flag = event.target.dataset.flag;
    if (flag) send('flags', { key: flag, value: event.target.checked });
  });
  setInterval(() => document.visibilityState === 'visible' && !document.querySelector('#inbox :focus') && renew(), 2000);
`;

/**
 * Waits for the inbox before it answers, so the first view already holds the codes. It reads the
 * state and changes nothing; changes go through the admin paths.
 */
export async function developerPage(world: World) {
  const { state, now } = world;
  // In the list of failures, a dropped response wins over a missing JSON body, and that over the
  // error code; a count of zero or none reads as 'always'. A subject without buttons renders
  // nothing. Card numbers get a space after four digits only if another digit follows, so sixteen
  // digits become four groups with no space at the end.
  return page(
    'Orva sandbox',
    html`<h1>Orva sandbox</h1>
      <p>Sign in with any US number. The code shows here.</p>
      <p role="status"></p>
      <div id="inbox">${await inbox(world)}</div>

      <h2>People</h2>
      <p>Any other number is a new renter.</p>
      ${subjects.map(peopleList)}

      <h2>Start links</h2>
      <ul>
        ${subjects.flatMap(({ startLinks = [] }) => startLinks).map(({ label, link }) => html`<li><strong>${label}</strong>${appLinks(state, link)}</li>`)}
      </ul>

      <h2>Switches</h2>
      <label
        >For
        <select id="person">
          ${personOptions}
        </select></label
      >
      ${personButtons(personSwitches)}
      ${subjects.map(
        ({ title, buttons }) =>
          buttons &&
          html`<p><small>${title}</small></p>
            ${personButtons(buttons)}`,
      )}

      <h2>Failures and delays</h2>
      <p>Now planned: ${state.failures.length === 0 ? 'none' : ''}</p>
      <ul>
        ${state.failures.map(
          ({ path, code, notJson, dropAnswer, times }) =>
            html`<li>
              ${path}: ${dropAnswer ? 'response dropped' : notJson ? 'no JSON' : code},
              ${times ? `${times} more` : 'always'}
            </li>`,
        )}
      </ul>
      <form data-path="failures" data-reload>
        <input type="text" name="path" aria-label="Part of the path" placeholder="payment/charge" />
        <input type="text" name="code" aria-label="Error code" placeholder="P50018" />
        <input
          type="text"
          name="times"
          aria-label="How often"
          placeholder="times (empty: always)"
        />
        <label><input type="checkbox" name="dropAnswer" /> Do it, then drop the response</label>
        <button>Fail</button>
      </form>
      <div class="row">
        <button type="button" data-reload data-path="failures/clear" data-body="{}">
          No failures
        </button>
        ${action('Answer slowly (3 s)', 'delay', { ms: 3000 })}
        ${action('Answer at once', 'delay', { ms: 0 })}
        ${action('Expire all links', 'expire-links')}
      </div>

      <h2>Adding cards</h2>
      <div class="row">${cardSwitches.map(([label, body]) => action(label, 'cards', body))}</div>

      <h2>Clock</h2>
      <p>It is ${now().toDateString()} in the sandbox.</p>
      <form data-path="clock" data-reload>
        <input type="text" name="days" aria-label="Days from today" placeholder="days from today" />
        <button>Move</button>
      </form>

      <h2>Flags</h2>
      <p>The app reads them at its next refresh; reload it to see a change at once.</p>
      <div class="row">
        ${Object.keys(flagProfiles).map(
          (profile) =>
            html`<button
              type="button"
              data-reload
              data-path="flags"
              data-body="${JSON.stringify({ profile })}"
            >
              ${profile}
            </button>`,
        )}
      </div>
      <ul>
        ${Object.entries(state.flags.flags).map(
          ([key, value]) =>
            html`<li>
              <label
                ><input type="checkbox" data-flag="${key}" ${value ? raw('checked') : ''} />
                ${key}</label
              >
            </li>`,
        )}
        ${Object.entries(state.flags.experiments).map(
          ([key, variant]) => html`<li>${key}: <strong>${variant}</strong></li>`,
        )}
      </ul>
      <form data-path="flags" data-reload>
        <input type="text" name="key" aria-label="Experiment" placeholder="experiment" />
        <input
          type="text"
          name="variant"
          aria-label="Variant"
          placeholder="variant (empty: control)"
        />
        <button>Assign</button>
      </form>

      <h2>Test data</h2>
      <p>Identity numbers, by their last four digits:</p>
      <ul>
        <li>0001 approved, 0002 denied, 0003 income proof, 0004 identity document, 0005 frozen</li>
      </ul>
      <p>Cards, with any later date and any security code:</p>
      <ul>
        ${[...testCards, ...debitCards].map(
          ({ number, shows }) =>
            html`<li><code>${number.replace(/\d{4}(?=\d)/g, '$& ')}</code><br />${shows}</li>`,
        )}
      </ul>

      <h2>Start over</h2>
      <div class="row">
        <button type="button" data-reload data-path="reset" data-body="{}">
          Reset the sandbox
        </button>
      </div>
      <script>
        ${raw(script)};
      </script>`,
  );
}
