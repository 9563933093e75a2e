/*
 * Describes deposits and withdrawals as data for shared runners: where a flow starts, which steps
 * lead to its request, and by how much the total changes. The other flows are spread from
 * `deposit` or `withdrawal`, so an edit to a base reaches them unless they override that field.
 */
import { Screens } from '@qvo/navigation/types';
import { describeFlows } from '@qvo/testing/faults/describeFlows';
import { describePairs } from '@qvo/testing/faults/describePairs';
import {
  approvingChallenge,
  confirming,
  opening,
  tapping,
  typing,
} from '@qvo/testing/faults/steps';
import type { Flow } from '@qvo/testing/faults/walk';

const SAVER = '5125550100';
const CHALLENGED = '5125550103';

const transfer = (path: string, dollars = '25') => [
  opening(() => path),
  typing('funds-amount-input', dollars),
  confirming(tapping('Continue')),
];

const deposit: Flow = {
  name: 'a deposit',
  start: { phone: SAVER, url: '/service-issues' },
  steps: transfer(Screens.ADD_FUNDS),
  request: 'POST /wallet/funds/add',
  // In cents, like `change`: the $25 typed by default is 25_00, added by a deposit and taken off
  // by a withdrawal.
  total: ({ person }) => person.funds.available,
  change: 25_00,
  shows: null,
  success: 'Funds added',
  isRepeatable: true,
};

const withdrawal: Flow = {
  ...deposit,
  name: 'a withdrawal',
  steps: transfer(Screens.WITHDRAW_FUNDS),
  request: 'POST /wallet/funds/withdraw',
  change: -25_00,
  success: 'Funds withdrawn',
};

describeFlows([
  deposit,
  withdrawal,
  {
    ...deposit,
    name: 'a deposit with a bank challenge',
    start: { ...deposit.start, phone: CHALLENGED },
    steps: [...deposit.steps, approvingChallenge],
  },
]);

describePairs({
  start: deposit.start,
  total: deposit.total,
  payments: [
    deposit,
    { ...withdrawal, ends: /withdrawal/ },
    { ...deposit, name: 'a larger deposit', steps: transfer(Screens.ADD_FUNDS, '40') },
  ],
});
