/*
 * Renders a small page with a fixed card number, to be shown in a frame. A click on the number
 * copies it without its spaces, and the embedding window can cause the same click with a message;
 * messages from other windows are ignored. A missing clipboard or a refused copy passes silently.
 */
import { html, raw } from 'hono/html';

/**
 * The padding adds to the width, which makes 315 pixels in all.
 */
const style = `
  body { color: #fff; font: 13px/20px ui-monospace, monospace; height: 93px; margin: 0;
    overflow: hidden; padding-left: 30px; width: 285px; }
  #pan { cursor: pointer; white-space: nowrap; }
  p { margin: 0 0 4px; }
`;

// The browser build cannot script this frame, so it sends a message instead.
const script = `
  const pan = document.querySelector('#pan');
  pan.addEventListener('click', () => {
    navigator.clipboard?.writeText(pan.textContent.replaceAll(' ', '')).catch(() => {});
  });
  addEventListener('message', ({ source, data }) => {
    if (source === parent && data?.type === 'click-pan') pan.click();
  });
`;

/** Stands in for the card issuer's page. */
export const virtualCardPage = () =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <link rel="icon" href="data:," />
        <title>Card</title>
        <style>
          ${raw(style)}
        </style>
      </head>
      <body>
        <p id="pan">5555 5555 5555 4444</p>
        <p>12/30 &nbsp; 123</p>
        <script>
          ${raw(script)};
        </script>
      </body>
    </html>`;
