/** Names a failed test at once: a file where several hang would end after `npm test` gives up. */
module.exports = class {
  onTestCaseResult(test, { status, fullName }) {
    if (status === 'failed') process.stderr.write(`Failed: ${fullName} (${test.path})\n`);
  }
};
