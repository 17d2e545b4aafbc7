const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

/** For tests against the local services: beside the mocks, whose `fetch` reaches nothing, they get Node's own. */
module.exports = class extends ReactNativeEnvironment {
  async setup() {
    await super.setup();
    this.global.nodeFetch = fetch;
    // The clients leave timers of up to a minute behind, for which the end of the tests needn't wait.
    this.global.setTimeout = (...call) => setTimeout(...call).unref();
  }
};
