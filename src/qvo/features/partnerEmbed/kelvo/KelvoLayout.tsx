import { useFonts } from 'expo-font';
import { Stack } from 'expo-router';

import { kelvoFonts } from '@qvo/assets/fonts';

import { EmbedShell } from '../EmbedShell';
import { palette } from '../kit/palette';
import { SessionGate } from '../SessionGate';

const screenOptions = {
  headerShown: false,
  contentStyle: { backgroundColor: palette.surface.default },
};

/** The pages show in the fallback font until the partner's faces arrive, if they ever do. */
function useKelvoFonts() {
  const [isLoaded] = useFonts(kelvoFonts);
  return { isLoaded };
}

/** Holds the partner's pages back until the host page has signed the customer in. */
export function KelvoLayout() {
  useKelvoFonts();
  return (
    <SessionGate Frame={EmbedShell}>
      {/* A stack, so that the form keeps its choices while the customer reads the disclosure. */}
      <Stack
        screenOptions={screenOptions}
        screenLayout={({ children }) => <EmbedShell>{children}</EmbedShell>}
      />
    </SessionGate>
  );
}
