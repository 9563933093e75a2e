import { fireEvent, screen } from '@testing-library/react-native';

import { pressHardwareBack, wait, type App } from '../renderApp';
import { commit } from './commit';
import type { Flow } from './walk';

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

/**
 * Loses the flow's reads for good. If the request still goes out, the page and the request have to
 * be those of a healthy line, or somebody agrees to what they cannot see.
 */
export async function findUnseenTerms(flow: Flow, isLong: boolean): Promise<string[]> {
  const whole = await commit(flow);
  if (!whole.sent) return ['a healthy line sends nothing'];
  const problems: string[] = [];

  const check = async (fault: string, fails: (name: string) => boolean) => {
    const broken = await commit(flow, { fails });
    if (!broken.sent) return;
    if (broken.page !== whole.page) problems.push(`without ${fault}, commits to: ${broken.page}`);
    if (broken.bodies !== whole.bodies) problems.push(`without ${fault}, sends: ${broken.bodies}`);
    if (!/agreements/.test(fault)) return;
    let deadLinks: string[] = [];
    await commit(flow, {
      fails,
      onPage: async (app) => {
        deadLinks = await findDeadLinks(app);
      },
    });
    if (deadLinks.length > 0) problems.push(`without ${fault}, link ${deadLinks.join()} is dead`);
  };

  if (isLong) for (const read of whole.reads) await check(read, (name) => name === read);
  else await check('every read', () => true);
  return problems;
}
