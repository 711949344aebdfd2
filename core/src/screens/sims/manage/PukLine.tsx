import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TextLink } from '@/components/buttons/TextLink';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { getDynamicValues } from '@/content/contentTexts';
import type { ManageSimContent, ManageSimEntry, PukDetails } from './manageSimContent';

export interface PukLineProps {
  item: ManageSimEntry;
  aemContent: ManageSimContent;
  pukDetails?: PukDetails;
  onPressSeeYourPuk(entry: ManageSimEntry): void;
}

/** The PUK of a number once it was fetched; until then the link that asks for it. */
export function PukLine({ item, aemContent, pukDetails, onPressSeeYourPuk }: PukLineProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.line} aria-live="polite">
      {pukDetails?.pukMsisdn === item.simNumber ? (
        <Body bold selectable tone="strong" testID={TEST_IDS.MANAGESIM_TEXT_PUKCODE}>
          {getDynamicValues(aemContent.pukCodeText || t('yourPukCode'), [pukDetails.pukCode])}
        </Body>
      ) : (
        <TextLink accessibilityID={TEST_IDS.MANAGESIM_LABEL_PUKCODE} onPress={() => onPressSeeYourPuk(item)}>
          {aemContent.pukCodeLabel || t('seeYourPukCode')}
        </TextLink>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ line: { minHeight: 44, alignItems: 'center', justifyContent: 'center' } });
