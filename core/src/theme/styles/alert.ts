import type { StyleProp, ViewStyle } from 'react-native';
import { type Looks, middleRow, row, type StyleGeneratorInput, square } from './generator';

/** What a style set changes of a button's inputs to fit it in. */
interface ButtonLook {
  variantSize?: 'big' | 'medium' | 'small';
  containerStyle?: StyleProp<ViewStyle>;
}

export function getAlertStyles({
  spacing,
  size,
  semanticColors,
  borderRadius,
  textStyles,
}: StyleGeneratorInput) {
  const { bg, border, container, error, icons, success, text, warning } = semanticColors;
  const tone = (
    backgroundColor: string,
    borderColor: string,
    tintColor = icons['icon-strong'],
    color = text['text-strong'],
  ) => ({ container: { backgroundColor, borderColor }, icon: { tintColor }, text: { color } });

  /** A small button, as high as its content, with some air over it. */
  const decorateButtonProps = <Props extends ButtonLook>(props?: Props) =>
    props && {
      ...props,
      variantSize: 'small' as const,
      containerStyle: [props.containerStyle, { height: undefined, paddingVertical: spacing['spacing-sm'] }],
    };

  return {
    container: {
      borderRadius: borderRadius['radius-l'],
      paddingHorizontal: spacing['spacing-2xl'],
      paddingVertical: spacing['spacing-xl'],
      borderWidth: 1,
    },
    header: {
      ...row,
      width: '100%',
      justifyContent: 'space-between',
      columnGap: spacing['spacing-sm'],
    },
    headerLeft: { ...middleRow, flex: 1, justifyContent: 'flex-start', gap: spacing['spacing-sm'] },
    icon: { ...square(size['size-sm']), resizeMode: 'contain' },
    content: { flexGrow: 1 },
    title: { ...textStyles['Large Body'], flexShrink: 1, marginRight: spacing['spacing-2xl'] },
    description: { ...textStyles['Default Body (Base)'], flexShrink: 1 },
    descriptionMargin: { marginTop: spacing['spacing-sm'] },
    buttonContainer: { ...row, gap: spacing['spacing-l'] },
    closeButton: { marginLeft: spacing['spacing-sm'] },
    closeIcon: square(size['size-sm']),
    variantStyles: {
      NEUTRAL: tone(container['container-bg'], border['border-weak']),
      WARNING: tone(warning['bg-warning-subtle'], border['border-warning']),
      SUCCESS: tone(success['bg-success-subtle'], border['border-success']),
      HIGHLIGHT: tone(bg['bg-highlight'], border['border-highlight']),
      ERROR: tone(
        error['bg-error-strong'],
        border['border-error-strong'],
        icons['icon-on-bg'],
        text['text-on-dark'],
      ),
    },
    htmlStyles: {
      titleTagStyle: {
        p: { margin: 0, padding: 0, flexShrink: 1, marginTop: -3, marginRight: spacing['spacing-2xl'] },
      },
    },
    decorateButtonProps,
  } satisfies Looks;
}
