import path from 'node:path';

const root = path.resolve(import.meta.dirname, '../..');

/** Pieces with a trap, each behind the one module of the app that knows it. `src/platform` may use them all. */
const pieces = [
  { from: 'react-native', name: 'Text', home: 'src/ui/core/', use: 'AppText of #/ui/core/AppText' },
  { from: 'react-native', name: 'TextInput', home: 'src/ui/', use: 'a field of #/ui/fields' },
  { from: 'react-native', name: 'Modal', home: 'src/ui/core/', use: 'a sheet or dialog of #/ui' },
  { from: 'react-native', name: 'Alert', use: '#/core/alerts' },
  { from: 'react-native', name: 'ToastAndroid', use: '#/core/alerts' },
  { from: 'react-native', name: 'Linking', use: '#/core/openAddress' },
  { from: 'react-native', name: 'Platform', use: '#/platform/device' },
  { from: '@shopify/flash-list', home: 'src/ui/lists/RowList.tsx', use: '#/ui/lists/RowList' },
  { from: '@react-native-async-storage/async-storage', use: '#/core/storage/deviceStorage' },
  // A browser does without these, and would run them before the first screen.
  { from: 'expo-linear-gradient', use: '#/platform/GradientView' },
  { from: 'react-native-safe-area-context', use: '#/platform/safeArea' },
  { from: 'dayjs', home: 'src/core/dates/', use: '#/core/dates' },
];

/** Keeps the raw pieces inside the modules that wrap them. */
export const rawPiecesRule = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const file = path.relative(root, context.filename).split(path.sep).join('/');
    if (file.startsWith('src/platform/')) return {};
    return {
      ImportDeclaration(node) {
        if (node.importKind === 'type') return;
        for (const piece of pieces) {
          if (node.source.value !== piece.from || (piece.home && file.startsWith(piece.home))) continue;
          const found = piece.name
            ? node.specifiers.find(
                (specifier) => specifier.imported?.name === piece.name && specifier.importKind !== 'type',
              )
            : node;
          if (found)
            context.report({
              node: found,
              message: `Use ${piece.use} instead of ${piece.name ?? piece.from}.`,
            });
        }
      },
    };
  },
};
