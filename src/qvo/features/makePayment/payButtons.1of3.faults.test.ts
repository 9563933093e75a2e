/*
 * Registers the shared pay-button tests for part 1 of 3.
 */
import { testPayButtons } from './testing/payButtons';

testPayButtons(1, 3);
