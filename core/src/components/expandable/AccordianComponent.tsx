import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { testIDForContainer } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { DownArrowSvg, UpArrowSvg } from '@/components/icons/arrows';
import { MinusSvg, PlusSvg } from '@/components/icons/controls';
import { Icon } from '@/components/icons/Icon';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface IconProps {
  /** "plus/minus" for these signs; anything else for arrows. */
  iconName?: string;
  /** Larger arrows, in the colour of links. */
  arrows?: boolean;
  /** While open, a cross in place of the arrow. */
  enableCrossIcon?: boolean;
  iconColor?: ColorValue;
  /** Of the plus and the minus. */
  stroke?: ColorValue;
}

export interface AccordianProps extends IconProps {
  renderHeader(): ReactNode;
  /** The body. It is made anew with each opening. */
  children?: ReactNode;
  /** Whether it is open at first, and again whenever this changes. */
  expended?: boolean;
  /** Receives what the customer asks for: true to open. */
  onPressData?(isOpen: boolean): void;
  /** Leaves opening and closing to the caller, through `expended`. */
  isDisableMultipleExpand?: boolean;
  disableAccordian?: boolean;
  /** Of the header while it is pressed. */
  activeOpacity?: number | string;
  hideRightIcon?: boolean;
  noSeparator?: boolean;
  /** Draws the line under the whole section, not under its header. */
  hideSeparator?: boolean;
  separatorStyle?: StyleProp<ViewStyle>;
  /** Pulls the open body up to the header. */
  faqTypeVertical?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  headerContainer?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
}

const container = { ...testIDForContainer(TEST_IDS.CONTAINER), importantForAccessibility: 'no' } as const;

/** A section that opens and closes with a tap on its header. */
export function AccordianComponent({
  renderHeader,
  children,
  expended = false,
  onPressData,
  isDisableMultipleExpand = false,
  disableAccordian = false,
  activeOpacity,
  hideRightIcon = false,
  noSeparator = false,
  hideSeparator = false,
  separatorStyle,
  faqTypeVertical = false,
  containerStyle,
  headerContainer,
  bodyStyle,
  ...icon
}: AccordianProps) {
  const reskin = useReskinStyle();
  const [isOpen, setOpen] = useFollowedState(expended);
  const press = () => {
    if (!isDisableMultipleExpand) setOpen(!isOpen);
    onPressData?.(!isOpen);
  };

  return (
    <View {...container}>
      <View {...container} style={containerStyle}>
        <Touchable
          testID={TEST_IDS.CONTAINER}
          aria-expanded={isOpen}
          disabled={disableAccordian}
          pressedStyle={{ opacity: disableAccordian ? 1 : Number(activeOpacity) || 0 }}
          onPress={press}
          style={[styles.header, headerContainer, faqTypeVertical && isOpen && styles.closeToBody]}
        >
          <View {...container} style={styles.headerContent}>
            {renderHeader()}
          </View>
          {!hideRightIcon && <RightIcon {...icon} isOpen={isOpen} />}
        </Touchable>
        {!noSeparator && !hideSeparator && <View style={styles.separator} />}
        {isOpen && <View style={bodyStyle}>{children}</View>}
        {!noSeparator && hideSeparator && (
          <View
            style={[
              styles.separator,
              separatorStyle ?? styles.thinSeparator,
              reskin(ReskinTypes.bg, { color: SemanticColors.borderWeak }),
            ]}
          />
        )}
      </View>
    </View>
  );
}

function RightIcon({
  isOpen,
  iconName,
  arrows,
  enableCrossIcon,
  iconColor,
  stroke,
}: IconProps & { isOpen: boolean }) {
  const reskin = useReskinStyle();
  if (iconName === 'plus/minus') {
    const Sign = isOpen ? MinusSvg : PlusSvg;
    return <Sign height={13} width={13} stroke={stroke} />;
  }
  if (isOpen && enableCrossIcon) {
    return (
      <View style={styles.cross}>
        <Icon name="cross" size={24} />
      </View>
    );
  }
  const classicColor = arrows ? Theme.secondaryColors.magenta : COLORS.black;
  const color = iconColor ?? reskin(ReskinTypes.color, { color: SemanticColors.iconLink, old: classicColor });
  if (isOpen) return <UpArrowSvg color={color} width={20} height={arrows ? 20 : 11} />;
  return <DownArrowSvg color={color} width={20} height={arrows ? 12 : 11} />;
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 23,
    paddingLeft: 24,
    paddingRight: 30,
  },
  closeToBody: { marginBottom: -10 },
  headerContent: { flex: 1 },
  cross: { alignSelf: 'flex-start' },
  separator: { height: 1, marginLeft: 20, backgroundColor: COLORS.tuvoraGrey3 },
  thinSeparator: { height: 0.5, backgroundColor: COLORS.tuvoraDarkBlue },
});
