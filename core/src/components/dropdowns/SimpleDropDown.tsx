import { type ReactElement, useState } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { InputStatusType } from '@/common/enums/display';
import { testIDForContainer } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { FieldErrorRow } from '@/components/inputs/FieldErrorRow';
import { growing } from '@/components/kit/growing';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { getStyleByInputStatus } from '@/theme/inputStatusStyle';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { type DropDownEntry, DropDownSheet, type DropDownSheetProps } from './DropDownSheet';
import { dropDownStyles as styles } from './dropDownStyles';

export interface SimpleDropDownProps<Entry extends DropDownEntry>
  extends Pick<
    DropDownSheetProps<Entry>,
    'title' | 'country' | 'isAmountListNl' | 'userType' | 'modalPosition' | 'modalContainer'
  > {
  list?: readonly Entry[];
  /** The entry that is chosen at first, and again when this or the list changes. Below 0 the choice stays. */
  defaultSelectedIndex?: number;
  onItemSelected(entry: Entry, index: number): void;
  placeholderText?: string;
  placeHolderStyle?: StyleProp<TextStyle>;
  /** What is said when the list is closed without a choice; true marks the field without words. */
  validationReq?: string | boolean;
  editable?: boolean;
  /** Keeps the field visible while it is pressed. */
  activeOpacity?: boolean | number;
  container?: StyleProp<ViewStyle>;
  /** Before the arrow. */
  renderIcon?: ReactElement;
  accessibilityID?: string;
}

/** A field for a choice from a short list, which opens in a sheet. */
export function SimpleDropDown<Entry extends DropDownEntry>({
  list,
  defaultSelectedIndex = -1,
  onItemSelected,
  placeholderText,
  placeHolderStyle,
  validationReq,
  editable = true,
  activeOpacity,
  container,
  renderIcon,
  accessibilityID,
  ...sheet
}: SimpleDropDownProps<Entry>) {
  const reskin = useReskinStyle();
  const [isOpen, setOpen] = useState(false);
  const [isMissed, setMissed] = useState(false);
  const [chosen, setChosen] = useState<Entry>();
  const [last, setLast] = useState<{ list?: readonly Entry[]; index: number }>({ index: -1 });
  if (list !== last.list || defaultSelectedIndex !== last.index) {
    setLast({ list, index: defaultSelectedIndex });
    if (list && defaultSelectedIndex >= 0) setChosen(list[defaultSelectedIndex]);
  }

  const open = () => {
    setOpen(true);
    if (chosen) setMissed(false);
  };
  const cancel = () => {
    setOpen(false);
    if (validationReq && !chosen) setMissed(true);
  };
  const choose = (entry: Entry, index: number) => {
    onItemSelected(entry, index);
    setChosen(entry);
    setOpen(false);
    setMissed(false);
  };

  const name = sheet.title || placeholderText;
  const isMarked = isMissed && Boolean(validationReq);
  return (
    <>
      <Touchable
        aria-label={[...new Set([name, chosen ? labelOf(chosen, sheet.country) : placeholderText])]
          .filter(Boolean)
          .join(': ')}
        aria-expanded={isOpen}
        testID={accessibilityID}
        disabled={editable === false}
        pressedStyle={{ opacity: activeOpacity ? 1 : 0 }}
        onPress={open}
        style={growing([
          styles.field,
          container,
          editable === false && getStyleByInputStatus(InputStatusType.DISABLED),
          isMarked && styles.missing,
        ])}
      >
        {chosen ? (
          <Chosen entry={chosen} country={sheet.country} />
        ) : (
          <Text
            testID={TEST_IDS.DROPDOWN_TEXT_PLACEHOLDER}
            numberOfLines={1}
            style={[
              styles.placeholder,
              placeHolderStyle,
              reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase, color: SemanticColors.textWeak }),
            ]}
          >
            {placeholderText}
          </Text>
        )}
        {renderIcon && <View style={styles.icon}>{renderIcon}</View>}
        <View {...testIDForContainer(TEST_IDS.DOWN_ICON)} importantForAccessibility="no">
          {iconMapping.downArrow}
        </View>
      </Touchable>
      {isMarked && (
        <FieldErrorRow
          text={validationReq === true ? '' : validationReq}
          textId={TEST_IDS.DROPDOWN_TEXT_VALIDATIONREQ}
          style={styles.missingRow}
        />
      )}
      <DropDownSheet
        {...sheet}
        isOpen={isOpen}
        list={list ?? []}
        chosen={chosen}
        onChoose={choose}
        onCancel={cancel}
        accessibilityID={accessibilityID}
      />
    </>
  );
}

const labelOf = ({ name, nickname, displayname, code }: DropDownEntry, country?: boolean) =>
  (country ? [displayname, code] : [name, nickname]).filter(Boolean).join(' ');

function Chosen({ entry, country }: { entry: DropDownEntry; country?: boolean }) {
  const reskin = useReskinStyle();
  const look = reskin(ReskinTypes.isGBReskinEnabled)
    ? { text: TextStyles.defaultBodyBase, color: SemanticColors.textBrand }
    : { text: TextStyles.smallBody, color: SemanticColors.textBody };
  const text = (testID: string, content?: string | number) => (
    <Text testID={testID} style={[styles.chosenText, reskin(ReskinTypes.font, look)]}>
      {content}
    </Text>
  );
  if (country) {
    return (
      <View style={styles.chosen}>
        {entry.flag}
        {text(TEST_IDS.DROPDOWN_TEXT_CODE, entry.code)}
      </View>
    );
  }
  const { name, nickname } = entry;
  return (
    <View style={styles.chosen}>
      {text(`${TEST_IDS.DROPDOWN_TEXT_CODE}${name ?? ''}`, name)}
      {nickname && text(`${TEST_IDS.ORDERHISTORY_SELECTED_MSISDN_NICKNAME_TEXT}${nickname}`, nickname)}
    </View>
  );
}
