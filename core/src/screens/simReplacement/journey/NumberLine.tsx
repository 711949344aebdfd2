import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Body } from '@/components/text/Body';
import { useTint } from './Notice';

interface NumberLineProps {
  /** A picture of the content, or a drawing. */
  icon?: string | ReactElement;
  name?: string;
  nickname?: string | null;
  nameTestID?: string;
  nicknameTestID?: string;
}

/** A number with its icon and its nickname, for a row. */
export function NumberLine({ icon, name, nickname, nameTestID, nicknameTestID }: NumberLineProps) {
  return (
    <>
      {typeof icon === 'object'
        ? icon
        : Boolean(icon) && <ImageSvgUri iconUri={icon} imageStyle={styles.icon} svgStyle={styles.icon} />}
      <Body testID={nameTestID} bold>
        {name}
      </Body>
      {Boolean(nickname) && (
        <Body testID={nicknameTestID} size="small" style={styles.nickname}>
          {nickname}
        </Body>
      )}
    </>
  );
}

/** The number that a panel is about. */
export function NumberPill(number: NumberLineProps) {
  const { backgroundColor } = useTint('highlight');
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <NumberLine {...number} />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 22, height: 22 },
  nickname: { flexShrink: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    maxWidth: '100%',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 100,
  },
});
