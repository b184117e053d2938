import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import brandIcons from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome5_Brands.ttf';
import regularIcons from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome5_Regular.ttf';
import solidIcons from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome5_Solid.ttf';

import { iconFamilies } from './iconFamilies';
import { ThemeConstants } from './ThemeConstants';

/**
 * The file of each font family. All families are the same font, because two on a screen look like a mistake. "Light"
 * is the regular weight, because a barn is dark and its screens are dusty.
 */
export const fontFiles: Record<string, number> = {
  [ThemeConstants.HELVETICA_NORMAL]: Inter_400Regular,
  [ThemeConstants.HELVETICA_BOLD]: Inter_700Bold,
  [ThemeConstants.HELVETICA_LIGHT]: Inter_400Regular,
  [ThemeConstants.SF_PRO_DISPLAY]: Inter_400Regular,
  [ThemeConstants.SF_PRO_DISPLAY_MEDIUM]: Inter_500Medium,
  [ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD]: Inter_600SemiBold,
  [ThemeConstants.SF_PRO_DISPLAY_BOLD]: Inter_700Bold,
  [ThemeConstants.ROBOTO_REGULAR]: Inter_400Regular,
  [ThemeConstants.ROBOTO_BLACK]: Inter_700Bold,
  // Only the font files of the icons' package: its components would slow down the start, and aren't used.
  [iconFamilies.solid]: solidIcons,
  [iconFamilies.regular]: regularIcons,
  [iconFamilies.brands]: brandIcons,
};
