/*
 * Three ready-made prop sets for a single-select group: a two-column pair, the same layout
 * disabled, and a longer list. They share one field name and differ in test ID.
 */
import type { SingleSelectGroupProps } from '@qvo/design-system/forms/SingleSelectGroup';

/** Sample prop sets for the component catalog. */
export const SingleSelectGroupMock: SingleSelectGroupProps = {
  name: 'singleSelect',
  options: [
    { label: 'Option 1', value: 'option1' },
    { label: 'Option 2', value: 'option2' },
  ],
  testID: 'single-select-group',
  columns: 2,
};

/**
 * The whole group is disabled, not its options one by one. The labels are equal, so only the
 * values tell the options apart.
 */
export const SingleSelectGroupWithDisabledMock: SingleSelectGroupProps = {
  name: 'singleSelect',
  options: [
    { label: 'Disabled', value: 'disabled-1' },
    { label: 'Disabled', value: 'disabled-2' },
  ],
  testID: 'single-select-group-disabled',
  columns: 2,
  disabled: true,
};

/**
 * Sets no columns, leaving the layout to the component's default.
 */
export const SingleSelectGroupListMock: SingleSelectGroupProps = {
  name: 'singleSelect',
  options: [
    { label: 'Credit Card', value: 'credit_card' },
    { label: 'Bank Account', value: 'bank_account' },
    { label: 'Digital Wallet', value: 'digital_wallet' },
    { label: 'Cash', value: 'cash' },
    { label: 'Other', value: 'other' },
  ],
  testID: 'single-select-list',
};
