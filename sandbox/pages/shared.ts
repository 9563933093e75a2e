/*
 * Wraps a title and a body in the HTML shell and the style that the sandbox's pages share.
 */
import { html } from 'hono/html';

/**
 * Must stay without quotes, ampersands and angle brackets: page() inserts it escaped, and a
 * browser does not decode entities inside a style element. Colors are variables, so the dark
 * scheme replaces three values and no rules. The status line gets its box only while it has text.
 */
const style = `
  :root { color-scheme: light dark; --line: #d9dbe3; --soft: #f5f6fa; --accent: #4b32c3; }
  @media (prefers-color-scheme: dark) { :root { --line: #3a3d4a; --soft: #20222b; --accent: #b6a8ff; } }
  * { box-sizing: border-box; }
  body { font: 16px/1.45 system-ui, sans-serif; margin: 0 auto; max-width: 720px; padding: 16px; }
  h1 { font-size: 22px; margin: 8px 0 4px; }
  h2 { font-size: 17px; margin: 28px 0 8px; }
  p { margin: 4px 0; }
  ul { list-style: none; margin: 0; padding: 0; }
  li { border-top: 1px solid var(--line); padding: 10px 0; overflow-wrap: anywhere; }
  summary { cursor: pointer; font-weight: 600; padding: 10px 0; }
  small { opacity: .75; }
  a { color: var(--accent); }
  code, .code { font: 600 17px ui-monospace, monospace; }
  button, input, select { background: var(--soft); border: 1px solid var(--line); border-radius: 8px;
    color: inherit; font: inherit; min-height: 44px; padding: 8px 12px; max-width: 100%; }
  button { cursor: pointer; }
  button:focus-visible, input:focus-visible, select:focus-visible, a:focus-visible {
    outline: 2px solid var(--accent); outline-offset: 2px; }
  form, .row { align-items: center; display: flex; flex-wrap: wrap; gap: 8px; margin: 8px 0; }
  input[type=text] { flex: 1 1 160px; }
  label { align-items: center; display: flex; flex-wrap: wrap; gap: 8px; }
  li label { flex-wrap: nowrap; }
  [role=status]:not(:empty) { background: var(--accent); border-radius: 8px; color: Canvas;
    padding: 8px 12px; position: sticky; top: 8px; z-index: 1; }
`;

/**
 * A body made with the html tag goes in as markup, while a plain string is escaped and shows as
 * text. The empty data icon keeps the browser from asking the server for a favicon.
 */
export const page = (title: string, body: unknown) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <link rel="icon" href="data:," />
        <title>${title}</title>
        <style>
          ${style}
        </style>
      </head>
      <body>
        ${body}
      </body>
    </html>`;
