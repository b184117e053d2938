const NativeEnvironment = require(require('react-native/jest-preset').testEnvironment);

// Node takes the memory of a worker apart before it ends. That lasts longer than Jest waits, and Jest would complain.
if (process.connected) process.once('exit', () => process.kill(process.pid, 'SIGKILL'));

/** React Native's environment, in which no timer outlives its tests: those of a queue or an animation keep a worker alive. */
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
