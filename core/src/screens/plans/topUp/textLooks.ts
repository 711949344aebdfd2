import { FontFamily } from '@/common/enums/display';
import { FontsManager, roboto } from '@/common/screen/fonts';
import { COLORS, Theme } from '@/theme/palette';

const heading = { fontFamily: FontsManager('700', FontFamily.Chiswick), color: COLORS.tuvoraChambray };
const body = { ...roboto('400'), fontSize: 14, lineHeight: 20, color: Theme.primaryColors.darkChambray };

/** Their frame gives the texts their margins. */
const close = { marginVertical: 4, paddingHorizontal: 0 };

const tags = {
  tagsStyles: {
    h1: { ...heading, ...close, fontSize: 26, lineHeight: 34 },
    h2: { ...heading, ...close },
    h3: { ...heading, ...close },
    h4: { ...heading, ...close },
    p: { ...body, ...close },
    a: body,
  },
  reskinTags: { h1: close, h2: close, h3: close, h4: close, p: close },
};

export const pageTextLook = { ...tags, baseStyle: { ...body, textAlign: 'center' } } as const;
export const popUpTextLook = { ...tags, baseStyle: body };
