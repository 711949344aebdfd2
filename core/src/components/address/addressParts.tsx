import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { RightArrowBoldSvg } from '@/components/icons/arrows';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { tones } from '@/components/text/tones';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface AddressHeadingProps {
  heading?: string;
  keyIn?: string;
  required?: boolean;
  headingTextStyle?: StyleProp<TextStyle>;
}

export function AddressHeading({ heading, keyIn, required, headingTextStyle }: AddressHeadingProps) {
  if (!heading && !keyIn) return null;
  return (
    <View style={styles.heading}>
      {heading ? (
        <Heading level={3} testID={TEST_IDS.BILLINGADDRESS_LABEL_HEADING} style={headingTextStyle}>
          {heading}
          {required && (
            <Body tone="link" testID={TEST_IDS.BILLINGADDRESS_LABEL_HEADING_ASTERISK}>
              *
            </Body>
          )}
        </Heading>
      ) : null}
      {keyIn ? (
        <Body size="small" testID={TEST_IDS.BILLINGADDRESS_LABEL_KEYINADDRESS}>
          {keyIn}
        </Body>
      ) : null}
    </View>
  );
}

interface OtherWayProps {
  label: string;
  onPress(): void;
  testID: string;
  hasArrow?: boolean;
  isUnderlined?: boolean;
}

/** Leads from one way of giving an address to another. */
export function OtherWay({ label, onPress, testID, hasArrow, isUnderlined }: OtherWayProps) {
  const reskin = useReskinStyle();
  const color = reskin(ReskinTypes.color, { color: tones.link.refreshed, old: tones.link.classic });
  return (
    <TextIconButton
      capitalizeText
      accessibilityID={testID}
      clickEvent={CLICK_EVENTS.SEARCH_ADDRESS}
      onPress={onPress}
      size={14}
      style={styles.otherWay}
      textStyle={[styles.otherWayText, { color }, isUnderlined && styles.underlined]}
      renderRightIcon={hasArrow && <RightArrowBoldSvg width={14} height={14} stroke={color} />}
    >
      {label}
    </TextIconButton>
  );
}

/** It starts ticked, and tells of changes only. */
export function SaveForFuture({ onChange }: { onChange(isChecked: boolean): void }) {
  const { t } = useTranslation();
  const [wasTicked, setTicked] = useState(false);
  return (
    <TVCheckBox
      defaultChecked
      accessibilityID={`${TEST_IDS.ADDRESS_SAVEFORFUTURE_CHECK}${wasTicked}`}
      onCheckChanged={(isChecked) => {
        setTicked(isChecked);
        onChange(isChecked);
      }}
    >
      {t('saveAddressForFuture')}
    </TVCheckBox>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 4 },
  otherWay: { alignSelf: 'flex-start', minHeight: 44, paddingHorizontal: 0 },
  otherWayText: { flexShrink: 1, marginRight: 4 },
  underlined: { textDecorationLine: 'underline' },
});
