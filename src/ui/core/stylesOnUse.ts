import { StyleSheet } from 'react-native';

/**
 * The styles of a large table, each created when it is first used. In a browser each created style writes rules into
 * the page, and the first screen needs few of them.
 */
export function stylesOnUse<Table extends Parameters<typeof StyleSheet.create>[0]>(table: Table): Table {
  const styles = {} as Table;
  for (const name of Object.keys(table) as (keyof Table)[]) {
    Object.defineProperty(styles, name, {
      configurable: true,
      enumerable: true,
      get() {
        const { style } = StyleSheet.create({ style: table[name] });
        Object.defineProperty(styles, name, { value: style, enumerable: true });
        return style;
      },
    });
  }
  return styles;
}
