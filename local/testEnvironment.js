const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

/** For tests against the local services: beside the mocks, whose `fetch` reaches nothing, they get Node's own. */
module.exports = class extends ReactNativeEnvironment {
  async setup() {
    await super.setup();
    this.global.nodeFetch = fetch;
  }
};
