import { useTranslation } from 'react-i18next';
import { ActivityIndicator, FlatList, Text, View } from 'react-native';
import { home_search } from '@/common/constants/markers';
import { isStringNotEmpty } from '@/common/format/values';
import { testIDForContainer } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { RowRightIcon } from '@/components/icons/arrows';
import { iconMapping } from '@/components/icons/iconMapping';
import { LocationSvg, NoAddressSvg } from '@/components/icons/things';
import { HL } from '@/components/images/HL';
import { TEST_IDS } from '@/components/testIds';
import { TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { reskins, dropDownSearchListStyles as styles } from './dropDownSearchListStyles';
import { ADDRESS_SEARCH, type SearchItem } from './searchItems';

const iconHolder = (id: string) => ({ ...testIDForContainer(id), importantForAccessibility: 'no' }) as const;

interface SearchResultsProps {
  list?: string;
  rows: SearchItem[];
  searchText: string;
  selected?: SearchItem;
  selectedRowIcon?: React.ReactNode;
  /** Switches on the line that shows before anything is searched; for addresses it is that line. */
  placeholder?: string;
  isLoading?: boolean;
  noResultText?: string;
  onPick(item: SearchItem): void;
}

/** The entries of a search list, or what is to say when there are none. */
export function SearchResults({
  list,
  rows,
  searchText,
  selected,
  selectedRowIcon,
  placeholder,
  isLoading,
  noResultText,
  onPick,
}: SearchResultsProps) {
  const { t } = useTranslation();
  if (rows.length === 0 && isLoading)
    return (
      <ActivityIndicator aria-label={t('pleaseWait')} color={COLORS.tuvoraBlue} style={styles.loading} />
    );
  if (rows.length === 0 && isStringNotEmpty(searchText)) {
    return (
      <MessageLine
        text={noResultText ?? t('noResultFound')}
        textId={TEST_IDS.DROPDOWNSEARCH_LABEL_NORESULTS}
        icon={<NothingFoundIcon isAddress={list === ADDRESS_SEARCH} />}
      />
    );
  }
  if (rows.length === 0) {
    return placeholder ? (
      <MessageLine
        text={list === ADDRESS_SEARCH ? placeholder : t('resultsShowHere')}
        textId={TEST_IDS.DROPDOWNSEARCH_LABEL_RESULTSTITLE}
      />
    ) : null;
  }
  // What the site's search finds leads to a page; it is not chosen.
  const isChoice = list !== home_search;
  return (
    <FlatList
      role={isChoice ? 'radiogroup' : undefined}
      style={styles.list}
      data={rows}
      // Several results may lead to one page.
      keyExtractor={({ id }, index) => `${id}-${index}`}
      extraData={selected}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={Separator}
      renderItem={({ item }) => (
        <ResultRow
          item={item}
          isSelected={Boolean(selected?.title_text) && item.title_text === selected?.title_text}
          isChoice={isChoice}
          selectedRowIcon={selectedRowIcon}
          onPress={() => onPick(item)}
        />
      )}
    />
  );
}

const Separator = () => <HL style={styles.hlStyle} />;

interface ResultRowProps {
  item: SearchItem;
  isSelected: boolean;
  isChoice: boolean;
  selectedRowIcon?: React.ReactNode;
  onPress(): void;
}

function ResultRow({ item, isSelected, isChoice, selectedRowIcon, onPress }: ResultRowProps) {
  const reskin = useReskinStyle();
  const { reskinIconBg, reskinInputBg, reskinTitle } = reskins;
  return (
    <Touchable
      aria-label={item.title_text}
      {...(isChoice && { role: 'radio', 'aria-checked': isSelected })}
      onPress={onPress}
      style={styles.modalText}
      pressedStyle={styles.pressed}
    >
      {isSelected ? (
        <>
          <View {...iconHolder(TEST_IDS.ADDRESS_FOUND_ICON_PINK)}>{iconMapping.AddressFoundIconPink}</View>
          <Text
            testID={TEST_IDS.DROPDOWNSEARCH_LABEL_TITLESELECTED}
            numberOfLines={2}
            style={[
              styles.listTitleTextSelectedStyle,
              reskin(ReskinTypes.font, { text: TextStyles.largeBody }),
            ]}
          >
            {item.title_text}
          </Text>
          <View {...iconHolder(`${selectedRowIcon ? 'selected-row' : ''}${TEST_IDS.ICON_CHECK_GREEN}`)}>
            {selectedRowIcon ?? iconMapping.iconCheckGreen}
          </View>
        </>
      ) : (
        <>
          {isChoice && (
            <View {...iconHolder(TEST_IDS.ADDRESS_FOUND_ICON_PINK)}>
              <LocationSvg
                iconColor={reskin(ReskinTypes.color, reskinInputBg)}
                backgroundColor={reskin(ReskinTypes.color, reskinIconBg)}
              />
            </View>
          )}
          <Text
            testID={TEST_IDS.DROPDOWNSEARCH_LABEL_TITLE}
            numberOfLines={2}
            style={[styles.listTitleTextStyle, reskin(ReskinTypes.font, reskinTitle)]}
          >
            {item.title_text}
          </Text>
          <View {...iconHolder(TEST_IDS.ROW_RIGHT_ARROW_PINK_ICON)}>
            <RowRightIcon color={reskin(ReskinTypes.color, reskinTitle)} />
          </View>
        </>
      )}
    </Touchable>
  );
}

function NothingFoundIcon({ isAddress }: { isAddress: boolean }) {
  const reskin = useReskinStyle();
  return isAddress ? (
    <View {...iconHolder(TEST_IDS.NO_ADDRESS_FOUND_ICON_RED)}>
      <NoAddressSvg
        iconColor={reskin(ReskinTypes.color, reskins.reskinError)}
        backgroundColor={reskin(ReskinTypes.color, reskins.reskinErrorBg)}
      />
    </View>
  ) : (
    <View {...iconHolder(TEST_IDS.ICON_TRIANGLE_ERROR_RED)}>{iconMapping.iconTriangleErrorRed}</View>
  );
}

function MessageLine({ text, textId, icon }: { text: string; textId: string; icon?: React.ReactNode }) {
  const reskin = useReskinStyle();
  return (
    <>
      <View style={styles.noResultContainer} aria-live="polite">
        {icon}
        <Text
          testID={textId}
          style={[styles.noResultTitleTextStyle, reskin(ReskinTypes.font, reskins.reskinNoResult)]}
        >
          {text}
        </Text>
      </View>
      <HL style={styles.hlStyle} />
    </>
  );
}
