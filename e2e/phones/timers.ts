/*
 * Supplies the timers and the scheduler that the app's script expects from its host, built on
 * Node's own. Scheduled tasks run one piece at a time through setTimeout, and a task is cancelled
 * by emptying it.
 */
import { performance } from 'node:perf_hooks';

/**
 * A null run means that the task is done or cancelled. The object itself is the handle that the
 * app holds.
 */
type Task = { run: ((isLate: boolean) => unknown) | null };

/** React's own order of work: it may come in pieces, each of which gives back the next. */
function runTask(task: Task): void {
  // Waiting even for 0 ms lets the caller receive the task first, and cancel it before it runs.
  setTimeout(() => {
    const next = task.run?.(false);
    // A returned function is the rest of the work and goes into the same task, so the handle still
    // cancels it between pieces.
    task.run = typeof next === 'function' ? (next as Task['run']) : null;
    if (task.run) runTask(task);
  }, 0);
}

/** The clocks that a phone gives to the app. */
export const timers = {
  setTimeout,
  clearTimeout,
  setInterval,
  clearInterval,
  setImmediate,
  clearImmediate,
  queueMicrotask,
  // One frame is 16 ms, and draw gets the same clock as nativePerformanceNow.
  requestAnimationFrame: (draw: (now: number) => void) => setTimeout(() => draw(performance.now()), 16),
  cancelAnimationFrame: clearTimeout,
  // Always promises 50 ms of idle time, however long the callback has already run.
  requestIdleCallback: (run: (deadline: object) => void) =>
    setTimeout(() => run({ timeRemaining: () => 50, didTimeout: false }), 20),
  cancelIdleCallback: clearTimeout,
  nativePerformanceNow: () => performance.now(),
  nativeRuntimeScheduler: {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_now: () => performance.now(),
    unstable_shouldYield: () => false,
    unstable_requestPaint: () => {},
    unstable_getCurrentPriorityLevel: () => 3,
    // The priority is ignored: tasks start in the order they were scheduled.
    unstable_scheduleCallback(_priority: number, run: Task['run']): Task {
      const task = { run };
      runTask(task);
      return task;
    },
    unstable_cancelCallback: (task: Task) => void (task.run = null),
  },
};
