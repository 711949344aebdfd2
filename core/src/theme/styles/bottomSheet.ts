/*
 * Builds the style set of a bottom sheet: its frame, handle, content, texts and buttons. Besides
 * styles it returns one function, `decorateButtonProps`, which changes the props of a button
 * before it is drawn in the sheet. The values used more than once are made first and shared within
 * the result.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { type Looks, type StyleGeneratorInput, square, txt } from './generator';

/** The kit's sheet. */
export function getBottomSheetStyles({
  semanticColors,
  spacing,
  size,
  textStyles,
  borderRadius,
}: StyleGeneratorInput) {
  const { border, container, text } = semanticColors;
  // Shared by the plain description and by the `p` tag of a description with markup, so that both
  // look alike. The tag adds a zero margin.
  const description = txt(textStyles['Default Body (Base)'], text['text-body'], { textAlign: 'center' });
  // Spread after the caller's props in `decorateButtonProps`, so it replaces a `containerStyle`
  // given there, as 'medium' replaces a `variantSize`. Without props the function returns
  // undefined and adds nothing.
  const fullWidth: ViewStyle = { width: '100%' };

  return {
    container: {
      backgroundColor: container['container-bg'],
      borderTopLeftRadius: borderRadius['radius-xl'],
      borderTopRightRadius: borderRadius['radius-xl'],
      borderWidth: StyleSheet.hairlineWidth,
    },
    handleIndicator: {
      width: size['size-5xl'],
      height: 5,
      borderRadius: borderRadius['radius-xs'],
      backgroundColor: border['border-weak'],
    },
    handleContainerStyle: { paddingTop: spacing['spacing-l'], paddingBottom: spacing['spacing-xl'] },
    content: {
      paddingHorizontal: spacing['spacing-xl'],
      paddingBottom: spacing['spacing-l'],
      gap: spacing['spacing-l'],
    },
    iconContainer: { alignSelf: 'center' },
    icon: square(size['size-3xl']),
    title: txt(textStyles.H5, text['text-highlight'], { textAlign: 'center' }),
    description,
    underLineText: { textDecorationLine: 'underline', color: text['text-link'] },
    buttonsContainer: { gap: spacing['spacing-md'], flexGrow: 1 },
    descriptionTagsStyles: { p: { ...description, margin: 0 } },
    /** A button of medium size, as wide as the sheet. */
    decorateButtonProps: <Props extends object>(props?: Props) =>
      props && { ...props, variantSize: 'medium' as const, containerStyle: fullWidth },
  } satisfies Looks;
}
