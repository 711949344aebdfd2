import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { linksOutside } from '@/components/cards/linksOutside';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { iconMapping } from '@/components/icons/iconMapping';
import { Heading } from '@/components/text/Heading';
import { Theme } from '@/theme/palette';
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
  /** The pop-up has gone. */
  onDismiss?(): void;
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
  onDismiss,
}: GeneralPopUpProps) {
  const { t } = useTranslation();
  return (
    <PlanPopup
      content
      name={heading}
      isVisible={Visible}
      onClose={onClose}
      onDismiss={onDismiss}
      modalStyle={styles.sheet}
    >
      <View style={styles.card}>
        <TextIconButton
          label={t('close')}
          onPress={onClose}
          renderRightIcon={iconMapping.iconCrossGray}
          style={styles.close}
        />
        <Heading level={2} tone="highlight" style={styles.heading}>
          {heading}
        </Heading>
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
  heading: { margin: 10 },
  description: { marginHorizontal: 10 },
  button: { marginTop: 20, marginHorizontal: 10 },
  lastButton: { marginBottom: 10 },
});
