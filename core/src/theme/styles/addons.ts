import { centred, type Looks, middleRow, row, type StyleGeneratorInput, square, txt } from './generator';

/** The dashboard card of add-ons that a contract customer switches on and off. */
export function getAddonsCard({ semanticColors, borderRadius, spacing, textStyles }: StyleGeneratorInput) {
  const { bg, container, text } = semanticColors;

  return {
    container: { marginHorizontal: spacing['spacing-xl'], marginBottom: spacing['spacing-2xl'] },
    title: { ...textStyles['Large Body'], marginBottom: spacing['spacing-l'] },
    card: {
      overflow: 'hidden',
      padding: spacing['spacing-xl'],
      borderRadius: borderRadius['radius-l'],
      backgroundColor: container['container-bg'],
    },
    divider: { height: 1, marginVertical: spacing['spacing-xl'], backgroundColor: bg['bg-disabled'] },
    modalStyle: { ...centred, alignSelf: 'center', height: '100%', width: '100%', margin: 0 },
    successCardStyle: {
      marginHorizontal: spacing['spacing-2xl'],
      paddingTop: spacing['spacing-xl'],
      paddingBottom: spacing['spacing-5xl'],
    },
    extraAlertContainer: { paddingBottom: spacing['spacing-xl'] },
    successModalDescription: txt(textStyles['Default Body (Base)'], text['text-on-dark'], {
      width: '100%',
      marginTop: 0,
      textAlign: 'center',
    }),
    activeRetentionPromoLabel: { marginBottom: spacing['spacing-md'] },
    htmlStyles: { successModalTagStyles: { p: { marginVertical: 0 } } },
  } satisfies Looks;
}

export function getAddonsItem({ semanticColors, spacing, size, textStyles }: StyleGeneratorInput) {
  const { button, text } = semanticColors;

  return {
    container: {},
    containerRow: { ...row, justifyContent: 'space-between', alignItems: 'flex-end' },
    content: { flex: 1, marginRight: spacing['spacing-md'] },
    titleRow: { ...row, marginBottom: spacing['spacing-md'] },
    title: { ...textStyles['Large Body'], flexShrink: 1 },
    price: textStyles['Default Body (Base)'],
    infoContainer: { marginLeft: spacing['spacing-xs'] },
    infoIcon: { ...square(size['size-sm']), resizeMode: 'stretch' },
    outlineInfoStyle: { marginTop: spacing['spacing-xl'] },
    deactivationPeriodContainer: { ...middleRow, flex: 0.9, marginTop: spacing['spacing-md'] },
    deactivationLabel: txt(textStyles['Label Default'], text['text-highlight']),
    pendingCancellationContainer: {
      ...middleRow,
      justifyContent: 'space-between',
      marginTop: spacing['spacing-xs'],
    },
    pendingCancellationCta: { ...middleRow, maxWidth: '50%' },
    pendingCancellationText: txt(textStyles['Small links'], button['button-primary-bg'], {
      marginRight: spacing['spacing-2xs'],
    }),
    htmlStyles: { nameTagStyle: { p: { ...textStyles['Large Body'], margin: 0 } } },
  } satisfies Looks;
}
