import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListDropDown, type ListOption } from '@/components/dropdowns/ListDropDown';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { MultiLineTextInput } from '@/components/inputs/MultiLineTextInput';
import { Body } from '@/components/text/Body';
import { tones } from '@/components/text/tones';
import { Theme } from '@/theme/palette';
import type { ListTexts } from './deviceContent';

interface DeviceListProps<Option extends ListOption>
  extends Pick<
    ComponentProps<typeof ListDropDown<Option>>,
    'options' | 'isSearchable' | 'isDisable' | 'scrollRef'
  > {
  texts?: ListTexts;
  chosen?: Option;
  onChoose(option: Option): void;
  /** The list lacks the phone, so the customer describes it. */
  isUnlisted: boolean;
  description: string;
  onDescribe(text: string): void;
}

const LONGEST_DESCRIPTION = 500;

/** One of the lists of phones, with a box for those that it lacks. */
export function DeviceList<Option extends ListOption>({
  texts = {},
  chosen,
  onChoose,
  isUnlisted,
  description,
  onDescribe,
  ...list
}: DeviceListProps<Option>) {
  const { label, placeholder, notListed = {} } = texts;
  return (
    <View style={styles.field}>
      {Boolean(label) && (
        <Body size="small" bold style={list.isDisable && styles.waiting}>
          {label}
        </Body>
      )}
      <ListDropDown
        {...list}
        isEnableItemNull
        showScrollBarsByDefault
        currentSelectedItem={chosen}
        onSelect={onChoose}
        placeHolderText={placeholder}
        placeHolderStyle={styles.placeholder}
        dropDownButtonTextDisableStyle={styles.waiting}
        dropDownbuttonStyle={isUnlisted && styles.unlisted}
        dropdownStyle={styles.list}
      />
      {isUnlisted && (
        <>
          {Boolean(notListed.title) && <Body bold>{notListed.title}</Body>}
          <HTMLTextComponent isFlush text={notListed.description} />
          <MultiLineTextInput
            value={description}
            onChangeText={onDescribe}
            placeholder={notListed.inputPlaceholder}
            maxLength={LONGEST_DESCRIPTION}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  placeholder: { color: tones.muted.classic },
  waiting: { opacity: 0.4 },
  unlisted: { backgroundColor: Theme.monochromeColors.grey4 },
  // It ends within a row, which tells that more follow.
  list: { maxHeight: 125 },
});
