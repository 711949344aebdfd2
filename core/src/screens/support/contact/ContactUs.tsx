import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { removeUnwantedLinesAndTagsHtml } from '@/common/html/clean';
import { getCompleteUrl } from '@/common/links/contentAddress';
import { openExternal } from '@/common/links/url';
import { Button } from '@/components/buttons/Button';
import { linksOutside } from '@/components/cards/linksOutside';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { contactAddress } from './contactLinks';

interface SupportCard {
  title?: string;
  icon?: string;
  /** HTML. */
  body?: string;
  ctaLinkLabel?: string;
  ctaLink?: unknown;
  isExternal?: unknown;
}

interface ContactUsProps {
  data: { heading?: string; description?: string; supportList?: SupportCard[] };
  style?: StyleProp<ViewStyle>;
}

/** The ways to reach customer service, a card each. */
export function ContactUs({ data: { heading, description, supportList }, style }: ContactUsProps) {
  const { t } = useTranslation();
  const [cards] = useFollowedState(supportList, { ignoresAbsent: true });
  return (
    <View style={[styles.block, style]}>
      <View style={styles.titles}>
        <Heading level={1}>{heading || t('contactUs')}</Heading>
        {description?.trim() ? <Body>{description}</Body> : null}
      </View>
      {cards?.map((card, index) => (
        <Card key={index} {...card} />
      ))}
    </View>
  );
}

function Card({ title, icon, body, ctaLinkLabel = '', ctaLink, isExternal }: SupportCard) {
  const reskin = useReskinStyle();
  const open = () => {
    const address = contactAddress(ctaLink, isExternal);
    if (address) void openExternal(address);
  };
  return (
    <View style={[styles.card, reskin(ReskinTypes.bg, { color: SemanticColors.bgWeak })]}>
      <View style={styles.head}>
        <Heading level={2} style={styles.title}>
          {title}
        </Heading>
        {icon ? <CachedSvgUri uri={getCompleteUrl(icon)} width={26} height={26} /> : null}
      </View>
      {body ? (
        <HTMLTextComponent
          isFlush
          text={removeUnwantedLinesAndTagsHtml(body)}
          renderersProps={linksOutside}
        />
      ) : null}
      {ctaLinkLabel ? (
        <Button
          capitalize
          onPress={open}
          clickEvent={String(ctaLink ?? '')}
          accessibilityID={TEST_IDS.HELP_BUTTON + ctaLinkLabel.replaceAll(' ', '')}
          style={styles.button}
        >
          {ctaLinkLabel}
        </Button>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, padding: 20 },
  titles: { gap: 8, marginBottom: 4 },
  card: {
    gap: 8,
    padding: 16,
    borderRadius: 12,
    // Some pages have the same tint.
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.08)',
    backgroundColor: COLORS.tuvoraLightBlue,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  button: { marginTop: 8 },
});
