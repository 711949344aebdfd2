import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextLink } from '@/components/buttons/TextLink';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { PortIn } from '@/gateway/store/oldState';

interface ShowOrEditInputComponentProps {
  headerText: string;
  description?: string;
  portInDetails?: PortIn;
  onEdit?(): void;
  style?: StyleProp<ViewStyle>;
}

const lines = [
  ['dob', 'Date of Birth: ', TEST_IDS.EDITINPUT_LABEL_DOB],
  ['previousProvider', 'Current Provider: ', TEST_IDS.EDITINPUT_LABEL_CURRENTPROVIDER],
  ['msisdn', 'Number: ', TEST_IDS.EDITINPUT_LABEL_NUMBER],
] as const;

/** What an earlier step has asked for, and the way back to it. */
export function ShowOrEditInputComponent({
  headerText,
  description,
  portInDetails,
  onEdit,
  style,
}: ShowOrEditInputComponentProps) {
  return (
    <View style={[styles.row, style]}>
      <View style={styles.words}>
        <Heading level={3} testID={TEST_IDS.EDITINPUT_LABEL_HEADER}>
          {headerText}
        </Heading>
        {Boolean(description) && (
          <Body size="small" testID={TEST_IDS.EDITINPUT_LABEL_DESC}>
            {description}
          </Body>
        )}
        {portInDetails &&
          lines.map(([field, label, testID]) => (
            <Body key={field} size="small" testID={testID}>
              <Body size="small" bold>
                {label}
              </Body>
              {portInDetails[field]}
            </Body>
          ))}
      </View>
      {onEdit && (
        <TextLink
          accessibilityID={TEST_IDS.EDIT_INPUT_TEXTBUTTON_EDIT}
          label={`EDIT ${headerText}`}
          renderLeftIcon={iconMapping.iconEditPink}
          onPress={onEdit}
          style={styles.edit}
        >
          EDIT
        </TextLink>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  words: { flex: 1, gap: 4 },
  // On one line with the heading.
  edit: { marginTop: -11 },
});
