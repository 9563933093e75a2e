import { html } from 'hono/html';

import { page } from './shared';

/** The card issuer's page. The app takes any further page of it as the end of the challenge. */
export const challengePage = (id: string) =>
  page(
    'Approve the request',
    html`<h1>Approve this request</h1>
      <p>Your bank asks whether this is you.</p>
      <div class="row">
        <a href="/challenge/${id}/approved/complete">Approve</a>
        <a href="/challenge/${id}/declined/complete">Decline</a>
      </div>`,
  );

export const challengeEndPage = () =>
  page(
    'Thank you',
    html`<h1>Thank you</h1>
      <p>You can go back to the app.</p>
      <script>
        window.parent.postMessage({ type: '3ds-authentication-challenge-complete' }, '*');
      </script>`,
  );
