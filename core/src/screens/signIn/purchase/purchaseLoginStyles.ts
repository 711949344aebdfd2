import { StyleSheet } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { loginFormReskin, loginFormStyles } from '@/screens/signIn/loginFormStyles';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import type { ReskinResolver } from '@/theme/useReskinStyle';

/** Of the sign-in on the way through a purchase, beside what all sign-in forms share. */
export const purchaseLoginStyles = StyleSheet.create({
  page: { padding: 16 },
  card: { borderRadius: 16, paddingBottom: 8, backgroundColor: COLORS.tuvoraWhite },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  link: {
    fontFamily: FontsManager('700', FontFamily.Roboto),
    fontSize: 15,
    color: Theme.secondaryColors.darkFuschia,
  },
  registerLine: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 20 },
  registerText: { textAlign: 'center' },
  pressed: { opacity: 0.6 },
});

/** The words of a link among others. */
export const linkLook = (reskin: ReskinResolver) => [
  purchaseLoginStyles.link,
  reskin(ReskinTypes.font, loginFormReskin.link),
  reskin(ReskinTypes.isEnabled) && loginFormStyles.underlined,
];
