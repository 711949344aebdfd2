import { StyleSheet, View } from 'react-native';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { SuccessPicture } from '@/components/illustrations/pictures';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { IconTextEntry } from './SimPurchaseInfo';

export interface InformationBannerProps {
  title?: string;
  subTitle?: string;
  /** HTML. */
  description?: string;
  /** On the content host. */
  imagePath?: string;
  /** Shows `appDescriptions` in place of the description. */
  isDERetention?: boolean;
  appDescriptions?: IconTextEntry[];
  /* In the classic look. */
  backgroundColor?: string;
  textColor?: string;
}

/** Invites a customer to renew their contract. */
export function InformationBanner({
  title = 'Time to renew!',
  subTitle = 'First 3 months are free of change!',
  description = '<div>Label 1</div><div>Label 2</div><div>Label 3</div>',
  imagePath,
  isDERetention,
  appDescriptions,
  backgroundColor = Theme.primaryColors.darkBlue,
  textColor = Theme.monochromeColors.white,
}: InformationBannerProps) {
  const reskin = useReskinStyle();
  const ground = reskin(ReskinTypes.color, { color: SemanticColors.bgHighlight, old: backgroundColor });
  const ink = { color: reskin(ReskinTypes.color, { color: SemanticColors.textBrand, old: textColor }) };

  return (
    <View style={[styles.card, { backgroundColor: ground }]}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Heading level={1} style={ink}>
            {title}
          </Heading>
          <Body bold style={ink}>
            {subTitle}
          </Body>
        </View>
        {imagePath ? (
          <ImageSvgUri iconUri={imagePath} imageStyle={styles.picture} svgStyle={styles.picture} />
        ) : (
          <SuccessPicture {...styles.picture} />
        )}
      </View>
      {isDERetention && appDescriptions ? (
        appDescriptions.map(({ id, icon, text }, place) => (
          <View key={id ?? place} style={styles.row}>
            {icon ? <ImageSvgUri iconUri={icon} imageStyle={styles.icon} svgStyle={styles.icon} /> : null}
            <Body style={[styles.texts, ink]}>{text}</Body>
          </View>
        ))
      ) : (
        <HTMLTextComponent isFlush isReskinDisabled text={description} baseStyle={ink} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  picture: { width: 84, height: 72 },
  icon: { width: 24, height: 24 },
});
