const ReactNativeEnvironment = require(require('jest-expo/android/jest-preset').testEnvironment);

/**
 * A phone drops the app's time-outs with its process: the store's throttled write, a button's cooldown. Node.js would
 * run them into the next test file. Intervals and sockets are left alone, so that a poll nobody stopped still shows.
 */
module.exports = class extends ReactNativeEnvironment {
  timeouts = [];

  async setup() {
    await super.setup();
    this.global.setTimeout = (...args) => {
      const timeout = setTimeout(...args);
      this.timeouts.push(timeout);
      return timeout;
    };
  }

  async teardown() {
    this.timeouts.forEach(clearTimeout);
    await super.teardown();
  }
};
