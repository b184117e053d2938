import { Arimo_400Regular } from '@expo-google-fonts/arimo/400Regular';
import { Arimo_700Bold } from '@expo-google-fonts/arimo/700Bold';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_900Black } from '@expo-google-fonts/roboto/900Black';
import brandIcons from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome5_Brands.ttf';
import regularIcons from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome5_Regular.ttf';
import solidIcons from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome5_Solid.ttf';

import { iconFamilies } from './iconFamilies';
import { ThemeConstants } from './ThemeConstants';

/** The face behind each font family of the theme: free ones of the same measure for those we can't ship. */
export const fontFiles: Record<string, number> = {
  [ThemeConstants.HELVETICA_NORMAL]: Arimo_400Regular,
  [ThemeConstants.HELVETICA_BOLD]: Arimo_700Bold,
  [ThemeConstants.HELVETICA_LIGHT]: Arimo_400Regular,
  [ThemeConstants.SF_PRO_DISPLAY]: Inter_400Regular,
  [ThemeConstants.SF_PRO_DISPLAY_MEDIUM]: Inter_500Medium,
  [ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD]: Inter_600SemiBold,
  [ThemeConstants.SF_PRO_DISPLAY_BOLD]: Inter_700Bold,
  [ThemeConstants.ROBOTO_REGULAR]: Roboto_400Regular,
  [ThemeConstants.ROBOTO_BLACK]: Roboto_900Black,
  // Drawn without the components of the icons' package, which cost a start much and are not used.
  [iconFamilies.solid]: solidIcons,
  [iconFamilies.regular]: regularIcons,
  [iconFamilies.brands]: brandIcons,
};
