import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { home_search } from '@/common/constants/markers';
import { InputStatusType } from '@/common/enums/display';
import { filterByValue, isStringNotEmpty } from '@/common/format/values';
import type { Dynamic } from '@/common/types/dynamic';
import { validateSelection } from '@/common/validate/fields';
import { Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { InputField } from '@/components/inputs/InputField';
import { TEST_IDS } from '@/components/testIds';
import { getStyleByInputStatus } from '@/theme/inputStatusStyle';
import { dropDownSearchListStyles as styles } from './dropDownSearchListStyles';
import { SearchResults } from './SearchResults';
import { SearchSheet } from './SearchSheet';
import { ADDRESS_SEARCH, getMappedObject, type SearchItem } from './searchItems';

export interface DropDownSearchListProps {
  /**
   * "address_search" for the answers of an address service, `home_search` for those of the content site; any other
   * list is searched here.
   */
  identifierString?: string;
  originalDataListArray?: readonly Dynamic[];
  onItemSelected(item: SearchItem): void;
  onChangeModelInputText?(text: string): void;
  onDropDownCancelled?(): void;
  /** The `value` of the record that is chosen at first. */
  defaultSelectedString?: string;
  /** Given, nothing is chosen at first. */
  previousSelectedObject?: Dynamic;
  /** Given, the caller says what is chosen; null is nothing. */
  selectedItem?: SearchItem | null;
  placeholderText?: string;
  modelPlaceholderText?: string;
  headerTitleText?: string;
  headerDescriptionText?: string;
  required?: boolean;
  showHeaderView?: boolean;
  showSearchBar?: boolean;
  renderRightIcon?: ReactNode;
  renderLeftIconInput?: ReactNode;
  /** Puts a button into the search bar that empties it. */
  renderRightIconInputModel?: boolean;
  selectedRowIcon?: ReactNode;
  /** Switches on the line that shows before anything is searched; for addresses it is that line. */
  resultPlaceholderText?: string;
  /** The caller waits for results. */
  isLoading?: boolean;
  /** Said where nothing is found, as after a search that failed. */
  noResultText?: string;
  /** Under the closed field, in place of the request to choose. */
  errorText?: string;
  editable?: boolean;
  style?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  /** Of the closed field, until something is picked. */
  inputFieldContainerStyle?: StyleProp<ViewStyle>;
}

/** A field that opens a list to search in. */
export function DropDownSearchList({
  identifierString: list,
  originalDataListArray: records = [],
  onItemSelected,
  onChangeModelInputText,
  onDropDownCancelled,
  defaultSelectedString,
  previousSelectedObject,
  selectedItem,
  placeholderText,
  modelPlaceholderText,
  headerTitleText,
  headerDescriptionText,
  required,
  showHeaderView,
  showSearchBar,
  renderRightIcon = iconMapping.downArrow,
  renderLeftIconInput = iconMapping.InputSearchIcon,
  renderRightIconInputModel,
  selectedRowIcon,
  resultPlaceholderText,
  isLoading,
  noResultText,
  errorText,
  editable,
  style,
  titleTextStyle,
  inputFieldContainerStyle = styles.inputFieldContainer,
}: DropDownSearchListProps) {
  const { t } = useTranslation();
  const country = useSelector(() => Config.countryCode);
  const isSiteSearch = list === home_search;
  const [isOpen, setOpen] = useState(false);
  const [wasCancelled, setCancelled] = useState(false);
  const [picked, setSelected] = useState<SearchItem>();
  const selected = selectedItem === undefined ? picked : (selectedItem ?? undefined);
  const [wasPicked, setPicked] = useState(false);
  const [searchText, setSearchText] = useState('');
  const [fieldError, setFieldError] = useState('');

  // The search of the site has no field: it opens by being there.
  const [lastList, setLastList] = useState<string>();
  if (list !== lastList) {
    setLastList(list);
    if (isSiteSearch) setOpen(true);
  }
  const [lastDefault, setLastDefault] = useState<string>();
  if (defaultSelectedString !== lastDefault) {
    setLastDefault(defaultSelectedString);
    const record =
      !previousSelectedObject &&
      isStringNotEmpty(defaultSelectedString) &&
      records.find(({ value }) => value === defaultSelectedString);
    if (record) setSelected(getMappedObject(record, list, country));
  }

  const items = records.map((record) => getMappedObject(record, list, country));
  const isFiltered = showSearchBar && searchText !== '' && list !== ADDRESS_SEARCH;

  const search = (text: string) => {
    setSearchText(text);
    onChangeModelInputText?.(text);
  };
  const open = () => {
    Keyboard.dismiss();
    if (editable === false) return;
    setOpen(true);
    setCancelled(false);
    const title = selected?.title_text ?? '';
    // Also an empty text: else the answers to an earlier one would stand under it.
    if (list === ADDRESS_SEARCH && (title || searchText)) search(title);
    else setSearchText(title);
  };
  const cancel = () => {
    setOpen(false);
    setCancelled(true);
  };
  const pick = (item: SearchItem) => {
    setFieldError('');
    onItemSelected(item);
    setSelected(item);
    setSearchText(item.title_text ?? '');
    setOpen(false);
    setPicked(true);
  };
  const checkField = () => {
    const error = validateSelection(selected);
    setFieldError(error);
    if (error) setSearchText('');
  };

  return (
    <>
      {!isSiteSearch && (
        <View style={style}>
          <InputField
            isCovered
            accessibilityID={TEST_IDS.DROPDOWNSEARCH_TEXTINPUT_SELECT}
            title={headerTitleText}
            titleTextStyle={titleTextStyle}
            description={headerDescriptionText}
            required={required}
            editable={editable}
            hint={placeholderText || t('selectAnOption')}
            maxLength={100}
            renderLeftIcon={renderLeftIconInput}
            renderRightIcon={renderRightIcon}
            value={selected?.title_text ?? ''}
            onChangeText={() => {}}
            errorText={errorText || fieldError}
            inputFieldContainerStyle={
              wasPicked && selected
                ? getStyleByInputStatus(InputStatusType.SUCCESS)
                : inputFieldContainerStyle
            }
          />
          <Touchable
            aria-label={[headerTitleText, selected?.title_text || placeholderText || t('selectAnOption')]
              .filter(Boolean)
              .join(': ')}
            aria-expanded={isOpen}
            aria-disabled={editable === false}
            onPress={open}
            onBlur={() => !isOpen && checkField()}
            style={styles.inputFieldCoverContainer}
          />
        </View>
      )}
      <SearchSheet
        isOpen={isOpen}
        onCancel={cancel}
        onDismiss={() => wasCancelled && onDropDownCancelled?.()}
        title={headerTitleText}
        description={headerDescriptionText}
        required={required}
        showHeaderView={showHeaderView}
        showSearchBar={showSearchBar}
        placeholder={modelPlaceholderText || t('selectAnOption')}
        searchText={searchText}
        onSearch={search}
        isClearable={renderRightIconInputModel}
      >
        <SearchResults
          list={list}
          rows={isFiltered ? filterByValue(items, searchText) : items}
          searchText={searchText}
          selected={selected}
          selectedRowIcon={selectedRowIcon}
          placeholder={resultPlaceholderText}
          isLoading={isLoading}
          noResultText={noResultText}
          onPick={pick}
        />
      </SearchSheet>
    </>
  );
}
