const { testEnvironment } = require('jest-expo/jest-preset');

// A worker that has nothing left to do ends at once. To free a memory full of modules first takes longer than jest waits.
if (process.send) process.once('beforeExit', () => process.exit());

const Environment = require(testEnvironment);

/** Ends with its tests: a timer that the app has left running, as for a message on show, would hold up the end of a run. */
module.exports = class extends Environment {
  constructor(...given) {
    super(...given);
    const { setTimeout, setInterval } = this.global;
    const timers = new Set();
    const noted =
      (start) =>
      (...call) => {
        const timer = start(...call);
        timers.add(timer);
        return timer;
      };
    this.global.setTimeout = Object.assign(noted(setTimeout), setTimeout);
    this.global.setInterval = noted(setInterval);
    this.timers = timers;
  }

  async teardown() {
    for (const timer of this.timers) clearTimeout(timer);
    await super.teardown();
  }
};
