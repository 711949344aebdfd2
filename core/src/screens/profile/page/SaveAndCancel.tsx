import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/buttons/Button';

type Action = Pick<ButtonProps, 'onPress' | 'disabled' | 'accessibilityID' | 'clickEvent'> & {
  label?: string;
};

/** The two buttons under a section's choices. */
export function SaveAndCancel({ save, cancel }: { save: Action; cancel: Action }) {
  const { t } = useTranslation();
  return (
    <View style={styles.pair}>
      <Button {...save}>{save.label || t('saveChanges')}</Button>
      <Button outline {...cancel}>
        {cancel.label || t('cancelButton')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ pair: { gap: 12 } });
