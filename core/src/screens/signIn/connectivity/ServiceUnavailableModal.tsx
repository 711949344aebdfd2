import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { iconMapping } from '@/components/icons/iconMapping';
import { Modal } from '@/components/modal/Modal';
import { Theme } from '@/theme/palette';
import { TroublePage } from './TroublePage';

const { darkChambray, tuvoraBlue } = Theme.primaryColors;

/** Covers everything while the back end is down. There is nothing to press: whoever shows it takes it away. */
export function ServiceUnavailableModal() {
  const { t } = useTranslation();
  return (
    <Modal name={`${t('service')} ${t('unavailable')}`} isVisible onClose={null} style={styles.layer}>
      <TroublePage
        logo={iconMapping.iconBlueTuvoraPrimaryLarge}
        picture={iconMapping.ServiceUnavailableIcon}
        title={
          <Text role="heading" style={styles.title}>
            {`${t('service')} `}
            <Text style={styles.highlighted}>{t('unavailable')}</Text>
          </Text>
        }
        description={t('experiencingSomeTechnicalIssuesTryAgainLater')}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { margin: 0 },
  title: {
    fontFamily: FontsManager('700', FontFamily.TuvoraSans),
    fontSize: 28,
    lineHeight: 34,
    color: darkChambray,
    textAlign: 'center',
  },
  highlighted: { color: tuvoraBlue },
});
