import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { GB } from '@/common/constants/countries';
import { useLater } from '@/common/hooks/timers';
import { shareLink, shareToEmail, shareToFaceBook, shareToWhatsApp } from '@/common/links/outside';
import { isIOS } from '@/common/screen/platform';
import { testIDForText } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { copyText } from '@/platform/device/clipboard';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { RafLinkGenContent } from './rafContent';
import { referralLooks as looks, referralStyles as styles } from './referralStyles';

interface ReferralLinkProps {
  aemData?: RafLinkGenContent;
  /** Nothing until the customer's links are here. */
  share?: { link?: string; email?: string } | null;
  /** On a page about the programme. */
  isLarge?: boolean;
}

const COPIED_MS = 3000;
const BODY = '&body=';

/** Templates are links that open a mail; other ways take the message alone. */
function messageIn(template: string): string {
  const start = template.indexOf(BODY);
  return start < 0 ? template : template.slice(start + BODY.length);
}

/** The customer's own link, and ways to hand it on. */
export function ReferralLink({ aemData, share, isLarge }: ReferralLinkProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const isBritish = useSelector(() => Config.countryCode === GB);
  const { later } = useLater();
  const [isCopied, setCopied] = useState(false);
  const logs = LogsManager.getInstance();
  const link = share?.link ?? '';
  const template = aemData?.emailShareMessage || t('emailShareMessage');
  const message = getDynamicValues(messageIn(template), [link]);

  const copy = async () => {
    if (!link || !(await copyText(link))) return;
    setCopied(true);
    logs.logRafLinkCopied(true);
    logs.logRafLinkShare('copy');
    later(COPIED_MS, () => setCopied(false));
  };

  const size = isLarge ? 40 : 30;
  const picture = (path: string) => (
    <ImageSvgUri
      iconUri={path}
      imageStyle={{ width: size, height: size }}
      svgStyle={{ width: size, height: size }}
    />
  );
  const target = (name: string, label: string, icon: ReactNode, hand: () => void) => (
    <Touchable
      key={name}
      disabled={!link}
      onPress={() => {
        logs.logRafLinkShare(name);
        hand();
      }}
      style={[styles.target, !link && styles.off]}
    >
      {icon}
      <Text style={[styles.targetLabel, reskin(ReskinTypes.font, looks.label)]}>{label}</Text>
    </Touchable>
  );

  return (
    <>
      <View style={[styles.linkRow, reskin(ReskinTypes.border, looks.field)]}>
        <Touchable
          accessible={isBritish && Boolean(link)}
          disabled={!isBritish || !link}
          onPress={copy}
          style={styles.linkField}
        >
          <Text
            {...testIDForText(TEST_IDS.RAF_COPY_TEXT)}
            style={[styles.link, reskin(ReskinTypes.font, looks.text)]}
          >
            {link}
          </Text>
        </Touchable>
        <Touchable
          aria-live="polite"
          disabled={!link}
          onPress={copy}
          style={[
            styles.copy,
            aemData?.buttonBackgroundColor && { backgroundColor: aemData.buttonBackgroundColor },
            reskin(ReskinTypes.bg, looks.button),
            reskin(ReskinTypes.border, { borderRadius: 100 }),
            !link && styles.off,
          ]}
        >
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.copyText, reskin(ReskinTypes.font, looks.buttonText)]}
          >
            {isCopied
              ? aemData?.copiedCTALabel || t('copiedCTALabel')
              : aemData?.copyCTALabel || t('copyCTALabel')}
          </Text>
        </Touchable>
      </View>
      <View style={styles.targets}>
        {target(
          'email',
          aemData?.emailLabel || t('emailRafLabel'),
          picture(aemData?.emailIcon || t('emailIcon')),
          () => shareToEmail(getDynamicValues(template, [share?.email ?? ''])),
        )}
        {target(
          'facebook',
          aemData?.facebookLabel || t('facebookLabel'),
          picture(aemData?.facebookIcon || t('facebookIcon')),
          () => shareToFaceBook(message, link),
        )}
        {target(
          'whatsapp',
          aemData?.whatsappLabel || t('whatsappLabel'),
          picture(aemData?.whatsappIcon || t('whatsappIcon')),
          () => shareToWhatsApp(message),
        )}
        {target(
          'nativeShare',
          aemData?.shareLabel || 'Share',
          <View
            style={[styles.targetIcon, styles.ownIcon, { width: size, height: size, borderRadius: size / 2 }]}
          >
            <Icon
              name={isIOS() ? 'beyond' : 'share'}
              size={size * 0.6}
              color={isIOS() ? Theme.monochromeColors.grey0 : Theme.monochromeColors.black}
            />
          </View>,
          () => shareLink({ message }),
        )}
      </View>
    </>
  );
}
