import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextIconButton, type TextIconButtonProps } from '@/components/buttons/TextIconButton';
import { TVToggleSwitch } from '@/components/choices/TVToggleSwitch';
import { InfoFillIconSVG } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface LineCardProps {
  /** A promotion, in a band across the top. */
  bannerText?: string;
  bannerTestID?: string;
  /** One below the other, with a gap. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** The frame of every line of the cart. The space around it is its caller's. */
export function LineCard({ bannerText, bannerTestID, children, style, contentStyle }: LineCardProps) {
  const reskin = useReskinStyle();
  return (
    <View style={[styles.card, style]}>
      {bannerText ? (
        <View style={[styles.banner, reskin(ReskinTypes.bg, { color: SemanticColors.textHighlight })]}>
          <Body size="small" bold tone="onDark" testID={bannerTestID} style={styles.centred}>
            {bannerText}
          </Body>
        </View>
      ) : null}
      <View style={[styles.content, contentStyle]}>{children}</View>
    </View>
  );
}

export const Separator = () => <View style={styles.separator} />;

/** A small button at the foot of a card, such as "Remove". */
export function FootButton(button: TextIconButtonProps) {
  return <TextIconButton capitalizeText size={14} {...button} style={styles.footButton} />;
}

interface NoteProps {
  children?: ReactNode;
  hasIcon?: boolean;
  testID?: string;
}

/** Small print of a line. Without a text it takes no room. */
export function Note({ children, hasIcon = true, testID }: NoteProps) {
  const reskin = useReskinStyle();
  if (!children) return null;
  return (
    <View style={styles.note}>
      {hasIcon && (
        <View testID={TEST_IDS.INFO_LIGHT_BLUE_ICON} style={styles.noteIcon}>
          <InfoFillIconSVG
            width={16}
            height={16}
            fill={reskin(ReskinTypes.color, { color: SemanticColors.iconLink })}
          />
        </View>
      )}
      <Body size="small" tone="muted" testID={testID} style={lineStyles.wide}>
        {children}
      </Body>
    </View>
  );
}

interface SwitchRowProps {
  label?: string;
  isOn: boolean;
  onChange(isOn: boolean): void;
  labelTestID: string;
  /** "enabled" or "disabled" is added to it. */
  switchTestID: string;
}

export function SwitchRow({ label, isOn, onChange, labelTestID, switchTestID }: SwitchRowProps) {
  return (
    <View style={lineStyles.row}>
      <Body bold tone="strong" testID={labelTestID} style={lineStyles.wide}>
        {label}
      </Body>
      <TVToggleSwitch
        label={label}
        defaultOn={isOn}
        overrideToggleFlag
        onChangeState={onChange}
        size={6}
        switchColor={COLORS.tuvoraWhite}
        accessibilityID={`${switchTestID}${isOn ? 'enabled' : 'disabled'}`}
      />
    </View>
  );
}

export const lineStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flex: 1 },
  price: { fontSize: 22, lineHeight: 28 },
  struck: { textDecorationLine: 'line-through' },
});

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 12, backgroundColor: COLORS.tuvoraWhite },
  banner: { paddingHorizontal: 16, paddingVertical: 6, backgroundColor: COLORS.tuvoraFuschiaDark },
  centred: { textAlign: 'center' },
  content: { gap: 12, padding: 16 },
  separator: { height: 1, backgroundColor: COLORS.lightGrey1 },
  footButton: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  note: { flexDirection: 'row', gap: 8 },
  noteIcon: { marginTop: 2 },
});
