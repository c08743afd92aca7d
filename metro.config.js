const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// An imported module runs when it is first used, not when the file with the import does: a page costs the start
// nothing. So no module may rely on having run before another one.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
