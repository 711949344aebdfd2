/*
 * Small pieces that the address components share: a heading with an optional line below it, a link
 * to another way of giving an address, and a tick box for saving the address. They hold no address
 * themselves and report to their host through callbacks; the only state is the last tick in
 * `SaveForFuture`.
 */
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
  /**
   * Adds the star, which sits inside the heading and so shows only when there is a heading text.
   */
  required?: boolean;
  headingTextStyle?: StyleProp<TextStyle>;
  testIDs?: Record<'heading' | 'star' | 'keyIn', string>;
}

/**
 * These serve a host that passes no `testIDs`. A host that does must give all three, since the two
 * sets aren't merged.
 */
const billingIDs = {
  heading: TEST_IDS.BILLINGADDRESS_LABEL_HEADING,
  star: TEST_IDS.BILLINGADDRESS_LABEL_HEADING_ASTERISK,
  keyIn: TEST_IDS.BILLINGADDRESS_LABEL_KEYINADDRESS,
};

export function AddressHeading({
  heading,
  keyIn,
  required,
  headingTextStyle,
  testIDs = billingIDs,
}: AddressHeadingProps) {
  // An empty view would still count as a child, and a parent that spaces its children with `gap`
  // would leave a hole for it.
  if (!heading && !keyIn) return null;
  return (
    <View style={styles.heading}>
      {heading ? (
        <Heading level={3} testID={testIDs.heading} style={headingTextStyle}>
          {heading}
          {required && (
            <Body tone="link" testID={testIDs.star}>
              *
            </Body>
          )}
        </Heading>
      ) : null}
      {keyIn ? (
        <Body size="small" testID={testIDs.keyIn}>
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
  /**
   * The arrow takes the same colour as the label, so the two keep matching in either style.
   */
  hasArrow?: boolean;
  isUnderlined?: boolean;
  clickEvent?: string;
}

/** Leads from one way of giving an address to another. */
export function OtherWay({
  label,
  onPress,
  testID,
  hasArrow,
  isUnderlined,
  clickEvent = CLICK_EVENTS.SEARCH_ADDRESS,
}: OtherWayProps) {
  const reskin = useReskinStyle();
  // `useReskinStyle` picks between the refreshed and the classic link tone, and the result is kept
  // in a variable because both the text style and the stroke of the arrow need it.
  const color = reskin(ReskinTypes.color, { color: tones.link.refreshed, old: tones.link.classic });
  return (
    <TextIconButton
      capitalizeText
      accessibilityID={testID}
      clickEvent={clickEvent}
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
        // This state goes only into the accessibility ID; the box isn't given it as a value. As
        // `onChange` is silent until the first press, a host has to start from "ticked" on its
        // own.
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
