import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { COLORS } from '@/theme/palette';

export interface ReplacedNumber {
  name?: string;
  nickname?: string | null;
}

/** Heads the form of a SIM replacement with the number whose SIM is replaced. */
export function ReplacedSim({ msisdn, icon }: { msisdn?: ReplacedNumber; icon?: string }) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Heading level={1}>{t('shippingDetails')}</Heading>
      {msisdn && (
        <View style={styles.pill}>
          {Boolean(icon) && <ImageSvgUri iconUri={icon} imageStyle={styles.icon} svgStyle={styles.icon} />}
          <Body bold>{[msisdn.name, msisdn.nickname].filter(Boolean).join('  ')}</Body>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, alignItems: 'flex-start' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 100,
    backgroundColor: COLORS.tuvoraWhite,
  },
  icon: { width: 20, height: 20 },
});
