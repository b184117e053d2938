// A worker of Jest ends when its last timer has run, and is shot after half a second: those that a test leaves behind,
// such as the writing of a value to the device, must not hold it up.
const timers = new Set();
const { setTimeout } = globalThis;

globalThis.setTimeout = (...args) => {
  const timer = setTimeout(...args);
  timers.add(timer);
  return timer;
};
afterAll(() => timers.forEach((timer) => timer.unref?.()));
