const Sequencer = require('@jest/test-sequencer').default;

const isLong = ({ path }) => /e2e\/phone\/|\.faults\.test\.|\/exits\.test\./.test(path);

/** Without earlier timings Jest starts the largest files first. These are small, but run longest. */
module.exports = class extends Sequencer {
  async sort(tests) {
    const sorted = await super.sort(tests);
    return [...sorted.filter(isLong), ...sorted.filter((test) => !isLong(test))];
  }
};
