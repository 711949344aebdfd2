const { default: Sequencer } = require('@jest/test-sequencer');

const isTable = ({ path }) => /[\\/]money[\\/]/.test(path);

/**
 * Long tests begin first, so that no single one is left at the end. In a first run Jest goes by the size of their
 * files, and those in `test/money` are small tables that run longer than any other.
 */
module.exports = class extends Sequencer {
  sort(tests) {
    return super.sort(tests).sort((one, other) => isTable(other) - isTable(one));
  }
};
