const { cpSync } = require('node:fs');
const { basename, join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// An imported module runs when it is first used, not when the file with the import does: a page costs the start
// nothing. So no module may rely on having run before another one.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Browsers get their PDF viewer as it is, when a page needs it: bundling it would take longer than the whole app.
for (const path of ['legacy/build/pdf.min.mjs', 'legacy/build/pdf.worker.min.mjs', 'standard_fonts']) {
  const served = join(__dirname, 'public/pdf-viewer', basename(path));
  cpSync(join(__dirname, 'node_modules/pdfjs-dist', path), served, { recursive: true });
}

module.exports = config;
