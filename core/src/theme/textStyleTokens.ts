/** The text styles of the refreshed look, made of the type in `typographyTokens`. */

const style = (
  fontFamily: string,
  fontSize: string,
  fontWeight: number,
  lineHeight: string,
  letterSpacing: string,
  textTransform = 'none',
) => ({
  $type: 'typography' as const,
  $value: {
    fontFamily,
    fontSize: `{font-size.${fontSize}}`,
    fontWeight,
    letterSpacing,
    lineHeight: `{line-height.${lineHeight}}`,
    textTransform,
    textDecoration: 'none',
  },
});

const TITLES = '{font-family.titles}';
const BODY = '{font-family.font-family}';

// biome-ignore format: a style a line: family, size, weight, line height, letter spacing, case.
export const textStyleTokens = {
  H1: style(TITLES, '6xl', 700, '6xl', '0%'),
  H2: style(TITLES, '5xl', 700, '5xl', '0px'),
  H3: style(TITLES, '4xl', 700, '3xl', '0px'),
  H4: style(TITLES, '3xl', 700, '2xl', '0px'),
  H5: style(TITLES, '2xl', 700, 'lg', '0px'),
  'Title Screen': style(BODY, '3xl', 700, '2xl', '0%'),
  'Title Section': style(BODY, 'xl', 600, 'xl', '0%'),
  'Title Subsection': style(BODY, 'lg', 600, 'lg', '0%'),
  'Large Body': style(BODY, 'base-large', 600, 'md', '0%'),
  'Small Body': style('Vanilla Sans', 'sm', 500, 'xs', '0%'),
  'Default Body (Base)': style('Vanilla Sans', 'base', 500, 'base', '0%'),
  'Title body': style('Vanilla Sans', 'md', 500, 'md', '0%'),
  'Button (brand CTA)': style(BODY, 'md', 600, 'md', '0%'),
  'Button (Base)': style(BODY, 'base', 600, 'base', '0%'),
  'Small links': style(BODY, 'sm', 600, 'sm', '0%'),
  'Caption Large': style(BODY, 'md', 600, 'md', '0%', 'uppercase'),
  'CAPTION Default': style(BODY, 'sm', 600, 'sm', '0%', 'uppercase'),
  'CAPTION Small': style(BODY, 'xs', 600, 'xs', '0%', 'uppercase'),
  'Label Default': style(BODY, 'xs', 600, 'xs', '0%'),
  'Label Small': style(BODY, '2xs', 600, '2xs', '0%'),
};
