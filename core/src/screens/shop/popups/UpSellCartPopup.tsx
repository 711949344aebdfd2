/*
 * Shows a modal with a text from the editors and two buttons, one for the offer that was pressed
 * and one for its alternative. The caller owns the visibility: the pop-up asks to be hidden
 * through setShowUpsellPopup and reports a chosen offer through onBuyPress. Closing it without a
 * choice reports no offer. Colours come from altPlanConfigs with fixed fallbacks, and the reskin,
 * where it is enabled, overrides many of them.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager, roboto } from '@/common/screen/fonts';
import { Touchable } from '@/components/buttons/Touchable';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { iconMapping } from '@/components/icons/iconMapping';
import { GradientFill } from '@/components/illustrations/GradientFill';
import { Modal } from '@/components/modal/Modal';
import { CloseControl } from '@/components/popups/CloseControl';
import type { OfferDetail, UpsellPairing } from '@/content/offerRecord';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/**
 * Used as computed keys in AltPlanConfigs and again where the buttons look up their variants, so
 * the type and the look-ups stay in step.
 */
const CTA_KEY_ORIGINAL = 'continueCtaVariant';
const CTA_KEY_ALTERNATE = 'upgradeCtaVariant';

/** The look that editors give the pop-up. A button is "primary", "secondary" or "tertiary". */
export interface AltPlanConfigs {
  /**
   * One colour alone is enough: it then fills both ends of the gradient.
   */
  bgColour1?: string;
  bgColour2?: string;
  textColour?: string;
  [CTA_KEY_ORIGINAL]?: string;
  [CTA_KEY_ALTERNATE]?: string;
}

interface UpSellCartPopupProps {
  showUpsellPopup: boolean;
  setShowUpsellPopup(isShown: boolean): void;
  alternateOffer: UpsellPairing;
  originalOffer: OfferDetail;
  onBuyPress(offer: OfferDetail): void;
  altPlanConfigs?: AltPlanConfigs;
  onDismiss?(): void;
}

const { white } = Theme.monochromeColors;
const { fuschia } = Theme.secondaryColors;

/**
 * With only bgColour2 set to "#222222", from and to are both "#222222". With neither set, the
 * gradient runs from fuschia to tuvoraChambray. An empty string counts as not set.
 */
function gradientOf({ bgColour1, bgColour2 }: AltPlanConfigs = {}) {
  return {
    from: bgColour1 || bgColour2 || fuschia,
    to: bgColour2 || bgColour1 || Theme.primaryColors.tuvoraChambray,
  };
}

/** Proposes a better offer in place of the one that was pressed. Either choice goes back to the caller. */
export function UpSellCartPopup(props: UpSellCartPopupProps) {
  const { alternateOffer, originalOffer, altPlanConfigs = {} } = props;
  const { planDescription, alternateProduct, originalPlanCtaLabel, alternatePlanCtaLabel } = alternateOffer;
  const reskin = useReskinStyle();
  const isRefreshed = reskin(ReskinTypes.isEnabled);
  const surface = reskin(ReskinTypes.color, { color: SemanticColors.surfaceBrandStrong });
  // The reskin has a flat surface, made by giving both ends of the gradient the same colour. If it
  // yields no surface colour, the editors' gradient stays.
  const gradient = isRefreshed && surface ? { from: surface, to: surface } : gradientOf(altPlanConfigs);

  const close = () => props.setShowUpsellPopup(false);
  // alternateProduct may be missing; its button then just closes the pop-up. Otherwise the offer
  // is reported first, and only then is the caller asked to hide the pop-up.
  const choose = (offer?: OfferDetail) => {
    if (offer) props.onBuyPress(offer);
    close();
  };

  // The box is filled with the gradient's end colour beneath GradientFill. Each button prefers the
  // editors' label and falls back to the name of its plan.
  return (
    <Modal
      name={alternateProduct?.planName || alternatePlanCtaLabel}
      isVisible={props.showUpsellPopup}
      onClose={close}
      onDismiss={props.onDismiss}
      animationIn="fadeIn"
      animationOut="fadeOut"
      backdropOpacity={0.5}
    >
      <View style={[styles.box, { backgroundColor: gradient.to }]}>
        <GradientFill {...gradient} />
        <CloseControl onPress={close} style={styles.close}>
          {iconMapping.iconCloseWhite}
        </CloseControl>
        <ScrollView contentContainerStyle={styles.body}>
          <Proposal html={planDescription} color={altPlanConfigs.textColour || white} />
          <Choice
            label={originalPlanCtaLabel || originalOffer.planName}
            variant={altPlanConfigs[CTA_KEY_ORIGINAL] || 'tertiary'}
            onPress={() => choose(originalOffer)}
          />
          <Choice
            isUpgrade
            label={alternatePlanCtaLabel || alternateProduct?.planName}
            variant={altPlanConfigs[CTA_KEY_ALTERNATE] || 'secondary'}
            onPress={() => choose(alternateProduct)}
          />
        </ScrollView>
      </View>
    </Modal>
  );
}

function Proposal({ html, color }: { html?: string; color: string }) {
  const reskin = useReskinStyle();
  const onDark = reskin(ReskinTypes.color, { color: SemanticColors.textOnDark });
  // Flattened because the result is spread into the style of a tag below: spreading a list of
  // styles would copy its indexes instead of its properties.
  const h5 = StyleSheet.flatten(reskin(ReskinTypes.font, { text: TextStyles.h5 }));
  // The two sets of tag styles serve the usual look and the reskin. In the latter, headlines keep
  // the colour passed in, while paragraphs take the reskin's colour for dark surfaces.
  return (
    <View style={styles.proposal}>
      <AppHtmlRenderer
        isFlush
        source={{ html }}
        baseStyle={{ color, textAlign: 'center' }}
        tagsStyles={{ h3: { ...styles.headline, color }, p: { ...styles.text, color } }}
        reskinTags={{
          h3: { fontSize: 42, lineHeight: 48, marginVertical: 4, paddingHorizontal: 0, color },
          p: { ...h5, marginVertical: 4, color: onDark },
        }}
      />
    </View>
  );
}

interface ChoiceProps {
  label?: string;
  /**
   * A plain string, since it comes from editors. One that isn't a key of variants adds no style,
   * leaving a button with neither fill nor border of its own.
   */
  variant: string;
  isUpgrade?: boolean;
  onPress(): void;
}

function Choice({ label, variant, isUpgrade, onPress }: ChoiceProps) {
  const reskin = useReskinStyle();
  const { buttonPrimaryBg, buttonOutlineOndarkText, buttonOutlineTextHover } = SemanticColors;
  const ink = isUpgrade ? buttonOutlineOndarkText : buttonOutlineTextHover;
  // Later styles win, so the order matters: the pill's radius of 100 replaces the button's 8, and
  // the reskin's background for the upgrade replaces the one from its variant.
  return (
    <Touchable
      onPress={onPress}
      pressedStyle={styles.pressed}
      style={[
        styles.button,
        variants[variant],
        reskin(ReskinTypes.isEnabled) && styles.pill,
        isUpgrade && reskin(ReskinTypes.bg, { color: buttonPrimaryBg }),
      ]}
    >
      <Text style={[styles.label, reskin(ReskinTypes.font, { text: TextStyles.buttonBrandCta, color: ink })]}>
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * Typed as a partial record so that any string can be looked up and the result may be undefined.
 */
const variants: Partial<Record<string, object>> = StyleSheet.create({
  primary: { backgroundColor: COLORS.tuvoraBlue },
  secondary: { backgroundColor: fuschia },
  tertiary: { borderWidth: 2, borderColor: white },
});

/**
 * Shared by headline and text below. It has to stand before styles, which spreads it as soon as
 * the module loads.
 */
const display = { fontFamily: FontsManager('700', FontFamily.Chiswick), marginVertical: 4 };

/**
 * The body is at least 319 high and the proposal grows into what is left over, which pushes the
 * buttons to the bottom when the text is short.
 */
const styles = StyleSheet.create({
  // Longer languages make it grow.
  box: {
    width: 320,
    maxWidth: '100%',
    maxHeight: '90%',
    alignSelf: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  close: { width: 48, height: 44, alignSelf: 'flex-end', alignItems: 'center', justifyContent: 'center' },
  body: { minHeight: 319, paddingHorizontal: 20, paddingBottom: 24, rowGap: 20 },
  proposal: {
    flexGrow: 1,
    width: 250,
    maxWidth: '100%',
    alignSelf: 'center',
    justifyContent: 'center',
    marginBottom: 8,
  },
  headline: { ...display, fontSize: 42, lineHeight: 48 },
  text: { ...display, fontSize: 20, lineHeight: 26 },
  button: {
    minHeight: 45,
    paddingHorizontal: 12,
    paddingVertical: 6,
    justifyContent: 'center',
    borderRadius: 8,
  },
  pill: { borderRadius: 100 },
  pressed: { opacity: 0.7 },
  label: { fontSize: 16, textAlign: 'center', color: white, ...roboto('700') },
});
