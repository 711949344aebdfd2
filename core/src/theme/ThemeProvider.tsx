import { createContext, type ReactNode, useContext, useState } from 'react';
import { generateComponentStyles } from './componentStyles';
import { buildConfig, convertTypographyTokens } from './convertTokens';
import { scaleTokens } from './scaleTokens';
import { typographyTokens } from './typographyTokens';

function buildTheme() {
  const { colors } = buildConfig();
  const base = { colors, typo: convertTypographyTokens(typographyTokens), scales: scaleTokens };
  return { ...base, components: generateComponentStyles(base) };
}

/** The refreshed look: colours, type, scales, and a style set for each component. Read it, never change it. */
export type ThemeRecord = ReturnType<typeof buildTheme>;

export const ThemeContext = createContext<ThemeRecord | undefined>(undefined);

/** Builds the theme once for everything below it; neither country nor content changes it. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const [theme] = useState(buildTheme);
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

export function useTheme(): ThemeRecord {
  const theme = useContext(ThemeContext);
  if (!theme) throw new Error('useTheme must be used within a ThemeProvider');
  return theme;
}
