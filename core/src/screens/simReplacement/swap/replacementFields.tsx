import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ListDropDown } from '@/components/dropdowns/ListDropDown';
import { HTMLTextComponent, type HTMLTextComponentProps } from '@/components/html/HTMLTextComponent';
import { CrossCircleSvgBg } from '@/components/icons/signs';
import { OpenBillPopup } from '@/components/sims/OpenBillPopup';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { tones } from '@/components/text/tones';
import { Notice, useTint } from '../journey/Notice';
import { NumberLine } from '../journey/NumberLine';
import type { DeviceWarningTexts } from './swapContent';
import type { ReplacementForm } from './useReplacementForm';

export const idOf = (name: keyof typeof TEST_IDS) =>
  `${TEST_IDS.SIM_SWAP_ORDER_REPLACEMENT}${TEST_IDS[name]}`;

const Label = ({ text, testID }: { text?: string; testID: string }) =>
  text ? (
    <Body testID={testID} size="small" bold>
      {text}
    </Body>
  ) : null;

/** The number whose SIM is replaced, and below it why that can't be done. */
export function ReplacementNumberField({ form, label }: { form: ReplacementForm; label?: string }) {
  const { t } = useTranslation();
  const { options, number, error, block } = form;
  const tint = useTint(error ? 'error' : 'plain');
  return (
    <View style={[styles.field, styles.upper]}>
      <Label text={label} testID={idOf('SIM_NUMBER_SELECTION_PLACEHOLDER')} />
      {options.length > 1 ? (
        <ListDropDown
          isEnableItemNull
          options={options}
          currentSelectedItem={number}
          onSelect={form.chooseNumber}
          placeHolderText={block.simNumberSelectionPlaceholder || t('selectAnOption')}
          placeHolderStyle={styles.placeholder}
          dropDownbuttonStyle={Boolean(error) && { borderColor: tint.borderColor }}
        />
      ) : (
        <View style={[styles.onlyNumber, tint]}>
          <NumberLine
            icon={number?.icon}
            name={number ? number.name : t('noNumberYet')}
            nickname={number?.otherName}
            nameTestID={idOf('NUMBER_FIELD')}
            nicknameTestID={idOf('NICK_NAME_FIELD')}
          />
          {Boolean(error) && (
            <View style={styles.cross}>
              <CrossCircleSvgBg />
            </View>
          )}
        </View>
      )}
      {Boolean(error) && <Notice tone="error" text={error} textTestID={idOf('INPUT_LABEL_ERROR')} />}
      <OpenBillPopup {...form.openBill} />
    </View>
  );
}

export function ReplacementReasonField({ form }: { form: ReplacementForm }) {
  const { t } = useTranslation();
  const { block, reasons } = form;
  return (
    <View style={[styles.field, styles.lower]}>
      <Label text={block.simReplacementReasonTitleText} testID={idOf('SIM_REPLACEMENT_REASON_TITLE_TEXT')} />
      <ListDropDown
        isEnableItemNull
        isDisable={!reasons.length}
        dropDownButtonTextDisableStyle={styles.waiting}
        options={reasons}
        currentSelectedItem={form.reason}
        onSelect={form.chooseReason}
        placeHolderText={block.simReplacementReasonPlaceholder || t('selectAnOption')}
        placeHolderStyle={styles.placeholder}
      />
    </View>
  );
}

interface DeviceWarningProps {
  texts: DeviceWarningTexts;
  links: HTMLTextComponentProps['renderersProps'];
  children?: ReactNode;
}

/** How to find out whether a phone takes an eSIM. */
export const DeviceWarning = ({ texts, links, children }: DeviceWarningProps) => (
  <Notice tone="warning" text={texts.heading} textTestID={idOf('SUPPORT_WARNING_HEADING')}>
    {Boolean(texts.description) && (
      <HTMLTextComponent isFlush text={texts.description} renderersProps={links} />
    )}
    {children}
  </Notice>
);

const styles = StyleSheet.create({
  field: { gap: 8 },
  // An open list lies over what follows it.
  upper: { zIndex: 2 },
  lower: { zIndex: 1 },
  placeholder: { color: tones.muted.classic },
  waiting: { opacity: 0.4 },
  onlyNumber: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 50,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  cross: { marginLeft: 'auto' },
});
