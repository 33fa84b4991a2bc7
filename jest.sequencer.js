const Sequencer = require('@jest/test-sequencer').default;

/** This many files start before the longest ones, which would otherwise all compile the whole app at once. */
const HEAD_START = 16;

/** Without a cache Jest starts with the largest files. The whole-app tests are small, but run longest. */
module.exports = class extends Sequencer {
  sort(tests) {
    const runsLong = ({ path }) => path.includes('wholeApp');
    const sorted = super.sort(tests);
    const others = sorted.filter((test) => !runsLong(test));
    return [...others.slice(0, HEAD_START), ...sorted.filter(runsLong), ...others.slice(HEAD_START)];
  }
};
