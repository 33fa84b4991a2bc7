const Sequencer = require('@jest/test-sequencer').default;

/** Without a cache Jest starts with the largest files. The tests of the whole app are small, but run longest. */
module.exports = class extends Sequencer {
  sort(tests) {
    const runsLong = ({ path }) => path.includes('wholeApp');
    const sorted = super.sort(tests);
    return [...sorted.filter(runsLong), ...sorted.filter((test) => !runsLong(test))];
  }
};
