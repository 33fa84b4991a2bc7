import { Merriweather_400Regular } from '@expo-google-fonts/merriweather/400Regular';
import { Montserrat_300Light } from '@expo-google-fonts/montserrat/300Light';
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_400Regular_Italic } from '@expo-google-fonts/montserrat/400Regular_Italic';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Montserrat_700Bold_Italic } from '@expo-google-fonts/montserrat/700Bold_Italic';
import { loadAsync } from 'expo-font';

/**
 * The font files, by the family names that the styles use. Montserrat replaces Gotham: with a Gotham licence,
 * list its files here and, for the browser, in `fonts.web.ts`.
 */
const files = {
  'Gotham-Book': Montserrat_400Regular,
  'Gotham-Medium': Montserrat_500Medium,
  'Gotham-Bold': Montserrat_700Bold,
  'Gotham-Light': Montserrat_300Light,
  'Gotham-BookItalic': Montserrat_400Regular_Italic,
  'Gotham-BoldItalic': Montserrat_700Bold_Italic,
  'Merriweather-Regular': Merriweather_400Regular,
};

export const loadFonts = () => loadAsync(files);
