import { enter, press, wait } from './renderApp';

export const ANOTHER_DEBIT_CARD = '4000056655668210';
export const CREDIT_CARD = '4242424242424242';

/** What a card field takes: the number, the expiration date and the security code. */
export const toCardInput = (number: string) => `${number}1230123`;

/** Fills in the open card form, and leaves it by the button of the result. */
export async function addCard(number: string) {
  await enter('card-input', toCardInput(number));
  await press('add-card-submit-button');
  await wait();
  await press('done-button');
  await wait();
}
