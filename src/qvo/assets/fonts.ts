import { Fraunces_500Medium } from '@expo-google-fonts/fraunces/500Medium';
import { Fraunces_500Medium_Italic } from '@expo-google-fonts/fraunces/500Medium_Italic';
import { HankenGrotesk_400Regular } from '@expo-google-fonts/hanken-grotesk/400Regular';
import { HankenGrotesk_400Regular_Italic } from '@expo-google-fonts/hanken-grotesk/400Regular_Italic';
import { HankenGrotesk_500Medium } from '@expo-google-fonts/hanken-grotesk/500Medium';
import { HankenGrotesk_500Medium_Italic } from '@expo-google-fonts/hanken-grotesk/500Medium_Italic';
import { HankenGrotesk_700Bold } from '@expo-google-fonts/hanken-grotesk/700Bold';
import { HankenGrotesk_700Bold_Italic } from '@expo-google-fonts/hanken-grotesk/700Bold_Italic';
import { IBMPlexMono_400Regular } from '@expo-google-fonts/ibm-plex-mono/400Regular';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_400Regular_Italic } from '@expo-google-fonts/inter/400Regular_Italic';

/** The faces of the app by family name. Each comes by its own path: a package's root pulls in all. */
export const orvaFonts = {
  'CooperBT-Medium': Fraunces_500Medium,
  'CooperBT-MediumItalic': Fraunces_500Medium_Italic,
  'ABCDiatype-Regular': HankenGrotesk_400Regular,
  'ABCDiatype-Medium': HankenGrotesk_500Medium,
  'ABCDiatype-Bold': HankenGrotesk_700Bold,
  'ABCDiatype-RegularItalic': HankenGrotesk_400Regular_Italic,
  'ABCDiatype-MediumItalic': HankenGrotesk_500Medium_Italic,
  'ABCDiatype-BoldItalic': HankenGrotesk_700Bold_Italic,
  'ABCDiatypeSemi-Mono-Regular': HankenGrotesk_400Regular,
  'ABCDiatypeSemi-Mono-Medium': HankenGrotesk_500Medium,
  'ABCDiatypeSemi-Mono-Bold': HankenGrotesk_700Bold,
  'ABCDiatypeSemi-Mono-RegularItalic': HankenGrotesk_400Regular_Italic,
  'ABCDiatypeSemi-Mono-MediumItalic': HankenGrotesk_500Medium_Italic,
  'ABCDiatypeSemi-Mono-BoldItalic': HankenGrotesk_700Bold_Italic,
};

/** The faces of the partner pages, which load them when they open. */
export const kelvoFonts = {
  'GT-America-VF': Inter_400Regular,
  'GT-America-Italic-VF': Inter_400Regular_Italic,
  'GT-America-Mono-VF': IBMPlexMono_400Regular,
};
