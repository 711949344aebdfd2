/*
 * Builds the styles of a dropdown in two groups: the closed control in the page, and the modal
 * sheet that lists the options. The control is a bordered frame around a filled pill and a
 * chevron. The overlay fills the modal and pushes the sheet to the bottom edge, which is why only
 * the sheet's top corners are rounded.
 */
import { centred, fill, type Looks, middleRow, type StyleGeneratorInput, s, square, txt } from './generator';

/** A pill that opens a sheet of options. */
export function getGroupDropdown({
  semanticColors,
  spacing,
  size,
  borderRadius,
  textStyles,
}: StyleGeneratorInput) {
  const { bg, button, container, text } = semanticColors;

  // In the control, `flexGrow` lets the pill take the width that the chevron leaves. The handle's
  // radius of 3 is more than half its height of 5, so its ends are round. `disabled` sets only an
  // opacity, which fades the whole element with its children. `optionSelected` has no padding of
  // its own and is meant to lie over `option`.
  return {
    container: {
      ...middleRow,
      height: s(size['size-3xl']),
      alignSelf: 'flex-start',
      borderRadius: borderRadius['radius-2xl'],
      borderWidth: s(1),
      borderColor: button['button-group-border'],
      backgroundColor: button['button-group-bg'],
      padding: s(4),
    },
    pill: {
      ...middleRow,
      flexGrow: 1,
      justifyContent: 'center',
      height: s(40),
      paddingHorizontal: s(16),
      borderRadius: borderRadius['radius-2xl'],
      backgroundColor: button['button-group-bg-selected'],
    },
    label: txt(textStyles['Button (Base)'], button['button-group-text-selected']),
    dropdown: square(s(20)),
    chevronWrap: { ...centred, paddingHorizontal: s(12) },
    disabled: { opacity: 0.5 },

    modalOverlay: { flex: 1, backgroundColor: 'rgba(7, 7, 35, 0.50)', justifyContent: 'flex-end' },
    backdrop: fill,
    /** The handle of the sheet. */
    divider: {
      alignSelf: 'center',
      width: s(68),
      height: s(5),
      marginTop: s(spacing['spacing-md']),
      borderRadius: s(3),
      backgroundColor: bg['bg-disabled'],
    },
    sheet: {
      backgroundColor: container['container-bg'],
      borderTopLeftRadius: borderRadius['radius-xl'],
      borderTopRightRadius: borderRadius['radius-xl'],
      paddingHorizontal: s(spacing['spacing-xl']),
      paddingBottom: s(spacing['spacing-4xl']),
    },
    listTitleContainer: { ...centred, width: '100%', marginVertical: s(spacing['spacing-l']) },
    listTitle: txt(textStyles['Title Subsection'], text['text-highlight']),
    option: { paddingVertical: s(14), paddingHorizontal: s(10) },
    optionSelected: { backgroundColor: bg['bg-selected'], borderRadius: s(10) },
    optionText: txt(textStyles['Default Body (Base)'], text['text-link']),
  } satisfies Looks;
}
