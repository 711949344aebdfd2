/** Steps for spaces, sizes and corners, in layout units. */
export const scaleTokens = {
  spacing: {
    'spacing-2xs': 2,
    'spacing-xs': 4,
    'spacing-sm': 8,
    'spacing-md': 12,
    'spacing-l': 16,
    'spacing-xl': 20,
    'spacing-2xl': 24,
    'spacing-3xl': 32,
    'spacing-4xl': 40,
    'spacing-5xl': 48,
  },
  size: {
    'size-2xs': 12,
    'size-xs': 16,
    'size-sm': 20,
    'size-md': 24,
    'size-l': 28,
    'size-xl': 32,
    'size-2xl': 40,
    'size-3xl': 48,
    'size-4xl': 56,
    'size-5xl': 72,
  },
  borderRadius: {
    'radius-2xs': 2,
    'radius-xs': 4,
    'radius-sm': 6,
    'radius-md': 8,
    'radius-l': 12,
    'radius-xl': 20,
    // Rounds both ends of any control fully.
    'radius-2xl': 1000,
  },
};
