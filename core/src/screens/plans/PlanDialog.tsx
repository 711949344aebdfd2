import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForText } from '@/common/screen/testIds';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { Modal } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface PlanDialogProps {
  show: boolean;
  /** For every way out beside the buttons. */
  onClose(): void;
  /** The dialog has gone. */
  onDismiss?(): void;
  icon: ReactElement;
  title: string;
  description: string;
  /** The main one first. */
  buttons: ButtonProps[];
}

const { primaryColors, monochromeColors } = Theme;

/** Asks or tells something about a plan in the middle of the screen. */
export function PlanDialog({ show, onClose, onDismiss, icon, title, description, buttons }: PlanDialogProps) {
  const reskin = useReskinStyle();
  const outlineColor = useConfigJs((config) => config.ctaButtonColor) || primaryColors.darkChambray;
  return (
    <Modal name={title} isVisible={show} onClose={onClose} onDismiss={onDismiss}>
      <View style={styles.card}>
        <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.texts}>
          {icon}
          <Text
            {...testIDForText(TEST_IDS.AUTORENEWCONFIRMATION_LABEL_HEADING)}
            role="heading"
            style={[
              styles.title,
              reskin(ReskinTypes.font, { text: TextStyles.h3, color: SemanticColors.textHighlight }),
            ]}
          >
            {title}
          </Text>
          <Text
            {...testIDForText(TEST_IDS.AUTORENEWCONFIRMATION_LABEL_DESC)}
            style={[
              styles.description,
              reskin(ReskinTypes.font, {
                text: TextStyles.titleSubsection,
                color: SemanticColors.textStrong,
              }),
            ]}
          >
            {description}
          </Text>
        </ScrollView>
        {buttons.map((button) => (
          <Button
            key={button.accessibilityID}
            capitalize
            outlineColor={outlineColor}
            textStyle={button.outline && { color: outlineColor }}
            {...button}
          />
        ))}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { maxHeight: '90%', gap: 12, padding: 20, borderRadius: 8, backgroundColor: monochromeColors.white },
  scroll: { flexGrow: 0, flexShrink: 1, marginBottom: 8 },
  texts: { alignItems: 'center', gap: 12 },
  title: {
    fontFamily: FontsManager('700', FontFamily.Roboto),
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    color: primaryColors.darkChambray,
  },
  description: {
    maxWidth: '90%',
    fontFamily: FontsManager('400', FontFamily.Roboto),
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: primaryColors.darkChambray,
  },
});
