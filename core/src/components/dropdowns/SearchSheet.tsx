import { type ReactNode, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { InputField, type InputFieldHandle } from '@/components/inputs/InputField';
import { Modal } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { TextStyles } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { reskins, dropDownSearchListStyles as styles } from './dropDownSearchListStyles';

interface SearchSheetProps {
  isOpen: boolean;
  onCancel(): void;
  onDismiss(): void;
  title?: string;
  description?: string;
  required?: boolean;
  showHeaderView?: boolean;
  showSearchBar?: boolean;
  placeholder: string;
  searchText: string;
  onSearch(text: string): void;
  isClearable?: boolean;
  /** The results. */
  children: ReactNode;
}

/** Time for the sheet to come up before the keyboard does. */
const focusDelay = 300;

/** The sheet of a search list: what it is for, the field to search with, and the results. */
export function SearchSheet({
  isOpen,
  onCancel,
  onDismiss,
  title,
  description,
  required,
  showHeaderView,
  showSearchBar,
  placeholder,
  searchText,
  onSearch,
  isClearable,
  children,
}: SearchSheetProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const { height } = useWindowDimensions();
  const field = useRef<InputFieldHandle>(null);
  const brand = reskin(ReskinTypes.bg, reskins.reskinInputBg);

  useEffect(() => {
    if (!isOpen || !showSearchBar) return;
    const timer = setTimeout(() => field.current?.customSetFocus(), focusDelay);
    return () => clearTimeout(timer);
  }, [isOpen, showSearchBar]);

  return (
    <Modal
      name={title || placeholder}
      isVisible={isOpen}
      style={styles.modalStyle}
      animationInTiming={500}
      avoidKeyboard
      onClose={onCancel}
      onDismiss={onDismiss}
    >
      <View style={[styles.sheet, { height: height / 2 }, brand]}>
        <View style={styles.modalContainer}>
          {showHeaderView && (
            <View style={[styles.headerContainer, brand]}>
              <View style={styles.headerTexts}>
                {title && (
                  <Text
                    role="heading"
                    testID={TEST_IDS.DROPDOWNSEARCH_LABEL_HEADER}
                    style={[
                      styles.titleTextStyleModel,
                      reskin(ReskinTypes.font, { text: TextStyles.titleSection }),
                    ]}
                  >
                    {title}
                    {required && (
                      <Text
                        testID={TEST_IDS.DROPDOWNSEARCH_LABEL_TITLEASTERISK}
                        style={styles.asteriskTitleTextStyle}
                      >
                        *
                      </Text>
                    )}
                  </Text>
                )}
                {description && (
                  <Text
                    testID={TEST_IDS.DROPDOWNSEARCH_LABEL_HEADER_DESC}
                    style={[
                      styles.descTextStyleModel,
                      reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase }),
                    ]}
                  >
                    {description}
                  </Text>
                )}
              </View>
              <Touchable
                aria-label={t('close')}
                testID={TEST_IDS.ICON_CLOSE_WHITE}
                onPress={onCancel}
                style={styles.closeIconContainer}
              >
                {iconMapping.iconCloseWhite}
              </Touchable>
            </View>
          )}
          {showSearchBar && (
            <View style={[styles.searchContainer, brand]}>
              <Touchable
                aria-label={t('back')}
                testID={TEST_IDS.NAV_BACK_ICON}
                onPress={onCancel}
                style={styles.closeIconContainer}
              >
                {iconMapping.NavBackIcon}
              </Touchable>
              <InputField
                ref={field}
                viewContainerStyle={styles.inputViewContainer}
                accessibilityID={TEST_IDS.DROPDOWNSEARCH_TEXTINPUT_SELECTOPTION}
                hint={placeholder}
                maxLength={100}
                returnKeyType="search"
                hideClearIcon
                hideInputBorderColors
                renderLeftIcon={iconMapping.InputSearchIcon}
                renderRightIcon={isClearable && <>{iconMapping.iconCloseBlack}</>}
                rightIconLabel={t('clearText')}
                rightIconPress={() => onSearch('')}
                value={searchText}
                onChangeText={onSearch}
              />
            </View>
          )}
          <View style={styles.results}>{children}</View>
        </View>
      </View>
    </Modal>
  );
}
