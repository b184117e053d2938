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
 * The face behind each font family of the theme. It is one face, whatever a family is called: two on a screen look
 * like a mistake. The lightest weight is the regular one, since a barn is dark and its screens are dusty.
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
  // Drawn without the components of the icons' package, which cost a start much and are not used.
  [iconFamilies.solid]: solidIcons,
  [iconFamilies.regular]: regularIcons,
  [iconFamilies.brands]: brandIcons,
};
