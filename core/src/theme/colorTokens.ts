/** The colours of the refreshed look, as the design tool names them. Code names them through `designTokens`. */

export interface ColorToken {
  $type: 'color';
  /** A colour, or the path of another token in braces. */
  $value: string;
}

const colors = <Name extends string>(values: Record<Name, string>) =>
  Object.fromEntries(
    Object.entries<string>(values).map(([name, $value]) => [name, { $type: 'color', $value }]),
  ) as Record<Name, ColorToken>;

type Step = 100 | 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900;

/** One family from its lightest step, 100, to its darkest, 900. */
const steps = <Family extends string>(family: Family, values: string[]) =>
  colors(
    Object.fromEntries(values.map((value, index) => [`${family}-${(index + 1) * 100}`, value])) as Record<
      `${Family}-${Step}`,
      string
    >,
  );

// biome-ignore format: a family a line.
export const primitiveColorTokens = {
  brand: steps('primary-brand', ['#e7ebff', '#bfd3fc', '#759ff9', '#4f86f7', '#3a7afe', '#242ee0', '#1d25b3', '#161c86', '#0d1167']),
  lucid_lime: steps('lucid-lime', ['#e7f9ae', '#ddf78e', '#d2f46f', '#c8f24f', '#bcf034', '#b0ee11', '#93c311', '#6a8b0e', '#232e05']),
  'think-pink': steps('think-pink', ['#ffcaf5', '#ff9cec', '#ff6ee3', '#ff40da', '#ff12d0', '#db00af', '#bb0096', '#99007c', '#74005d']),
  neural_green: steps('neural-green', ['#bff9df', '#8dffca', '#5fffb4', '#40ff9e', '#1ee98a', '#06b474', '#058d5b', '#026440', '#02432b']),
  neutral: steps('neutral', ['#f6f3f1', '#f4f0ed', '#e7dfd9', '#dacec6', '#ccbeb3', '#bdada1', '#ae9d8f', '#9f8c7e', '#8e7c6e']),
  error: steps('error', ['#fce9ea', '#f8ced2', '#f4a1ad', '#f0758d', '#e44c68', '#d3183c', '#a81230', '#7f0e24', '#5b0b1a']),
  warning: steps('warning', ['#fef9e2', '#fdf2bf', '#fce891', '#fadd64', '#f7cf38', '#ddb415', '#ab8b10', '#79630b', '#4b3d07']),
  ...steps('black', ['#f0f1f4', '#c5c6d3', '#9a9ab2', '#7c7c9c', '#414156', '#303042', '#303042', '#24243d', '#070723']),
  success: steps('success', ['#bff9df', '#8dffca', '#5fffb4', '#40ff9e', '#1ee98a', '#06b474', '#058d5b', '#026440', '#02432b']),
  white: colors({ white: '#ffffff' }),
};

/** What a colour is for. Each refers to one of the colours above. */
export const semanticColorTokens = {
  surface: colors({
    'surface-bg': '{white.white}',
    'surface-weak': '{neutral.neutral-100}',
    'surface-info': '{brand.primary-brand-500}',
    'surface-brand-strong': '{brand.primary-brand-600}',
    'surface-accent-weak': '{lucid_lime.lucid-lime-100}',
    'surface-accent-medium': '{lucid_lime.lucid-lime-300}',
    'surface-accent-strong': '{lucid_lime.lucid-lime-600}',
  }),
  warning: colors({
    'bg-warning-subtle': '{warning.warning-200}',
    'bg-warning-strong': '{warning.warning-500}',
  }),
  success: colors({
    'bg-success-subtle': '{neural_green.neural-green-100}',
    'bg-success-subtle-hover': '{neural_green.neural-green-200}',
    'bg-success-strong': '{neural_green.neural-green-500}',
    'bg-success-strong-hover': '{neural_green.neural-green-600}',
  }),
  error: colors({
    'bg-error-subtle': '{error.error-100}',
    'bg-error-subtle-hover': '{error.error-400}',
    'bg-error-strong': '{error.error-600}',
  }),
  bg: colors({
    'bg-weak': '{neutral.neutral-100}',
    'bg-strong': '{black-900}',
    'bg-brand': '{brand.primary-brand-600}',
    'bg-brand-strong': '{brand.primary-brand-900}',
    'bg-highlight': '{brand.primary-brand-100}',
    'bg-disabled': '{black-100}',
    'bg-selected': '{brand.primary-brand-200}',
    'bg-promotional': '{think-pink.think-pink-100}',
  }),
  border: colors({
    'border-brand': '{think-pink.think-pink-600}',
    'border-brand-strong': '{think-pink.think-pink-700}',
    'border-weak': '{neutral.neutral-300}',
    'border-strong': '{black-900}',
    'border-warning': '{warning.warning-500}',
    'border-warning-strong': '{warning.warning-800}',
    'border-error': '{error.error-400}',
    'border-error-strong': '{error.error-800}',
    'border-success': '{neural_green.neural-green-600}',
    'border-success-strong': '{success.success-800}',
    'border-highlight': '{brand.primary-brand-300}',
    'border-highlight-strong': '{brand.primary-brand-700}',
    'border-selected': '{brand.primary-brand-600}',
    'border-disabled': '{black-300}',
    'border-readonly': '{black-400}',
    'border-faq': '{brand.primary-brand-200}',
    'border-on-weak': '{brand.primary-brand-300}',
    'border-on-medium': '{brand.primary-brand-900}',
    'border-on-strong': '{brand.primary-brand-100}',
  }),
  container: colors({
    'container-bg': '{white.white}',
    'container-border-selected': '{brand.primary-brand-600}',
    'container-text': '{black-600}',
    'container-border': '{brand.primary-brand-200}',
    'container-title': '{white.white}',
  }),
  text: colors({
    'text-weak': '{black-400}',
    'text-body': '{black-600}',
    'text-strong': '{black-900}',
    'text-brand': '{brand.primary-brand-900}',
    'text-warning': '{warning.warning-600}',
    'text-error': '{error.error-600}',
    'text-success': '{neural_green.neural-green-600}',
    'text-highlight': '{brand.primary-brand-600}',
    'text-disabled': '{black-300}',
    'text-placeholder': '{black-300}',
    'text-link': '{brand.primary-brand-900}',
    'text-on-dark': '{white.white}',
  }),
  icons: colors({
    'icon-strong': '{black-900}',
    'icon-link': '{brand.primary-brand-900}',
    'icon-weak': '{neutral.neutral-600}',
    'icon-body': '{black-600}',
    'icon-warning': '{warning.warning-600}',
    'icon-error': '{error.error-600}',
    'icon-success': '{neural_green.neural-green-600}',
    'icon-highlight': '{brand.primary-brand-600}',
    'icon-disabled': '{black-300}',
    'icon-placeholder': '{black-200}',
    'icon-on-bg': '{white.white}',
  }),
  carousel: colors({
    'icon-on-light': '{brand.primary-brand-900}',
    'icon-on-light-disabled': '{black-400}',
    'icon-on-light-hover': '{black-400}',
    'icon-on-dark': '{white.white}',
    'icon-on-dark-disabled': '{brand.primary-brand-900}',
    'icon-on-dark-hover': '{brand.primary-brand-100}',
    'icon-on-neutral': '{white.white}',
    'icon-on-neutral-disabled': '{neutral.neutral-800}',
    'icon-on-neutral-hover': '{white.white}',
    'bg-on-light': '{brand.primary-brand-900}',
    'bg-on-light-hover': '{brand.primary-brand-800}',
    'bg-on-light-disabled': '{black-100}',
    'bg-on-neutral-disabled': '{neutral.neutral-400}',
    'bg-on-dark-disabled': '{brand.primary-brand-100}',
    'bg-on-dark': '{white.white}',
  }),
  button: colors({
    'button-primary-bg': '{think-pink.think-pink-600}',
    'button-primary-text': '{white.white}',
    'button-primary-icon-bg': '{think-pink.think-pink-700}',
    'button-primary-bg-hover': '{think-pink.think-pink-700}',
    'button-primary-bg-pressed': '{think-pink.think-pink-800}',
    'button-secondary-bg': '{brand.primary-brand-900}',
    'button-secondary-text': '{white.white}',
    'button-secondary-bg-hover': '{brand.primary-brand-800}',
    'button-secondary-bg-pressed': '{brand.primary-brand-900}',
    'button-accent-primary-bg': '{lucid_lime.lucid-lime-600}',
    'button-accent-primary-border': '{lucid_lime.lucid-lime-800}',
    'button-accent-primary-text': '{lucid_lime.lucid-lime-900}',
    'button-accent-primary-bg-hover': '{lucid_lime.lucid-lime-400}',
    'button-accent-bg-pressed': '{lucid_lime.lucid-lime-700}',
    'button-outline-accent-bg-hover': '{lucid_lime.lucid-lime-400}',
    'button-outline-primary-bg': '{white.white}',
    'button-outline-primary-bg-hover': '{think-pink.think-pink-700}',
    'button-outline-primary-border': '{think-pink.think-pink-600}',
    'button-outline-primary-text': '{think-pink.think-pink-700}',
    'button-outline-text-hover': '{white.white}',
    'button-outline-secondary-text': '{brand.primary-brand-900}',
    'button-outline-secondary-border': '{brand.primary-brand-900}',
    'button-outline-secondary-bg-hover': '{brand.primary-brand-900}',
    'button-ondark-bg': '{white.white}',
    'button-ondark-bg-hover': '{brand.primary-brand-200}',
    'button-ondark-text': '{brand.primary-brand-900}',
    'button-outline-ondark-text': '{white.white}',
    'button-outline-ondark-bg-hover': '{brand.primary-brand-200}',
    'button-outline-ondark-text-hover': '{brand.primary-brand-900}',
    'button-outline-ondark-border': '{white.white}',
    'button-ondark-bg-pressed': '{brand.primary-brand-400}',
    'button-link-text': '{brand.primary-brand-900}',
    'button-icon': '{white.white}',
    'button-group-bg': '{white.white}',
    'button-group-border': '{brand.primary-brand-200}',
    'button-group-bg-selected': '{brand.primary-brand-200}',
    'button-group-text': '{brand.primary-brand-900}',
    'button-group-text-on-light': '{white.white}',
    'button-group-text-selected': '{brand.primary-brand-900}',
  }),
  badge: colors({
    'badge-text': '{white.white}',
    'badge-bg-highlight': '{brand.primary-brand-500}',
    'badge-bg-brand': '{think-pink.think-pink-100}',
    'badge-bg-weak': '{neutral.neutral-100}',
    'badge-bg-info': '{neural_green.neural-green-200}',
  }),
  bubble: colors({
    'bubble-text-on-light': '{brand.primary-brand-900}',
    'bubble-text-on-dark': '{white.white}',
    'bubble-bg-sale': '{think-pink.think-pink-100}',
    'bubble-bg': '{brand.primary-brand-900}',
    'bubble-bg-brand': '{brand.primary-brand-600}',
    'bubble-bg-eSim': '{neural_green.neural-green-500}',
  }),
  ...colors({ divider: '{black-100}' }),
};
