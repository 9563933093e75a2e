/*
 * Runs the shared visits tests with the arguments 1 and 3.
 */
import { testVisits } from '@qvo/testing/faults/visits';

testVisits(1, 3);
