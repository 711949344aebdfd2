import { StyleSheet, View } from 'react-native';
import { images } from '@/components/kit/images';
import { Body } from '@/components/text/Body';

/** The sign and the name of the service that collects the reviews. */
export const ReviewServiceLogo = () => (
  <View style={styles.logo}>
    <images.icons.trustPilot width={18} height={18} />
    <Body size="small" tone="strong" bold>
      Trustpilot
    </Body>
  </View>
);

const styles = StyleSheet.create({ logo: { flexDirection: 'row', alignItems: 'center', gap: 2 } });
