import type { ReactElement } from 'react';
import { FlatList, type StyleProp, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { formatAmount } from '@/common/format/prices';
import { isUserHasMultipleSims } from '@/common/user/userState';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { Modal } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { dropDownStyles as styles } from './dropDownStyles';

/** An entry as the widget reads it. Callers put on what they need, and get the whole record back. */
export interface DropDownEntry {
  name?: string;
  nickname?: string | null;
  /** An amount; the cap for it is three times as much. */
  value?: unknown;
  flag?: ReactElement;
  displayname?: string;
  /** A calling code. */
  code?: string | number;
}

export interface DropDownSheetProps<Entry extends DropDownEntry> {
  isOpen: boolean;
  list: readonly Entry[];
  chosen?: Entry;
  onChoose(entry: Entry, index: number): void;
  onCancel(): void;
  title?: string;
  /** Shows flags and calling codes. */
  country?: boolean;
  /** With a `userType`, shows Dutch top-ups with the cap that belongs to each. */
  isAmountListNl?: boolean;
  userType?: unknown;
  /** "center" for a dialog in the middle; else a sheet from below. */
  modalPosition?: string;
  /** Of the panel. */
  modalContainer?: StyleProp<ViewStyle>;
  accessibilityID?: string;
}

/** The open list of a `SimpleDropDown`. */
export function DropDownSheet<Entry extends DropDownEntry>({
  isOpen,
  list,
  chosen,
  onChoose,
  onCancel,
  title,
  country,
  isAmountListNl,
  userType,
  modalPosition,
  modalContainer,
  accessibilityID = '',
}: DropDownSheetProps<Entry>) {
  const reskin = useReskinStyle();
  const { height } = useWindowDimensions();
  const isDutch = useSelector(() => Config.countryCode === NL);
  const hasSeveralSims = useSelector(isUserHasMultipleSims);
  const isInMiddle = modalPosition === 'center';
  const hasCaps = isDutch && isAmountListNl && Boolean(userType);
  /** A sheet from below stays in the lower half of the screen. */
  const maxHeight = 0.7 * (isInMiddle ? height - 40 : height / 2);

  const countryLook = reskin(ReskinTypes.font, {
    text: TextStyles.defaultBodyBase,
    color: SemanticColors.textBody,
  });
  const nameLook = reskin(ReskinTypes.font, { text: TextStyles.largeBody, color: SemanticColors.textStrong });
  const tickColor = reskin(ReskinTypes.color, { color: SemanticColors.iconHighlight });
  const drawCountry = ({ flag, displayname, code }: Entry) => (
    <View style={styles.country}>
      {flag}
      <Text
        testID={TEST_IDS.DROPDOWN_TEXT_DISPLAYNAME}
        style={[styles.entryText, countryLook, styles.countryName]}
      >
        {displayname}
      </Text>
      <Text testID={TEST_IDS.DROPDOWN_TEXT_CODE} style={[styles.entryText, countryLook]}>
        {code}
      </Text>
    </View>
  );
  const drawName = ({ name = '', nickname, value }: Entry) => (
    <>
      <Text testID={accessibilityID + name} style={[styles.entryText, nameLook]}>
        {hasCaps ? `${name} = ${formatAmount(3 * Number(value))}` : name}
      </Text>
      {nickname && !hasCaps && (
        <Text testID={TEST_IDS.ORDERHISTORY_NICKNAME_TEXT + nickname} style={[styles.entryText, nameLook]}>
          {nickname}
        </Text>
      )}
    </>
  );

  return (
    <Modal name={title} isVisible={isOpen} style={!isInMiddle && styles.atBottom} onClose={onCancel}>
      <View style={[styles.panel, { maxHeight }, !isInMiddle && styles.panelAtBottom, modalContainer]}>
        {title && (
          <Text
            role="heading"
            testID={TEST_IDS.DROPDOWN_TEXT_PLACEHOLDER}
            style={[styles.title, reskin(ReskinTypes.font, { text: TextStyles.titleSection })]}
          >
            {title}
          </Text>
        )}
        <FlatList
          role="radiogroup"
          aria-label={title}
          style={styles.list}
          contentContainerStyle={styles.listContent}
          data={list}
          extraData={chosen}
          keyExtractor={(_, index) => String(index)}
          ItemSeparatorComponent={isInMiddle && hasSeveralSims ? Separator : undefined}
          renderItem={({ item, index }) => (
            <Touchable
              role="radio"
              aria-checked={item === chosen}
              testID={TEST_IDS.CONTAINER}
              onPress={() => onChoose(item, index)}
              style={[styles.entry, styles.besideTick, isInMiddle && styles.entryInMiddle]}
              pressedStyle={styles.pressed}
            >
              {country ? drawCountry(item) : drawName(item)}
              {item === chosen && (
                <View style={styles.tick}>
                  <Icon name="check" size={20} color={tickColor} />
                </View>
              )}
            </Touchable>
          )}
        />
      </View>
    </Modal>
  );
}

const Separator = () => <View testID="dropDownSeparator" style={styles.separator} />;
