/*
 * Draws biller logos as SVG on request, from the first letter of the name and a color picked by
 * id. The route finds the biller and hands the last part of the path to `draw`, which knows a
 * banner and two round icons.
 */
import type { Hono } from 'hono';
import { html } from 'hono/html';

import { householdBillers } from '../places';

const COLORS = ['#1f6feb', '#0b8a72', '#c2410c', '#7c3aed', '#be185d', '#0e7490'];

function draw(file: string, name: string, color: string) {
  if (file === 'banner_330x32.svg') {
    // Roughly centers the mark and the name in the banner.
    const left = Math.round((42 + name.length * 9 - 330) / 2);
    // A name of 10 letters is taken as 42 + 90 = 132 wide, so the view starts at -99 and leaves 99
    // free on both sides.
    return html`<svg xmlns="http://www.w3.org/2000/svg" viewBox="${left} 0 330 32">
      <circle cx="16" cy="16" r="16" fill="${color}" />
      <text
        x="16"
        y="22"
        text-anchor="middle"
        font-family="sans-serif"
        font-weight="700"
        font-size="17"
        fill="#fff"
      >
        ${name.charAt(0)}
      </text>
      <text x="42" y="22" font-family="sans-serif" font-weight="700" font-size="17" fill="${color}">
        ${name}
      </text>
    </svg>`;
  }
  // Both sizes share one drawing, since the view box scales.
  if (!/^icon_round_(40x40|80x80)\.svg$/.test(file)) return undefined;
  return html`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40">
    <circle cx="20" cy="20" r="20" fill="${color}" />
    <text
      x="20"
      y="27"
      text-anchor="middle"
      font-family="sans-serif"
      font-weight="700"
      font-size="20"
      fill="#fff"
    >
      ${name.charAt(0)}
    </text>
  </svg>`;
}

/** Plain logos at `/billers/{id}[/{aggregateId}]/{file}`. */
export function serveBillerLogos(app: Hono): void {
  app.get('/billers/:id/*', async (context) => {
    const id = Number(context.req.param('id'));
    // An id that is not a number becomes NaN, which equals no biller's id and so ends in a 404.
    const biller = householdBillers.find(({ billerId }) => billerId === id);
    const file = context.req.path.split('/').at(-1) ?? '';
    const svg = biller && draw(file, biller.billerName, COLORS[id % COLORS.length] ?? '');
    if (!svg) return context.notFound();
    return context.body(String(await svg), 200, { 'Content-Type': 'image/svg+xml' });
  });
}
