/** The type of the refreshed look, as the design tool names it. */

const tokens = <Type extends string, Key extends string>($type: Type, values: Record<Key, string>) =>
  Object.fromEntries(
    Object.entries<string>(values).map(([key, $value]) => [key, { $type, $value }]),
  ) as Record<Key, { $type: Type; $value: string }>;

export const typographyTokens = {
  'font-family': tokens('string', {
    'font-family': 'Vanilla Sans',
    titles: 'Tuvora Sans',
  }),
  'font-weight': tokens('dimension', {
    thin: '100',
    extralight: '200',
    light: '300',
    normal: '400',
    medium: '500',
    semibold: '600',
    bold: '700',
    extrabold: '800',
    black: '900',
  }),
  'line-height': tokens('dimension', {
    '2xs': '12px',
    xs: '16px',
    sm: '20px',
    base: '20px',
    md: '20px',
    lg: '28px',
    xl: '28px',
    '2xl': '36px',
    '3xl': '40px',
    '4xl': '40px',
    '5xl': '44px',
    '6xl': '56px',
    '7xl': '68px',
  }),
  'font-size': tokens('dimension', {
    '2xs': '10px',
    xs: '12px',
    sm: '14px',
    base: '16px',
    'base-large': '18px',
    md: '16px',
    lg: '18px',
    xl: '22px',
    '2xl': '28px',
    '3xl': '32px',
    '4xl': '32px',
    '5xl': '40px',
    '6xl': '60px',
  }),
};
