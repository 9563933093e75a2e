/*
 * Registers the shared pay-button tests for part 2 of 3.
 */
import { testPayButtons } from './testing/payButtons';

testPayButtons(2, 3);
