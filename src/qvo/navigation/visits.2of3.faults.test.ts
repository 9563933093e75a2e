/*
 * Runs the shared visits tests with the arguments 2 and 3.
 */
import { testVisits } from '@qvo/testing/faults/visits';

testVisits(2, 3);
