export const AEM_VARIANTS = {
  primary: 'primary',
  secondary: 'secondary',
} as const;

export const AEMVariationTypes = {
  variation2: 'variation2',
} as const;

export const VariantTypes = {
  Primary: 'primary',
  Secordary: 'secondary',
  Tertiary: 'tertiary',
  Transactional: 'transactional',
  Radio: 'radio',
} as const;

export const AemButtonType = {
  Outline: 'outline',
  Solid: 'solid',
} as const;

export const AppNavigationType = {
  ReferAndEarn: 'refer_and_earn',
} as const;

export const UsageDesignFlow = {
  withChart: 'withChart',
  withChartListing: 'listChartToggle',
} as const;
