import path from 'node:path';

const root = path.resolve(import.meta.dirname, '../..');

/** Pieces with a trap, each behind the one module of the app that knows it. */
const pieces = [
  { from: 'react-native', name: 'Text', home: 'src/ui/core/', use: 'AppText of #/ui/core/AppText' },
  { from: 'react-native', name: 'TextInput', home: 'src/ui/', use: 'a field of #/ui/fields' },
  { from: 'react-native', name: 'Alert', home: 'src/platform/', use: '#/core/alerts' },
  { from: 'react-native', name: 'ToastAndroid', home: 'src/platform/', use: '#/core/alerts' },
  { from: 'react-native', name: 'Linking', home: 'src/platform/', use: '#/core/openAddress' },
  { from: 'react-native', name: 'Platform', home: 'src/platform/', use: '#/platform/device' },
  {
    from: '@react-native-async-storage/async-storage',
    home: 'src/platform/',
    use: '#/core/storage/deviceStorage',
  },
];

/** Keeps the raw pieces inside the modules that wrap them. */
export const rawPiecesRule = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const file = path.relative(root, context.filename).split(path.sep).join('/');
    return {
      ImportDeclaration(node) {
        for (const piece of pieces) {
          if (node.source.value !== piece.from || node.importKind === 'type' || file.startsWith(piece.home))
            continue;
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
