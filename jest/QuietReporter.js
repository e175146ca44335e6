const {DefaultReporter} = require('@jest/reporters');

/** A suite that passes and has nothing to say is not told of by itself. */
module.exports = class QuietReporter extends DefaultReporter {
  printTestFileHeader(path, config, result) {
    if (result.console || result.failureMessage) super.printTestFileHeader(path, config, result);
  }
};
