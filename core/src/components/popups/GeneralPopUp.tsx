import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { Button } from '@/components/buttons/Button';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { linksOutside } from '@/components/cards/linksOutside';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { iconMapping } from '@/components/icons/iconMapping';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { PlanPopup } from './PlanPopup';

interface GeneralPopUpProps {
  Visible?: boolean;
  heading?: string;
  /** HTML. */
  Description?: string;
  /** Without it there is no button to continue. */
  SubmitButtonText?: string;
  CancelButtonText?: string;
  onPressContinue?(): void;
  onClose?(): void;
}

/** Explains something in the words of the content. */
export function GeneralPopUp({
  Visible,
  heading,
  Description,
  SubmitButtonText,
  CancelButtonText,
  onPressContinue,
  onClose,
}: GeneralPopUpProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  return (
    <PlanPopup content isVisible={Visible} onClose={onClose} modalStyle={styles.sheet}>
      <View style={styles.card}>
        <TextIconButton
          label={t('close')}
          onPress={onClose}
          renderRightIcon={iconMapping.iconCrossGray}
          style={styles.close}
        />
        <Text
          role="heading"
          style={[
            styles.heading,
            reskin(ReskinTypes.font, { text: TextStyles.h4, color: SemanticColors.textHighlight }),
          ]}
        >
          {heading}
        </Text>
        <View style={styles.description}>
          <AppHtmlRenderer
            source={{ html: Description }}
            baseStyle={descriptionText}
            isFlush
            renderersProps={linksOutside}
          />
        </View>
        {SubmitButtonText ? (
          <Button capitalize onPress={onPressContinue} style={styles.button}>
            {SubmitButtonText}
          </Button>
        ) : null}
        <Button outline capitalize onPress={onClose} style={[styles.button, styles.lastButton]}>
          {CancelButtonText}
        </Button>
      </View>
    </PlanPopup>
  );
}

const descriptionText = { fontSize: 14, lineHeight: 20, color: Theme.primaryColors.darkChambray };

const styles = StyleSheet.create({
  sheet: { justifyContent: 'center', marginHorizontal: 20 },
  card: { padding: 10, borderRadius: 8, backgroundColor: Theme.monochromeColors.white },
  close: { alignSelf: 'flex-end', paddingHorizontal: 0 },
  heading: {
    margin: 10,
    fontFamily: FontsManager('700', FontFamily.Chiswick),
    fontSize: 20,
    lineHeight: 26,
    color: Theme.primaryColors.tuvoraChambray,
  },
  description: { marginHorizontal: 10 },
  button: { marginTop: 20, marginHorizontal: 10 },
  lastButton: { marginBottom: 10 },
});
