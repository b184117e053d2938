import { isAndroid } from '#/platform/device';

import { stylesOnUse } from './stylesOnUse';
import { ThemeConstants } from './ThemeConstants';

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
    color: ThemeConstants.WHITE_COLOR,
    textAlign: 'center',
  },
  actionButton: { alignItems: 'center', justifyContent: 'center' },
  actionText: { fontSize: 16, color: ThemeConstants.WHITE_COLOR },
  newMenuStyle: {
    fontSize: 32,
    fontWeight: '800',
    color: ThemeConstants.WHITE_COLOR,
    // Dots stand on the line, and look right in the middle of the header.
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
    backgroundColor: ThemeConstants.DIED_COLOR,
  },
  countText: { fontSize: 12, fontWeight: '500', color: ThemeConstants.WHITE_COLOR },
  permisionText: {
    fontSize: 20,
    lineHeight: 22,
    letterSpacing: 0.41,
    color: ThemeConstants.BLACK_COLOR,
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
    backgroundColor: ThemeConstants.WHITE_COLOR,
    shadowColor: ThemeConstants.BLACK_COLOR,
    shadowOffset: { width: -1, height: 2 },
    shadowOpacity: 0.34,
    shadowRadius: 6.27,
    elevation: 10,
  },
  tabButtonText: { fontSize: 14, lineHeight: 18, letterSpacing: 0.08, color: ThemeConstants.BLACK_COLOR },

  tabBarNew: { flexDirection: 'row', height: 40, backgroundColor: ThemeConstants.LEDGER_CATEGORY_COLOR },
  tabButtonNew: { alignItems: 'center', justifyContent: 'center', height: 40 },
  tabTouchPanelNew: { alignItems: 'center', justifyContent: 'center', height: 40 },
  tabButtonTextNew: {
    fontSize: 15,
    color: ThemeConstants.NEW_BACKGROUND_COLOR,
    opacity: 0.5,
    textAlign: 'center',
  },
  tabButtonSelectedTextNew: { fontSize: 15, color: ThemeConstants.WHITE_COLOR, textAlign: 'center' },
});
