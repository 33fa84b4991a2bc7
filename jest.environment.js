const ReactNativeEnvironment = require(require('jest-expo/android/jest-preset').testEnvironment);

/**
 * A phone drops the app's timers with its process: the store's throttled write, a button's cooldown, the polls. Node.js
 * would run them into the next test file.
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
    // It clears intervals as well.
    this.timers.forEach(clearTimeout);
    await super.teardown();
  }
};
