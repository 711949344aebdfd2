import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DE, NL } from '@/common/constants/countries';
import { FontFamily } from '@/common/enums/display';
import { removeHtmlTags } from '@/common/html/clean';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForText } from '@/common/screen/testIds';
import type { ConfigJs } from '@/common/types/configJs';
import { Button } from '@/components/buttons/Button';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface DunningPopUpProps {
  /** What the button does. */
  payNowButton(): void;
  country: string;
  isRepayAllowed?: boolean;
  isPrepaid?: boolean | null;
}

/** Where the bill can't be paid in the app, the Netherlands say whom to turn to. */
function textsOf(dunning: ConfigJs['dunning'], hasToCall: boolean, t: TFunction) {
  if (hasToCall) {
    return {
      heading: dunning?.dunningSecondaryModalHeading || t('dunningPrimary'),
      description: removeHtmlTags(dunning?.dunningSecondaryModalDescription) || t('dunningDesc'),
      button: dunning?.dunningSecondaryCTALabel || t('contactUs'),
    };
  }
  return {
    heading: dunning?.dunningPrimaryModalHeading || t('dunningPrimary'),
    description: removeHtmlTags(dunning?.dunningPrimaryModalDescription) || t('dunningDesc'),
    button: dunning?.dunningPrimaryCTALabel || 'pay now',
  };
}

/** The heading, which names the pop-up around it. */
export function useDunningHeading(country: string, isRepayAllowed?: boolean) {
  const { t } = useTranslation();
  const content = useConfigJs((config) => config.dunning);
  return textsOf(content, country === NL && !isRepayAllowed, t).heading;
}

/** Says that a bill is overdue. Its button is the only way on. */
export function DunningPopUp({ payNowButton, country, isRepayAllowed, isPrepaid }: DunningPopUpProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const content = useConfigJs((config) => config.dunning);
  if (country !== DE && country !== NL) return <View />;

  const hasToCall = country === NL && !isRepayAllowed;
  const { heading, description, button } = textsOf(content, hasToCall, t);
  const isCentred = country === DE && !isPrepaid && styles.centred;
  return (
    <View style={[styles.sheet, { maxHeight: height * 0.9, paddingBottom: bottom + 24 }]}>
      <Text
        {...testIDForText(TEST_IDS.DASHBOARD_LABEL_HEADING)}
        role="heading"
        style={[
          styles.heading,
          isCentred,
          reskin(ReskinTypes.font, { text: TextStyles.h3, color: SemanticColors.textHighlight }),
        ]}
      >
        {heading}
      </Text>
      <ScrollView style={styles.scroll} bounces={false}>
        <View
          style={
            hasToCall && [
              styles.warning,
              reskin(ReskinTypes.border, { color: SemanticColors.borderErrorStrong }),
            ]
          }
        >
          {hasToCall && (
            <View testID={TEST_IDS.ICON_TRIANGLE_ERROR_RED}>{iconMapping.iconTriangleErrorRed}</View>
          )}
          <Text
            {...testIDForText(TEST_IDS.DASHBOARD_LABEL_DESCRIPTION)}
            style={[
              styles.description,
              hasToCall && styles.besideIcon,
              isCentred,
              reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody }),
            ]}
          >
            {description}
          </Text>
        </View>
      </ScrollView>
      <Button
        capitalize
        onPress={payNowButton}
        accessibilityID={TEST_IDS.DASHBOARD_BUTTON_PAYNOW}
        clickEvent={ScreenMap.OrderHistoryScreen}
      >
        {button}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    gap: 16,
    paddingTop: 32,
    paddingHorizontal: 20,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Theme.monochromeColors.white,
  },
  centred: { textAlign: 'center' },
  heading: {
    fontSize: 22,
    lineHeight: 28,
    fontFamily: FontsManager('700', FontFamily.Chiswick),
    color: Theme.primaryColors.tuvoraChambray,
  },
  scroll: { flexGrow: 0, flexShrink: 1, marginBottom: 8 },
  description: {
    fontSize: 16,
    lineHeight: 24,
    fontFamily: FontsManager('400', FontFamily.Roboto),
    color: Theme.primaryColors.darkChambray,
  },
  warning: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Theme.secondaryColors.red,
  },
  besideIcon: { flex: 1 },
});
