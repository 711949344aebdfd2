import { defaultHTMLElementModels, defaultSystemFonts, HTMLContentModel } from '@native-html/render';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { COLORS } from '@/theme/palette';

const link = {
  color: COLORS.tuvoraFuschia,
  fontFamily: FontsManager('500', FontFamily.Roboto),
  textDecorationLine: 'underline',
  textDecorationColor: COLORS.tuvoraFuschia,
} as const;

/** Links in the brand's colour, which may stand inside a running text. */
export const customRenderHTMLStyle = {
  a: defaultHTMLElementModels.a.extend({
    contentModel: HTMLContentModel.mixed,
    getMixedUAStyles: () => link,
  }),
};

/** Fonts that HTML from the content may name. */
export const systemFonts = [...defaultSystemFonts, FontFamily.VidododEzez, FontFamily.TuvoraSans];
