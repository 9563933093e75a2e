import { isHiddenFromAccessibility, screen, within } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { ANOTHER_DEBIT_CARD, toCardInput } from '../addCard';
import { wait } from '../renderApp';
import { commit, take } from './commit';
import { pressing, toPress, typing, type Step } from './steps';
import { readScreen, type Flow } from './walk';

const SETTLE_MS = 3_000;
const CHOICES = ['radio', 'checkbox', 'switch'];

/** Takes the place of one that costs the same. */
const changingCard: Step[] = [
  pressing('change-cta'),
  typing('card-input', toCardInput(ANOTHER_DEBIT_CARD)),
  pressing('add-card-submit-button'),
  pressing('done-button'),
];

const findShown = (isWanted: (element: ReactTestInstance) => boolean) =>
  screen.root.findAll(
    (element) =>
      typeof element.type === 'string' && isWanted(element) && !isHiddenFromAccessibility(element),
  );

const findFields = () =>
  findShown(
    ({ type, props }) => String(type) === 'TextInput' || CHOICES.includes(props.accessibilityRole),
  );

/** What the user has typed and chosen, and what the page says about it. */
const readPage = () => {
  const fields = findFields().map(
    ({ props }) => props.value ?? props['aria-checked'] ?? props.accessibilityState?.checked,
  );
  return JSON.stringify([readScreen().replace(/(Debit|Credit) \d{4}/g, 'card'), fields]);
};

const withoutCard = (bodies: string) => bodies.replace(/"paymentMethodId":\d+/g, '');

const findButtons = () =>
  findShown(
    ({ props }) => props.accessibilityRole === 'button' && !/^header-/.test(props.testID ?? ''),
  );

const getNames = (button: ReactTestInstance) => [
  `press ${button.props.testID}`,
  ...within(button)
    .queryAllByText(/\S/)
    .map(({ children }) => `tap ${children.join('')}`),
];

/** Presses each button of the page that commits, to see which of them open a form. */
async function findUnnamedForms(flow: Flow) {
  const sideWays = [changingCard, ...(flow.sideWays ?? [])];
  const unnamed: string[] = [];
  let count = 1;
  for (let index = 0; index < count; index++) {
    await commit(flow, {
      onPage: async (app) => {
        const buttons = findButtons();
        count = buttons.length;
        const names = getNames(buttons[index]!);
        const press = toPress([buttons[index]!]);
        if (!press || sideWays.some(([opens]) => names.includes(opens!.name))) return;
        const before = findFields().length;
        press(1);
        await wait(SETTLE_MS);
        const isDone = app.requestsTo(flow.request).length > 0;
        if (!isDone && findFields().length > before) unnamed.push(names.at(-1)!);
      },
    });
  }
  return unnamed.map((name) => `${name} opens a form, which is not among the side ways`);
}

/**
 * Leaves the page that commits by a form, and returns. What was typed and chosen has to be there
 * still, and the press has to commit to the same.
 */
export async function findLostChoices(flow: Flow, isLong: boolean): Promise<string[]> {
  let before = '';
  let canChangeCard = false;
  const straight = await commit(flow, {
    onPage: async (app) => {
      before = readPage();
      // Another card would meet no challenge, so those flows keep theirs.
      canChangeCard = Boolean(flow.steps.at(-1)!.confirms && changingCard[0]!.find(app));
    },
  });
  const sideWays = isLong ? (flow.sideWays ?? []) : [];
  const problems: string[] = [];
  for (const steps of canChangeCard ? [changingCard, ...sideWays] : sideWays) {
    const after = await commit(flow, {
      onPage: async (app) => {
        if (!(await take(app, steps))) problems.push(`cannot ${steps.at(-1)!.name}`);
        await wait(SETTLE_MS);
        const page = readPage();
        if (page !== before) problems.push(`after ${steps[0]!.name}, shows ${page}, not ${before}`);
      },
    });
    if (withoutCard(after.bodies) !== withoutCard(straight.bodies))
      problems.push(`after ${steps[0]!.name}, sends ${after.bodies}, not ${straight.bodies}`);
  }
  return isLong ? [...problems, ...(await findUnnamedForms(flow))] : problems;
}
