/*
 * Draws the rights of a role as a table with a tick box for each right. The rows come from the
 * shared permission table, the ticks from the map passed in. It keeps no state: a toggle reports
 * the right, and the parent passes back a changed map.
 */
import { StyleSheet, View } from 'react-native';

import type { PermissionsType } from '#/core/enums/permissions';
import { TickBox } from '#/ui/actions/TickBox';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { RolesPermissions } from '#/ui/tables/RolesPermissions';
import type { Rights } from './rights';

/**
 * The callback names the right without its new value; the parent has to flip it.
 */
type PermissionMatrixProps = { rights: Rights; onToggle: (right: PermissionsType) => void };

/**
 * Matched to the permissions of a row by position, so each row must list them in this order. The
 * second permission of Health is thus labelled "Health: Add/Edit", which is also how the tests
 * find its box.
 */
const columns = ['View', 'Add/Edit', 'Delete'];

/** A row for each part of the rabbitry, with a tick for each thing that a role may do there. */
export function PermissionMatrix({ rights, onToggle }: PermissionMatrixProps) {
  // In the head, index 0 is the title above the names and takes the wide style; the others take
  // the narrow column.
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.head]}>
        {['Permissions', ...columns].map((title, index) => (
          <AppText
            key={title}
            fontType={ThemeConstants.HELVETICA_BOLD}
            style={[index ? styles.column : styles.name, styles.title]}
          >
            {title}
          </AppText>
        ))}
      </View>
      {RolesPermissions.map(({ id, name, Permissions }, index) => (
        <View key={id} style={[styles.row, index % 2 === 1 && styles.grey]}>
          <AppText style={styles.name}>{name}</AppText>
          {Permissions.map(({ type }, column) => (
            <TickBox
              key={type}
              hidesLabel
              isTicked={rights[type]}
              label={`${name}: ${columns[column]}`}
              style={[styles.column, styles.tick]}
              onToggle={() => onToggle(type)}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * Titles and ticks share the fixed width of 64, which keeps them aligned while the name takes the
 * remaining space.
 */
const styles = StyleSheet.create({
  table: { marginTop: 20, borderWidth: 1, borderColor: palette.line },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  head: { minHeight: 40, backgroundColor: palette.primary },
  grey: { backgroundColor: palette.ground },
  name: { flex: 1, paddingLeft: 12, fontSize: 15, lineHeight: 20, color: palette.text },
  column: { width: 64, textAlign: 'center' },
  tick: { justifyContent: 'center' },
  title: { fontSize: 13, color: palette.white },
});
