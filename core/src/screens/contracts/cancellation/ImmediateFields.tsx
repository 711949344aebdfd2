import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { MAX_ATTACHMENTS } from '@/common/constants/limits';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { FilePickerMode, type PickedAttachment, useFilePicker } from '@/components/documents/useFilePicker';
import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { DeleteIconSvg } from '@/components/icons/controls';
import { HL } from '@/components/images/HL';
import { Button } from '@/components/kit/Button';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { FieldLabel, stripTrailingAsterisk } from '@/components/tooltips/FieldLabel';
import { ButtonVariants } from '@/theme/designSystemVariants';
import { type CancellationContent, reasonRows } from './cancellationContent';
import { Field, Hint, Html } from './parts';
import type { CancellationForm } from './useCancellationForm';

/** For a contract that ends early: the reason, and the documents that show it. */
export function ImmediateFields({ content, form }: { content: CancellationContent; form: CancellationForm }) {
  const { pickFiles, isPicking } = useFilePicker();
  const texts = content.journeys?.extraordinaryTerminationForm ?? {};
  const reason = texts.cancellationReason ?? {};
  const reasons = reasonRows(reason.cancellationReasonOptions);
  const { attachments, cancellationReason } = form.values;

  const upload = async () => {
    if (isPicking) return;
    const limit = MAX_ATTACHMENTS - attachments.length;
    form.addAttachments(await pickFiles({ mode: FilePickerMode.DOCUMENTS, limit }).catch(() => []));
  };

  return (
    <>
      <Field>
        <FieldLabel
          label={reason.cancellationReasonTitle}
          accessibilityID={TEST_IDS.CANCELLATION_REASON_LABEL}
        />
        <Html text={reason.cancellationReasonDescription} />
        <SimpleDropDown
          title={stripTrailingAsterisk(reason.cancellationReasonTitle)}
          list={reasons}
          defaultSelectedIndex={reasons.findIndex(({ id }) => id === cancellationReason)}
          placeholderText={reason.cancellationReasonPlaceholder}
          onItemSelected={({ id }) => form.setCancellationReason(id)}
          accessibilityID={TEST_IDS.CANCELLATION_REASON_DROPDOWN}
        />
      </Field>
      <Field>
        <FieldLabel
          label={texts.uploadfilesTitle}
          tooltip={texts.uploadfilesTooltip}
          accessibilityID={TEST_IDS.CANCELLATION_UPLOAD_LABEL}
        />
        {attachments.length > 0 && <AttachmentList files={attachments} onRemove={form.removeAttachment} />}
        <Button
          variant={ButtonVariants.BUTTON_OUTLINE_SECONDARY}
          variantSize="small"
          disabled={!form.canAddMoreAttachments}
          onPress={upload}
          containerStyle={styles.upload}
          accessibilityID={TEST_IDS.CANCELLATION_UPLOAD_BUTTON}
        >
          {texts.uploadfilesButtonLabel}
        </Button>
        <Hint text={texts.maxFilesExceededErrorMessage} />
      </Field>
    </>
  );
}

function AttachmentList({
  files,
  onRemove,
}: {
  files: PickedAttachment[];
  onRemove(position: number): void;
}) {
  const { t } = useTranslation();
  return (
    <View testID={TEST_IDS.CANCELLATION_ATTACHMENT_LIST}>
      {files.map(({ fileName }, position) => (
        <View key={position} testID={TEST_IDS.CANCELLATION_ATTACHMENT_ITEM + position} style={styles.file}>
          <Body numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
            {fileName}
          </Body>
          <Touchable
            aria-label={t('removeFile', { name: fileName })}
            onPress={() => onRemove(position)}
            testID={TEST_IDS.CANCELLATION_ATTACHMENT_REMOVE + position}
            style={styles.bin}
          >
            <DeleteIconSvg width={18} height={18} />
          </Touchable>
        </View>
      ))}
      <HL />
    </View>
  );
}

const styles = StyleSheet.create({
  upload: { alignSelf: 'flex-start', marginVertical: 4 },
  file: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
  bin: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'flex-end', justifyContent: 'center' },
});
