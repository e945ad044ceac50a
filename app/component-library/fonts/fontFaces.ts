import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_400Regular_Italic } from '@expo-google-fonts/inter/400Regular_Italic';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Newsreader_500Medium } from '@expo-google-fonts/newsreader/500Medium';

export interface FontFace {
  source: number;
  weight: 400 | 500 | 600;
  style?: 'italic';
}

/** The font files for each family name that styles may use. */
export const fontFaces: Readonly<Record<string, readonly FontFace[]>> = {
  'ZUDO Text': [
    { source: Inter_400Regular, weight: 400 },
    { source: Inter_400Regular_Italic, weight: 400, style: 'italic' },
    { source: Inter_500Medium, weight: 500 },
    { source: Inter_600SemiBold, weight: 600 },
  ],
  'Dadezu Davidir': [{ source: Newsreader_500Medium, weight: 500 }],
  // Families with a single font, for styles that do not set a weight.
  'ZUDOText-Rg': [{ source: Inter_400Regular, weight: 400 }],
  'ZUDOText-Md': [{ source: Inter_500Medium, weight: 500 }],
};
