const { getDefaultConfig } = require('expo/metro-config');
const { join } = require('node:path');

// The packages are those of the app: the same versions are what makes the comparison fair.
module.exports = { ...getDefaultConfig(__dirname), watchFolders: [join(__dirname, '../../node_modules')] };
