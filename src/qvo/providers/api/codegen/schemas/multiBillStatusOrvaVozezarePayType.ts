/*
 * Shares the single-bill pay types: VIRTUAL_CARD, STANDARD_DDA and EARLY_PAY_DDA.
 */
import { BillStatusOrvaVozezarePayType } from './billStatusOrvaVozezarePayType';

export const MultiBillStatusOrvaVozezarePayType = BillStatusOrvaVozezarePayType;
export type MultiBillStatusOrvaVozezarePayType = BillStatusOrvaVozezarePayType;
