import { useState } from 'react';
import { Image, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CONTACT_US_MAX_ATTACHMENT } from '@/common/constants/limits';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { TakePictureFromType } from '@/common/enums/display';
import { type PickedImage, takePictureFrom } from '@/common/files/attachments';
import { Button } from '@/components/buttons/Button';
import { TextLink } from '@/components/buttons/TextLink';
import { InfoBox } from '@/components/cards/InfoBox';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';

interface AddAttachmentCardProps {
  /** Told of all photos after each change. */
  onSelectedImage(photos: PickedImage[]): void;
  style?: StyleProp<ViewStyle>;
}

/** Takes a few photos from the library, and shows them. */
export function AddAttachmentCard({ onSelectedImage, style }: AddAttachmentCardProps) {
  const [photos, setPhotos] = useState<PickedImage[]>([]);
  const room = CONTACT_US_MAX_ATTACHMENT - photos.length;

  const change = (next: PickedImage[]) => {
    setPhotos(next);
    onSelectedImage(next);
  };
  const add = async () => {
    const picked = await takePictureFrom(TakePictureFromType.PHOTO_LIBRARY, room).catch(() => null);
    if (picked) change([...photos, ...picked.slice(0, room)]);
  };

  return (
    <View style={[styles.card, style]}>
      {photos.length > 0 && (
        <View>
          <ScrollView horizontal contentContainerStyle={styles.strip}>
            {photos.map((photo, position) => (
              <View key={position} style={styles.photo}>
                <Image source={{ uri: photo.uri }} alt={photo.fileName} style={styles.thumbnail} />
                <TextLink
                  label={`Delete ${photo.fileName}`}
                  renderLeftIcon={iconMapping.Delete}
                  onPress={() => change(photos.filter((_, index) => index !== position))}
                  clickEvent={CLICK_EVENTS.ATTACHMENT_DELETED}
                  accessibilityID={TEST_IDS.ADD_ATTACHMENT_CARD_TEXTBUTTON_DELETE}
                >
                  Delete
                </TextLink>
              </View>
            ))}
          </ScrollView>
          <InfoBox>{`You can upload maximum of ${CONTACT_US_MAX_ATTACHMENT} images`}</InfoBox>
        </View>
      )}
      <Button
        outline
        disabled={room <= 0}
        onPress={add}
        clickEvent={CLICK_EVENTS.OPENS_IMAGE_PICKER}
        accessibilityID={TEST_IDS.ADD_ATTACHMENT_BUTTON_ADD}
      >
        Add files
      </Button>
      <Body size="small" tone="muted">
        Your request opens in your mail app. Photos can’t be sent from here: please attach them there.
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  strip: { gap: 12 },
  photo: { alignItems: 'center' },
  thumbnail: { width: 90, height: 90, borderRadius: 8 },
});
