/** For what the add-card form is used. */
export const AddCardContentVariant = Object.freeze({
  CHANGE_CARD: 'CHANGE_CARD',
  ONBOARDING_CHANGE_CARD: 'ONBOARDING_CHANGE_CARD',
  ADD_CARD: 'ADD_CARD',
  MOVE_IN_ADD: 'MOVE_IN_ADD',
  MULTI_BILL_ADD: 'MULTI_BILL_ADD',
  MULTI_BILL_OA_ADD: 'MULTI_BILL_OA_ADD',
});
export type AddCardContentVariant = keyof typeof AddCardContentVariant;

/** For what the form of a wallet with several cards is used. */
export const AddOrUpdateCardContentVariant = Object.freeze({
  ADD_CARD: 'ADD_CARD',
  UPDATE_PRIMARY_CARD: 'UPDATE_PRIMARY_CARD',
  ADD_BACKUP_CARD: 'ADD_BACKUP_CARD',
  UPDATE_BACKUP_CARD: 'UPDATE_BACKUP_CARD',
});
export type AddOrUpdateCardContentVariant = keyof typeof AddOrUpdateCardContentVariant;
