import { useTranslation } from 'react-i18next';
import { FlatList, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { isIOS } from '@/common/screen/platform';
import { CrossSVG } from '@/components/icons/signs';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Modal } from '@/components/modal/Modal';
import { Heading } from '@/components/text/Heading';
import { useConfigJs } from '@/content/configJs';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { CloseControl } from './CloseControl';

/** A country as plans and roaming rates list it. */
export interface PlanCountry {
  countryName?: string;
  countryCode?: string;
  /** A picture's path on the content host. */
  countryFlag?: string;
}

interface CountriesDisplayPopupProps {
  visible?: boolean;
  /** Called on every way out, and once more when the pop-up has gone. */
  onClose?(): void;
  /** Its own countries are shown, if it has any. */
  planItem?: { planInfo?: { countryList?: PlanCountry[] | null } | null } | null;
  countryList?: PlanCountry[] | null;
  flatListStyle?: StyleProp<ViewStyle>;
}

const columns = 4;

/** The countries that calls or a rate reach, by name, with their flags. */
export function CountriesDisplayPopup({
  visible,
  onClose,
  planItem,
  countryList,
  flatListStyle,
}: CountriesDisplayPopupProps) {
  const { t, i18n } = useTranslation();
  const reskin = useReskinStyle();
  const title = useConfigJs((config) => config.planOfferModalOptions?.internationalCountriesModal?.title);
  const heading = title || t('internationalCallDestinations');
  const ofPlan = planItem?.planInfo?.countryList;
  const countries = [...((ofPlan?.length ? ofPlan : countryList) ?? [])].sort((one, other) =>
    (one.countryName ?? '').localeCompare(other.countryName ?? '', i18n.language),
  );

  return (
    <Modal name={heading} isVisible={visible} onClose={onClose} onDismiss={onClose}>
      <View style={[styles.overlay, { paddingVertical: isIOS() ? 160 : 120 }]}>
        <View style={styles.card}>
          <Heading level={2} tone="highlight" style={styles.title}>
            {heading}
          </Heading>
          <FlatList
            data={countries}
            keyExtractor={({ countryCode, countryName }, index) =>
              countryCode ?? countryName ?? String(index)
            }
            numColumns={columns}
            tabIndex={0}
            nestedScrollEnabled
            persistentScrollbar
            style={[styles.grid, flatListStyle]}
            contentContainerStyle={styles.lastRow}
            renderItem={({ item }) => (
              <View style={styles.cell}>
                <ImageSvgUri
                  iconUri={item.countryFlag}
                  mainViewStyle={styles.flagBox}
                  imageStyle={flagSize}
                  svgStyle={flagSize}
                />
                <Text
                  style={[
                    styles.name,
                    reskin(ReskinTypes.font, {
                      text: TextStyles.labelDefault,
                      color: SemanticColors.textBrand,
                    }),
                  ]}
                >
                  {item.countryName}
                </Text>
              </View>
            )}
          />
          <CloseControl onPress={onClose} style={styles.close}>
            <CrossSVG color={primaryColors.tuvoraChambray} />
          </CloseControl>
        </View>
      </View>
    </Modal>
  );
}

const { primaryColors, monochromeColors } = Theme;
const flagSize = { width: 50, height: 35 };

const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  card: {
    maxHeight: '100%',
    borderRadius: 16,
    padding: 20,
    backgroundColor: monochromeColors.white,
  },
  close: { position: 'absolute', top: 15, right: 15 },
  title: { margin: 20, fontSize: 21, lineHeight: 26, textAlign: 'center' },
  grid: { flexGrow: 0, flexShrink: 1 },
  lastRow: { paddingBottom: 20 },
  cell: { width: `${100 / columns}%`, alignItems: 'center', marginBottom: 20 },
  flagBox: { marginBottom: 6 },
  name: { fontSize: 12, textAlign: 'center', color: primaryColors.darkChambray },
});
