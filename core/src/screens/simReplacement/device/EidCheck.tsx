import { StyleSheet } from 'react-native';
import { escapeHtml } from '@/common/html/build';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { ConsentRow } from '@/components/inputs/ConsentRow';
import { TEST_IDS } from '@/components/testIds';

interface EidCheckProps {
  texts: { eidAppImage?: string; acknowledgeText?: string };
  isTicked: boolean;
  onChange(isTicked: boolean): void;
}

/** Where a phone shows that it takes an eSIM, and the tick of a customer who has seen it there. */
export const EidCheck = ({ texts: { eidAppImage, acknowledgeText }, isTicked, onChange }: EidCheckProps) => (
  <>
    {Boolean(eidAppImage) && (
      <ImageSvgUri
        iconUri={eidAppImage}
        mainViewStyle={styles.pictureRoom}
        imageStyle={styles.picture}
        svgStyle={styles.picture}
      />
    )}
    {Boolean(acknowledgeText) && (
      <ConsentRow
        testID={TEST_IDS.ESIM_COMPATIBILITY_CHECKBOX}
        text={escapeHtml(acknowledgeText)}
        isTicked={isTicked}
        onChange={onChange}
      />
    )}
  </>
);

const styles = StyleSheet.create({
  pictureRoom: { alignItems: 'center' },
  picture: { width: 200, height: 96 },
});
