/*
 * Lets the customer pick one of several groups from a sheet at the bottom of the screen. The
 * component holds nothing but whether that sheet is open; the choice belongs to the parent, which
 * hands in a key and learns of a new one through the callback. A press on the pill opens the
 * sheet, and a press on an option reports its key and closes it again.
 */
import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DROPDOWN_OPTIONS_LABEL } from '@/common/constants/fallbackTexts';
import {
  BUY_PLAN_CARD_DROPDOWN_LABEL,
  OPTION_LABEL,
  OVERLAY_LABEL,
  SHEET_LABEL,
} from '@/common/constants/testIdParts';
import { Touchable } from '@/components/buttons/Touchable';
import { images } from '@/components/kit/images';
import { Text } from '@/components/kit/Text';
import { Modal } from '@/components/modal/Modal';
import { useTheme } from '@/theme/ThemeProvider';
import type { GroupOption } from './productGroups';

interface GroupDropdownProps {
  options: GroupOption[];
  /** The key of the chosen option. */
  value?: string;
  /**
   * Called for a press on any option, the chosen one included, so the receiver must cope with a
   * key it already has.
   */
  onChange(key: string): void;
  listTitle?: string;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Becomes the test id of the pill and the prefix of those of the overlay, the sheet and the
   * options. It is not read out to the customer.
   */
  accessibilityID?: string;
}

/** A pill that names the chosen group of offers, and opens a sheet with all of them. */
export function GroupDropdown({
  options,
  value,
  onChange,
  listTitle,
  disabled = false,
  containerStyle,
  accessibilityID: id = BUY_PLAN_CARD_DROPDOWN_LABEL,
}: GroupDropdownProps) {
  const looks = useTheme().components.groupDropdown;
  const [isOpen, setOpen] = useState(false);
  // Undefined if no option has the key. The pill is then blank, its spoken label falls back to the
  // name below, and no option is marked.
  const chosen = options.find(({ key }) => key === value);
  // An empty title falls back as well, since the modal, the radio group and a pill without a
  // choice need a name for screen readers.
  const name = listTitle || DROPDOWN_OPTIONS_LABEL;

  return (
    <>
      <Touchable
        testID={id}
        aria-label={chosen?.label || name}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={() => setOpen(true)}
        style={[looks.container, containerStyle, disabled && looks.disabled]}
      >
        <View style={looks.pill}>
          <Text numberOfLines={1} style={looks.label}>
            {chosen?.label}
          </Text>
        </View>
        <View style={looks.chevronWrap}>
          <images.icons.dropdownArrow {...looks.dropdown} />
        </View>
      </Touchable>
      <Modal
        name={name}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        testID={`${id}-${OVERLAY_LABEL}`}
        style={styles.atBottom}
      >
        <View testID={`${id}-${SHEET_LABEL}`} style={[looks.sheet, styles.sheet]}>
          <View style={looks.divider} />
          <View style={looks.listTitleContainer}>
            {listTitle ? (
              <Text role="heading" aria-level={2} style={looks.listTitle}>
                {listTitle}
              </Text>
            ) : null}
          </View>
          <ScrollView role="radiogroup" aria-label={name} bounces={false}>
            {options.map((option) => (
              <Touchable
                key={option.index}
                testID={`${id}-${OPTION_LABEL}-${option.key}`}
                role="radio"
                aria-checked={option === chosen}
                onPress={() => {
                  // The sheet closes whether or not the parent takes over the key, as its state
                  // doesn't depend on the value.
                  onChange(option.key);
                  setOpen(false);
                }}
                style={[looks.option, option === chosen && looks.optionSelected]}
              >
                <Text style={looks.optionText}>{option.label}</Text>
              </Touchable>
            ))}
          </ScrollView>
        </View>
      </Modal>
    </>
  );
}

/**
 * The sheet sits on the lower edge and takes at most 80 per cent of the height; a longer list of
 * options scrolls inside it.
 */
const styles = StyleSheet.create({
  atBottom: { margin: 0, justifyContent: 'flex-end' },
  sheet: { maxHeight: '80%' },
});
