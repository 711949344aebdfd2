import { type RefObject, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useLater } from '@/common/hooks/timers';
import { Touchable } from '@/components/buttons/Touchable';
import { DownArrowSvg, UpArrowSvg } from '@/components/icons/arrows';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TextInput } from '@/components/inputs/TextInput';
import { growing } from '@/components/kit/growing';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { dropDownStyles as styles } from './dropDownStyles';

/** An option as the widget reads it. Callers put on what they need, and get the whole record back. */
export interface ListOption {
  name?: string;
  /** Stands smaller behind the name. The search finds it too. */
  otherName?: string;
  /** A picture of the content. */
  icon?: string;
}

interface ListDropDownProps<Option extends ListOption> {
  options?: readonly Option[];
  /** The option that is chosen at first. */
  currentSelectedItem?: Option | null;
  /** Makes the choice follow `currentSelectedItem`, also back to nothing. */
  isEnableItemNull?: boolean;
  onSelect(option: Option): void;
  placeHolderText?: string;
  /** Turns the open button into a search box. */
  isSearchable?: boolean;
  isDisable?: boolean;
  /** Of the page: it scrolls to the list after each press. */
  scrollRef?: RefObject<{ scrollTo(to: { x: number; y: number; animated: boolean }): void } | null>;
  showScrollBarsByDefault?: boolean;
  placeHolderStyle?: StyleProp<TextStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  dropDownButtonTextDisableStyle?: StyleProp<TextStyle>;
  dropDownbuttonStyle?: StyleProp<ViewStyle>;
  dropdownStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  accessibilityID?: string;
}

const scrollDelay = 500;

/** The options whose names hold what was typed. */
function searchOptions<Option extends ListOption>(options: readonly Option[], text: string) {
  if (!text.trim()) return options;
  const wanted = text.toLowerCase();
  return options.filter(({ name, otherName }) =>
    [name, otherName].some((words) => words?.toLowerCase().includes(wanted)),
  );
}

const labelOf = ({ name, otherName }: ListOption) => [name, otherName].filter(Boolean).join(', ');

/**
 * A button that unfolds a list under itself, over the page. What follows it on the page covers the list, unless
 * the row of the page that holds it has a higher `zIndex`.
 */
export function ListDropDown<Option extends ListOption>({
  options = [],
  currentSelectedItem,
  isEnableItemNull = false,
  onSelect,
  placeHolderText,
  isSearchable = false,
  isDisable = false,
  scrollRef,
  showScrollBarsByDefault = false,
  placeHolderStyle = styles.buttonPlaceholder,
  buttonTextStyle,
  dropDownButtonTextDisableStyle = styles.buttonTextDisabled,
  dropDownbuttonStyle,
  dropdownStyle,
  itemTextStyle,
  accessibilityID,
}: ListDropDownProps<Option>) {
  const reskin = useReskinStyle();
  const { t } = useTranslation();
  const { later } = useLater();
  const [chosen, setChosen] = useState(currentSelectedItem);
  const [lastGiven, setLastGiven] = useState(currentSelectedItem);
  const [isOpen, setOpen] = useState(false);
  const [searchText, setSearchText] = useState('');
  if (currentSelectedItem !== lastGiven) {
    setLastGiven(currentSelectedItem);
    if (isEnableItemNull) setChosen(currentSelectedItem);
  }

  const press = () => {
    if (!isDisable) setOpen(!isOpen);
    if (scrollRef) later(scrollDelay, () => scrollRef.current?.scrollTo({ x: 0, y: 200, animated: true }));
  };
  const choose = (option: Option) => {
    setChosen(option);
    setSearchText('');
    setOpen(false);
    onSelect(option);
  };

  const isSearching = isOpen && isSearchable;
  const rows = isSearchable ? searchOptions(options, searchText) : options;
  const stateStyle = isDisable
    ? dropDownButtonTextDisableStyle
    : chosen?.name
      ? buttonTextStyle
      : placeHolderStyle;
  const { grey3 } = Theme.monochromeColors;
  const arrowColor = isDisable ? grey3 : Theme.primaryColors.darkChambray;
  const arrow = isOpen ? (
    <UpArrowSvg width={20} height={8} color={arrowColor} />
  ) : (
    <DownArrowSvg width={20} height={8} viewBox="0 0 20 11" color={arrowColor} />
  );
  const buttonStyle = growing([styles.button, dropDownbuttonStyle]);

  return (
    <View style={isOpen && own.raised}>
      {isOpen && (
        <Touchable
          testID="dropDownCatcher"
          accessible={false}
          onPress={() => setOpen(false)}
          style={styles.catcher}
        />
      )}
      {isSearching ? (
        <View style={buttonStyle}>
          <TextInput
            autoFocus
            testID={accessibilityID}
            aria-label={placeHolderText}
            value={searchText}
            onChangeText={setSearchText}
            placeholder={placeHolderText}
            placeholderTextColor={grey3}
            autoCorrect={false}
            style={[styles.searchBox, buttonTextStyle]}
          />
          <Touchable aria-label={t('close')} onPress={press} style={own.arrow}>
            {arrow}
          </Touchable>
        </View>
      ) : (
        <Touchable
          aria-label={chosen?.name ? labelOf(chosen) : placeHolderText}
          aria-expanded={isOpen}
          aria-disabled={isDisable}
          // A browser hears only of this one. With a page to scroll, a press still has a job.
          disabled={isDisable && !scrollRef}
          testID={accessibilityID}
          onPress={press}
          style={buttonStyle}
          pressedStyle={!isDisable && own.pressed}
        >
          <View style={styles.chosen}>
            {chosen?.icon && <OptionIcon path={chosen.icon} />}
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[
                styles.buttonText,
                stateStyle,
                reskin(ReskinTypes.font, { text: TextStyles.labelSmall }),
              ]}
            >
              {chosen?.name || placeHolderText}
            </Text>
            {chosen?.otherName && (
              <Text
                style={[styles.otherName, reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase })]}
              >
                {chosen.otherName}
              </Text>
            )}
          </View>
          {arrow}
        </Touchable>
      )}
      {isOpen && (
        <View testID={accessibilityID} style={[styles.unfolded, dropdownStyle]}>
          <ScrollView
            role="radiogroup"
            nestedScrollEnabled
            keyboardShouldPersistTaps="handled"
            persistentScrollbar={showScrollBarsByDefault}
          >
            {rows.map((option, index) => (
              <Touchable
                key={index}
                aria-label={labelOf(option)}
                role="radio"
                aria-checked={option === chosen}
                testID={accessibilityID && `${accessibilityID}-${index}`}
                onPress={() => choose(option)}
                style={[styles.entry, own.option]}
                pressedStyle={[styles.pressed, reskin(ReskinTypes.bg, { color: SemanticColors.bgSelected })]}
              >
                {option.icon && <OptionIcon path={option.icon} />}
                <Text
                  style={[
                    styles.entryText,
                    itemTextStyle,
                    reskin(ReskinTypes.font, {
                      text: TextStyles.defaultBodyBase,
                      color: SemanticColors.textBody,
                    }),
                  ]}
                >
                  {option.name}
                </Text>
                {option.otherName && (
                  <Text
                    style={[styles.otherName, reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase })]}
                  >
                    {option.otherName}
                  </Text>
                )}
              </Touchable>
            ))}
            {rows.length === 0 && (
              <Text
                aria-live="polite"
                style={[
                  styles.noneFound,
                  reskin(ReskinTypes.font, { text: TextStyles.labelSmall, color: SemanticColors.textBody }),
                ]}
              >
                {t('noResultFound')}
              </Text>
            )}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

const OptionIcon = ({ path }: { path: string }) => (
  <ImageSvgUri iconUri={path} imageStyle={styles.optionIcon} svgStyle={styles.optionIcon} />
);

const own = StyleSheet.create({
  raised: { zIndex: 1000 },
  pressed: { opacity: 0.2 },
  option: { justifyContent: 'flex-start', paddingHorizontal: 12 },
  arrow: { minWidth: 44, alignSelf: 'stretch', alignItems: 'flex-end', justifyContent: 'center' },
});
