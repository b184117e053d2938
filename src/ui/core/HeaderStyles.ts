import { isAndroid } from '#/platform/device';

import { stylesOnUse } from './stylesOnUse';
import { palette } from './palette';

/** Headers with their actions and badge, the tab strips below them, and the labels of the bottom tabs. */
export const HeaderStyles = stylesOnUse({
  header: {},
  headerSection: { flexDirection: 'row', alignItems: 'center', height: isAndroid ? 50 : 44 },
  leftPanel: { flex: 0.5, flexDirection: 'row', height: '100%' },
  rightPanel: { flex: 0.5, flexDirection: 'row', justifyContent: 'flex-end', height: '100%' },
  title: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  titleText: {
    fontSize: 17,
    lineHeight: 22,
    letterSpacing: 0.41,
    color: palette.white,
    textAlign: 'center',
  },
  // Beside "Back" and two icons a small phone has little room.
  narrowTitle: { fontSize: 15, letterSpacing: 0 },
  actionButton: { alignItems: 'center', justifyContent: 'center' },
  actionText: { fontSize: 16, color: palette.white },
  newMenuStyle: {
    fontSize: 32,
    fontWeight: '800',
    color: palette.white,
    // The dots of the menu stand on the text's baseline, so they are lifted to the middle of the header.
    bottom: isAndroid ? 10 : 8,
  },
  disabled: { opacity: isAndroid ? 0.65 : 0.75 },
  countPanel: {
    position: 'absolute',
    top: isAndroid ? 8 : 4,
    right: isAndroid ? 23 : 25,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: palette.danger,
  },
  countText: { fontSize: 12, fontWeight: '500', color: palette.white },
  permisionText: {
    fontSize: 20,
    lineHeight: 22,
    letterSpacing: 0.41,
    color: palette.black,
    textAlign: 'center',
  },
  bottomTabTitle: { fontSize: 15, lineHeight: 18, textAlign: 'center' },

  tabContainer: { flex: 1 },
  tabBar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginTop: 10,
    marginHorizontal: 12,
    borderRadius: 6.9,
    backgroundColor: 'rgba(118, 118, 128, 0.12)',
  },
  tabButton: { flex: 1, height: 35, borderRadius: 6.9 },
  tabTouchPanel: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 35, borderRadius: 6.9 },
  selected: {
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.04)',
    backgroundColor: palette.white,
    shadowColor: palette.black,
    shadowOffset: { width: -1, height: 2 },
    shadowOpacity: 0.34,
    shadowRadius: 6.27,
    elevation: 10,
  },
  tabButtonText: { fontSize: 14, lineHeight: 18, letterSpacing: 0.08, color: palette.black },

  tabBarNew: { flexDirection: 'row', height: 40, backgroundColor: palette.band },
  tabButtonNew: { alignItems: 'center', justifyContent: 'center', height: 40 },
  tabTouchPanelNew: { alignItems: 'center', justifyContent: 'center', height: 40 },
  tabButtonTextNew: {
    fontSize: 15,
    color: palette.ground,
    opacity: 0.5,
    textAlign: 'center',
  },
  tabButtonSelectedTextNew: { fontSize: 15, color: palette.white, textAlign: 'center' },
});
