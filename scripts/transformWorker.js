// Metro puts JSON files into the bundle unread, so that one with a missing comma left a blank page.
const { getDefaultConfig } = require('expo/metro-config');
const path = require('node:path');

const worker = require(getDefaultConfig(path.join(__dirname, '..')).transformerPath);

module.exports = {
  ...worker,
  transform: (config, root, file, data, options) => {
    if (file.endsWith('.json')) {
      try {
        JSON.parse(data);
      } catch (error) {
        throw new SyntaxError(`${file}: ${error.message}`);
      }
    }
    return worker.transform(config, root, file, data, options);
  },
};
