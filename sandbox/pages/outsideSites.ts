/*
 * Answers a few addresses with fixed or echoed content and stores nothing.
 */
import type { Hono } from 'hono';
import { html } from 'hono/html';

import { newId } from '../state';
import { page } from './shared';

/** The link service's short links, the help site, and the health check of an environment. */
export function serveOutsideSites(app: Hono): void {
  // The posted link is not read: each request gets a link with a new id.
  app.post('/api/v1/s2s/shorten_link', (context) =>
    context.json({ short_link: `https://go.orva.example/${newId('s')}` }),
  );
  app.get('/help', (context) => {
    // Shows the query, so one can see what the app passed along.
    const rows = Object.entries(context.req.query()).map(
      ([name, value]) => html`<li><strong>${name}</strong> ${value}</li>`,
    );
    return context.html(
      page(
        'Help center',
        html`<h1>Help center</h1>
          <ul>
            ${rows}
          </ul>`,
      ),
    );
  });
  app.get('/actuator/health', (context) => context.json({ status: 'UP' }));
}
