import { type Looks, type StyleGeneratorInput, s, square } from './generator';

/** An on/off switch whose thumb carries a check or a cross. */
export function getSwitch({ size, spacing, semanticColors, borderRadius }: StyleGeneratorInput) {
  const { button, carousel, icons } = semanticColors;
  const round = { borderRadius: borderRadius['radius-2xl'] };
  const thumb = square(s(size['size-xs']));

  return {
    container: {},
    disabled: { opacity: 0.5 },
    track: {
      ...round,
      width: s(36),
      height: s(size['size-sm']),
      justifyContent: 'center',
      padding: spacing['spacing-2xs'],
    },
    thumb: { ...round, ...thumb },
    thumbLeft: { alignSelf: 'flex-start' },
    thumbRight: { alignSelf: 'flex-end' },
    thumbIcon: thumb,
    variantStyles: {
      primary: {
        trackActive: { backgroundColor: button['button-group-text'] },
        trackInactive: { backgroundColor: carousel['bg-on-neutral-disabled'] },
        thumbActive: { backgroundColor: icons['icon-on-bg'] },
        thumbInactive: { backgroundColor: icons['icon-on-bg'] },
        thumbIcon: { tintColor: button['button-group-text'] },
      },
      secondary: { trackActive: {}, trackInactive: {}, thumbActive: {}, thumbInactive: {}, thumbIcon: {} },
    },
  } satisfies Looks;
}
