const say = (line) => process.stderr.write(`${line}\n`);

/**
 * Tells how far a long run is, and names a failed test at once: a file where several hang would end
 * after `npm test` gives up. `scripts/test.mjs` looks for these lines.
 */
module.exports = class {
  onTestCaseResult(test, { status, fullName }) {
    if (status === 'failed') say(`Failed: ${fullName} (${test.path})`);
  }

  onTestResult(test, { testExecError }, { testResults, numTotalTestSuites }) {
    // Outside its tests, as when it cannot be loaded.
    if (testExecError) say(`Failed: ${test.path}`);
    const ended = testResults.length;
    if (ended % 20 === 0) say(`${ended} of ${numTotalTestSuites} test files`);
  }
};
