import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { roboto } from '@/common/screen/fonts';
import { testIDForText } from '@/common/screen/testIds';
import type { RootState } from '@/common/store/stateAccess';
import { Touchable } from '@/components/buttons/Touchable';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { Box } from './Box';

interface TitleWithSelectionTextProps {
  title?: string;
  titleColor?: string;
  /** The number, as the country writes it. */
  text?: string;
  textColor?: string;
  frontIcon?: ReactNode;
  rightIcon?: ReactNode;
  /** Turns the box into a button, without front icon and nickname. */
  onPress?(): void;
  container?: StyleProp<ViewStyle>;
}

/** The nickname of the first of the account's numbers that has these digits. */
export function useNickname(number = ''): string | undefined {
  const withoutZero = number.replace(/^0/, '');
  return useSelector(({ apiUser }: RootState) => {
    if (!withoutZero) return undefined;
    const numbers = apiUser.multiMsisdnDetails.data?.getMultiMsisdnDetails?.msisdnDetails;
    return numbers?.find(({ msisdn }) => msisdn?.includes(withoutZero))?.nickname || undefined;
  });
}

/** A number in a box, with the nickname that the customer gave it. */
export function TitleWithSelectionText({
  title,
  titleColor = COLORS.tuvoraChambray,
  text,
  textColor = COLORS.black,
  frontIcon,
  rightIcon,
  onPress,
  container,
}: TitleWithSelectionTextProps) {
  const reskin = useReskinStyle();
  const nickname = useNickname(text);
  const { textBrand, textStrong, textHighlight } = SemanticColors;
  const look = reskin(ReskinTypes.font, {
    text: TextStyles.buttonBase,
    color: reskin(ReskinTypes.isGBReskinEnabled) ? textBrand : textStrong,
  });
  const endIcon = rightIcon && <View style={styles.inBox}>{rightIcon}</View>;

  return (
    <View style={container}>
      {title ? (
        <Text
          testID={TEST_IDS.TITLETEXTWITHSELECTION_LABEL_TITLE}
          style={[
            styles.title,
            { color: titleColor },
            reskin(ReskinTypes.font, { text: TextStyles.h4, color: textHighlight }),
          ]}
        >
          {title}
        </Text>
      ) : null}
      {onPress ? (
        <Touchable onPress={onPress} style={styles.box}>
          <Text
            testID={TEST_IDS.TITLETEXTWITHSELECTION_LABEL_TEXT}
            style={[
              styles.inBox,
              styles.number,
              { color: textColor },
              reskin(ReskinTypes.font, { text: TextStyles.buttonBase }),
            ]}
          >
            {text}
          </Text>
          {endIcon}
        </Touchable>
      ) : (
        <View style={styles.box}>
          {frontIcon && (
            <Box id={TEST_IDS.SIM_ICON_SIMSTATUS} style={{ marginStart: 15 }}>
              <Text {...testIDForText(TEST_IDS.SIM_ICON_SIMSTATUS)}>{frontIcon}</Text>
            </Box>
          )}
          <Text
            testID={TEST_IDS.TITLETEXTWITHSELECTION_LABEL_SELECTIONTEXT}
            style={[styles.inBox, styles.number, { color: textColor }, look]}
          >
            {text}
          </Text>
          {nickname ? (
            <Text testID={TEST_IDS.ORDERDETAILS_NICKNAME_TEXT} style={[styles.nickname, look]}>
              {nickname}
            </Text>
          ) : null}
          {endIcon}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 22, marginBottom: 12, ...roboto('700') },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    borderRadius: 8,
    backgroundColor: COLORS.tuvoraWhite,
  },
  inBox: { marginVertical: 13, marginHorizontal: 20 },
  number: { fontSize: 16, ...roboto('700') },
  nickname: {
    flexShrink: 1,
    fontSize: 16,
    textAlign: 'center',
    color: Theme.monochromeColors.grey0,
    ...roboto('400'),
  },
});
