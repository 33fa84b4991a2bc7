const ReactNativeEnvironment = require(require('jest-expo/android/jest-preset').testEnvironment);

/**
 * Clears the timers that the app leaves running, such as its polls and the store's throttled write. On a
 * phone they end with the process; here they would run on into the next test file.
 */
module.exports = class extends ReactNativeEnvironment {
  timers = [];

  async setup() {
    await super.setup();
    const collect =
      (start) =>
      (...args) => {
        const timer = start(...args);
        this.timers.push(timer);
        return timer;
      };
    this.global.setTimeout = collect(setTimeout);
    this.global.setInterval = collect(setInterval);
  }

  async teardown() {
    // `clearTimeout` clears intervals too.
    this.timers.forEach(clearTimeout);
    await super.teardown();
  }
};
