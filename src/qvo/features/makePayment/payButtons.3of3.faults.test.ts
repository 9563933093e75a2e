/*
 * Hands the seeded people to the shared pay-button tests, with 3 and 3.
 */
import { seeds } from '../../../../sandbox/people';
import { testPayButtons } from './testing/payButtons';

testPayButtons(seeds, 3, 3);
