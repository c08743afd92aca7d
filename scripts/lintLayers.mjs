import { relative, resolve } from 'node:path';

const base = ['platform', 'core'];
const look = [...base, 'content', 'design-system', 'components'];

/** What each folder of src builds on, besides itself: whole folders, or only some that lie in them. */
const buildsOn = {
  platform: ['core/util', 'core/records', 'core/crash'],
  core: base,
  content: base,
  'design-system': [...base, 'content'],
  analytics: [...base, 'content'],
  components: look,
  navigation: [...look, 'analytics'],
  features: [...look, 'analytics', 'navigation'],
  app: [...look, 'analytics', 'navigation', 'features'],
  // Whoever imports it at once brings everything into the start.
  later: [...look, 'analytics', 'navigation', 'features', 'app'],
};

/** The features from the ground up: each may know those before it, and none behind it. */
const floors = [
  'web-view',
  'onboarding',
  'brand',
  'messages',
  'sign-in',
  'profile',
  'enrolments',
  'recovery',
  'payments',
  'automatic-payments',
  'promo-plans',
  'transactions',
  'card-services',
  'credit-offers',
  'settings',
  'rewards',
  'home',
  'shell',
];

const src = resolve(import.meta.dirname, '../src');

/** Where an import leads to, in src or else in the whole project; undefined for packages. */
function pathOf(source, importer) {
  const imported = source?.value;
  if (typeof imported !== 'string') return undefined;
  if (imported.startsWith('@/')) return imported.slice(2);
  if (!imported.startsWith('.')) return undefined;
  return relative(src, resolve(importer, '..', imported)).replace(/^\.\.\//, '');
}

const folderOf = path => path?.split('/')[0];

const topFolderOf = file => relative(src, file).split(/[/.]/)[0];

/** Calls `check` with what each import names. A type may come from anywhere: it is gone when the app runs. */
const onImports = check => ({
  ImportDeclaration: node => node.importKind !== 'type' && check(node.source),
  ExportAllDeclaration: node => check(node.source),
  ExportNamedDeclaration: node => node.exportKind !== 'type' && check(node.source),
  ImportExpression: node => node.source.value !== '@/later' && check(node.source),
  CallExpression: node => node.callee.name === 'require' && check(node.arguments[0]),
});

const layers = {
  create(context) {
    const own = topFolderOf(context.filename);
    return onImports(source => {
      const path = pathOf(source, context.filename);
      const folder = folderOf(path);
      const isKnown = buildsOn[own]?.some(known => `${path}/`.startsWith(`${known}/`));
      const isForbidden = folder === 'sandbox' || (folder in buildsOn && !isKnown);
      if (folder === own || !isForbidden) return;
      context.report({ node: source, message: `src/${own} must not know ${path}; see docs/architecture.md.` });
    });
  },
};

const featureOf = file => /^features\/([^/]+)\//.exec(relative(src, file))?.[1];

/** Types count here, too: whoever reads one has to know where it stands. */
const features = {
  create(context) {
    const own = featureOf(context.filename);
    if (!own) return {};
    const floor = floors.indexOf(own);
    const check = ({ source }) => {
      const other = /^features\/([^/]+)/.exec(pathOf(source, context.filename))?.[1];
      if (!other || floors.indexOf(other) <= floor) return;
      const message = `The feature ${own} must not know ${other}, which builds on it; see "Features" in docs/architecture.md.`;
      context.report({ node: source, message });
    };
    return {
      Program: node =>
        floor < 0 &&
        context.report({
          node,
          message: `Give the feature ${own} its place in scripts/lintLayers.mjs and docs/architecture.md.`,
        }),
      ImportDeclaration: check,
      ExportAllDeclaration: check,
      ExportNamedDeclaration: check,
      ImportExpression: check,
    };
  },
};

const paths = {
  create(context) {
    const own = topFolderOf(context.filename);
    return onImports(source => {
      if (typeof source?.value !== 'string' || !source.value.startsWith('.')) return;
      const folder = folderOf(pathOf(source, context.filename));
      if (folder === own || !(folder in buildsOn)) return;
      context.report({ node: source, message: `Imports from another folder of src begin with "@/${folder}/".` });
    });
  },
};

const apiPaths = {
  create: context => ({
    CallExpression({ callee, arguments: [path] }) {
      const isRequest = callee.object?.name === 'api' && path?.type === 'TemplateLiteral';
      if (!isRequest || path.expressions.length === 0 || !path.quasis[0].value.raw.startsWith('/')) return;
      context.report({ node: path, message: 'Values in a path need to be encoded: write apiPath`…`.' });
    },
  }),
};

export default { meta: { name: 'project' }, rules: { layers, features, paths, 'api-paths': apiPaths } };
