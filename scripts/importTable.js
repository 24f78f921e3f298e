/**
 * Supplies the lint rules as an ESLint plugin; the second rule decides for each import whether the
 * importing file may have it. The visitor turns the import's source into a path from the project
 * root and hands project files to `complaint`, which answers with a reason or null. Packages are
 * instead held against the lists of what only the platform layer may touch. Both routes report
 * through the same message, whose text is the reason itself.
 */
const path = require('node:path');
const importCycles = require('./importCycles');

/**
 * Who may import whom. Layers stand from the ground up: a file imports its own layer and those below it, and what it
 * needs of a layer above stands in its layer's `needs.ts`.
 */
const layers = [
  { name: 'platform', holds: /^src\/platform\// },
  { name: 'texts and theme', holds: /^src\/(i18n|ui\/theme)\// },
  { name: 'foundation', holds: /^src\/app\// },
  { name: 'UI kit', holds: /^src\/ui\// },
  { name: 'device', holds: /^src\/device\// },
  { name: 'sync', holds: /^src\/sync\// },
  { name: 'services', holds: /^src\/(services|scale\/services)\// },
  { name: 'screens', holds: /^src\/(screens|scale)\// },
  { name: 'root', holds: /^src\/root\// },
];

/** Packages that reach the phone itself. Those that draw may be used by whoever draws. */
const nativePackage =
  /^(expo-|expo$|@react-native-|react-native-fbsdk|react-native-(permissions|webview|view-shot|wifi-reborn))/;
const drawingPackage = /^expo-(image|font|linear-gradient)$/;

/** Parts of the framework that answer for the phone, or that do nothing in a browser. */
const platformOnly = new Set([
  'Alert',
  'AppState',
  'BackHandler',
  'Linking',
  'NativeEventEmitter',
  'NativeModules',
  'PermissionsAndroid',
  'Platform',
  'ToastAndroid',
  'Vibration',
]);

const SHARED = 'screens/shared';

/**
 * The first match wins, so the narrower folder must stand earlier: `src/ui/theme/x.ts` gets index
 * 1, though the pattern of index 3 fits it too. Files outside the layers get -1.
 */
const layerOf = (file) => layers.findIndex(({ holds }) => holds.test(file));
/**
 * `src/screens/login/parts/A.ts` gives `screens/login`; a file directly in `src/screens/` has no
 * flow and gives undefined.
 */
const flowOf = (file) => /^src\/(screens\/[^/]+|scale\/[^/]+)\//.exec(file)?.[1];

/** What tests share lies in folders of this name. */
const isForTests = (file) => file.includes('/testing/');

/**
 * Takes two paths from the project root with forward slashes and returns why the import is
 * refused, or null. The checks run from special to general, and the first that applies decides.
 */
function complaint(from, to, typeOnly) {
  if (/^src\//.test(from) && isForTests(to)) {
    if (!isForTests(from)) return 'only tests may use what tests share';
    // Must come before the next check, which would refuse the simulator to a file in `src/`.
    if (/^sim\//.test(to)) return null;
  }
  if (/^sim\//.test(to))
    return /^(sim|e2e|bench)\//.test(from) ? null : 'only tests may use the simulator';
  if (/^sim\//.test(from)) {
    // Files outside `src/` that are not the app's index stay open to the simulator.
    const allowed = typeOnly || /^src\/app\/config\//.test(to) || !/^(src\/|index)/.test(to);
    return allowed ? null : 'the simulator takes only types and the plain vocabulary of the app';
  }
  const own = layerOf(from);
  const other = layerOf(to);
  if (own < 0 || other < 0) return null;
  // Stands before the general comparison to give its own message; the root is the highest layer,
  // so that check would refuse it as well.
  if (layers[other].name === 'root' && own !== other) return 'nobody imports the root';
  // The one upward exception: texts and theme lie below the foundation but may read its config.
  const texts = layers[own].name === 'texts and theme' && /^src\/app\/config\//.test(to);
  if (other > own && !texts) return `${layers[own].name} may not import ${layers[other].name}`;
  // `src/screens/login/Login.ts` has 4 parts and its flow `screens/login` has 2, so 4 = 2 + 2 and
  // it is direct; `src/screens/login/parts/A.ts` has 5 and is not.
  const direct = to.split('/').length === (flowOf(to)?.split('/').length ?? 0) + 2;
  if (layers[own].name !== 'screens' || other !== own || flowOf(from) === flowOf(to)) return null;
  if (flowOf(from) === SHARED) return 'what the flows share imports no flow';
  if (flowOf(to) === SHARED || direct) return null;
  return 'of another flow only the files directly in its folder may be imported';
}

module.exports = {
  rules: {
    'import-cycles': importCycles,
    'import-table': {
      meta: { type: 'problem', schema: [], messages: { refused: '{{ why }}' } },
      create(context) {
        const root = context.cwd;
        // The patterns are written with forward slashes, so the separators of the system are
        // replaced.
        const from = path.relative(root, context.filename).split(path.sep).join('/');
        if (/\.test\.tsx?$/.test(from)) return {};
        const refuse = (node, why) => context.report({ node, messageId: 'refused', data: { why } });

        const check = (node) => {
          const source = node.source?.value;
          // An export without a source, or a dynamic import of a computed name, has no string to
          // judge.
          if (typeof source !== 'string') return;
          const typeOnly = node.importKind === 'type' || node.exportKind === 'type';
          // `@/ui/Button` becomes `src/ui/Button`, `@/static/a.svg` becomes `static/a.svg`, and
          // relative sources are resolved from the importing file's folder. A package gives null.
          const ours = source.startsWith('@/')
            ? path.posix.normalize(source.replace(/^@\/(?!static\/)/, 'src/').replace(/^@\//, ''))
            : source.startsWith('.')
              ? path.posix.join(path.posix.dirname(from), source)
              : null;
          if (ours) {
            const why = complaint(from, /\.\w+$/.test(ours) ? ours : `${ours}.ts`, typeOnly);
            if (why) refuse(node, why);
          } else if (from.startsWith('src/') && !from.startsWith('src/platform/') && !typeOnly) {
            if (nativePackage.test(source) && !drawingPackage.test(source))
              refuse(node, `only src/platform imports ${source}`);
            // Dynamic imports have no specifiers, and default or namespace specifiers have no
            // `imported`, hence the fallbacks.
            if (source === 'react-native')
              for (const { imported } of node.specifiers ?? [])
                if (platformOnly.has(imported?.name))
                  refuse(node, `${imported.name} is reached through src/platform`);
          }
        };
        return {
          ImportDeclaration: check,
          ExportNamedDeclaration: check,
          ExportAllDeclaration: check,
          ImportExpression: check,
        };
      },
    },
  },
};
