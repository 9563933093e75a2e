/*
 * Opens the app for each seeded phone number, first normally and then with the cards request
 * failing, and collects lines of text where a linking word such as "of" or "due" runs into a bare
 * period or comma, as happens around an empty value. Matches are appended to a temporary file.
 */
import { screen } from '@testing-library/react-native';
import { renderApp, wait } from '@qvo/testing/renderApp';
import { seeds } from '../../../../sandbox/people';

function text() {
  const out: string[] = [];
  const walk = (node: any) => {
    if (node == null) return;
    if (typeof node === 'string') { out.push(node); return; }
    if (Array.isArray(node)) { node.forEach(walk); return; }
    walk(node.children);
    // The pattern stops at newlines, so this keeps separate texts from matching as one.
    if (node.type === 'Text') out.push('\n');
  };
  walk(screen.toJSON());
  return out.join('');
}
const blanks = /[^\n]*(using|with|from|ending in|of|is|by|on|for|at|due)\s+[.,]\s?[^\n]*/g;
test.each(seeds.map(({ phone }) => phone))('%s', async (phone) => {
  for (const offline of [false, true]) {
    await renderApp({ phone, answers: offline ? { 'GET /wallet/cards': new Error('x') } : {} }).catch(() => {});
    await wait(1000);
    const found = text().match(blanks);
    if (found) require('fs').appendFileSync('/tmp/d-blanks.txt', `${phone} ${offline}: ${found.join(' ## ')}\n`);
    await require('@qvo/testing/renderApp').closeApp().catch(() => {});
  }
});
