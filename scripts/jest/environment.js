const NativeEnvironment = require(require('react-native/jest-preset').testEnvironment);

// Node frees the memory of a worker before the process ends, which takes longer than the 500 ms that Jest waits.
if (process.connected) process.once('exit', () => process.kill(process.pid, 'SIGKILL'));

/**
 * React Native's environment. Timers that a test leaves behind, of an animation or a delayed write, would keep the
 * worker alive: they end with the test file.
 */
module.exports = class extends NativeEnvironment {
  timers = new Set();

  async setup() {
    await super.setup();
    const { setTimeout } = this.global;
    this.global.setTimeout = (...args) => {
      const timer = setTimeout(...args);
      this.timers.add(timer);
      return timer;
    };
  }

  async teardown() {
    this.timers.forEach((timer) => clearTimeout(timer));
    await super.teardown();
  }
};
