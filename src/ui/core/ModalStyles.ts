import { StyleSheet } from 'react-native';

import { palette } from './palette';

/** Sheets that rise from the bottom of the screen, and their menus. */
export const ModalStyles = StyleSheet.create({
  outerContainer2: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#00000099' },
  menuContainer: {
    alignSelf: 'stretch',
    borderRadius: 5,
    backgroundColor: palette.ground,
  },
  modalTopBorder: {
    alignSelf: 'center',
    width: 36,
    height: 5,
    borderRadius: 4,
    backgroundColor: '#c7c7cc',
  },
  menuview: { flexDirection: 'row', alignItems: 'center' },
  menuTitle: { flex: 1, fontSize: 16, lineHeight: 24, color: palette.black },
  cancleButton: {
    width: '100%',
    borderWidth: 1,
    borderColor: '#ffffff01',
    fontSize: 17,
    color: palette.buckBright,
  },
  sheetHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: palette.white,
  },
});
