import { useTranslation } from 'react-i18next';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { testIDForText } from '@/common/screen/testIds';
import type { Dynamic } from '@/common/types/dynamic';
import { Button } from '@/components/buttons/Button';
import { linksOutside } from '@/components/cards/linksOutside';
import { AccordianComponent } from '@/components/expandable/AccordianComponent';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { iconMapping } from '@/components/icons/iconMapping';
import { ImageComponent } from '@/components/images/ImageComponent';
import { CloseControl } from '@/components/popups/CloseControl';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { buildValues } from '@/platform/buildValues';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { ReferralLink } from './ReferralLink';
import type { RafLinkGenContent } from './rafContent';
import { referralLooks as looks, referralStyles as styles } from './referralStyles';

export interface ReferAndEarnCardProps {
  aemData?: RafLinkGenContent;
  /** Request record: whether the customer takes part. */
  getCustomerRaf?: Dynamic;
  /** Request record: the customer's own links. */
  getCustomerRafDetails?: Dynamic;
  /** Makes the customer take part. */
  earnNowCTA(): void;
  /** In a pop-up, with a cross to close it. */
  isModal?: boolean;
  /** The cross, or the header of the section, was pressed. */
  onPressCross?(): void;
  /** The page, where the card is a part of it with a picture of its own. */
  screenType?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Refer a friend: the invitation to take part, and for those who do, their link. */
export function ReferAndEarnCard(props: ReferAndEarnCardProps) {
  const { aemData, getCustomerRaf, isModal, onPressCross, screenType, containerStyle } = props;
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const isEnrolled = Boolean(getCustomerRaf?.data?.getCustomerRAF);
  const isOfPage =
    screenType === ScreenMap.ReferAndEarnScreen || screenType === ScreenMap.PaymentConfirmationScreen;

  const close = () => {
    if (!isEnrolled) LogsManager.getInstance().logRafPopup('close');
    onPressCross?.();
  };
  const title = (style?: object) => (
    <Text
      {...testIDForText(TEST_IDS.RAF_TITLE)}
      role="heading"
      style={[styles.title, reskin(ReskinTypes.font, looks.title), style]}
    >
      {aemData?.appRafTitle || (isOfPage ? t('rafRegTitle') : '')}
    </Text>
  );
  const content = isEnrolled ? <Enrolled {...props} isOfPage={isOfPage} /> : <Invitation {...props} />;

  return (
    <View style={[styles.card, reskin(ReskinTypes.bg, looks.card), containerStyle]}>
      {isOfPage ? (
        <>
          <ImageComponent
            aemContent={{
              src: isEnrolled ? aemData?.appRafRegisteredImage : aemData?.appRafNonRegisteredImage,
            }}
            style={styles.picture}
          />
          {isEnrolled ? (
            <View style={[styles.body, styles.spaced]}>
              {title(styles.centred)}
              {content}
            </View>
          ) : (
            content
          )}
        </>
      ) : isModal ? (
        <>
          <View style={styles.closeRow}>
            {title(styles.inRow)}
            <CloseControl onPress={close} style={styles.close}>
              {iconMapping.iconCrossGray}
            </CloseControl>
          </View>
          <View style={styles.body}>{content}</View>
        </>
      ) : (
        <AccordianComponent
          expended
          noSeparator
          arrows
          activeOpacity={0.6}
          headerContainer={styles.header}
          renderHeader={() => title()}
          onPressData={close}
          bodyStyle={styles.body}
        >
          {content}
        </AccordianComponent>
      )}
    </View>
  );
}

function Enrolled({
  aemData,
  getCustomerRafDetails,
  isOfPage,
}: ReferAndEarnCardProps & { isOfPage: boolean }) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  return (
    <>
      <Text
        {...testIDForText(TEST_IDS.RAF_COPY_SUB_TITLE)}
        style={[styles.text, isOfPage && styles.centred, reskin(ReskinTypes.font, looks.text)]}
      >
        {aemData?.appRafRegisteredSubTitle || t('rafRegSubTitle')}
      </Text>
      <ReferralLink
        aemData={aemData}
        share={getCustomerRafDetails?.data?.getCustomerRAFDetails?.share}
        isLarge={isOfPage}
      />
    </>
  );
}

function Invitation({ aemData, isModal, screenType, earnNowCTA }: ReferAndEarnCardProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const isConfirmation = screenType === ScreenMap.PaymentConfirmationScreen;
  const isOnPanel = isConfirmation || screenType === ScreenMap.ReferAndEarnScreen;
  const { buttonBackgroundColor, buttonTextColor, backgroundColorNonRegistered } = aemData ?? {};

  // Without a partner there is nothing to agree to.
  const agreement = buildValues.referralPartnerName && t('rafHtmlText');
  const description = (
    <AppHtmlRenderer
      isFlush
      source={{ html: aemData?.appRafNonRegisteredDescription || agreement }}
      baseStyle={isOnPanel ? styles.onPanel : styles.html}
      isReskinDisabled={isOnPanel}
      tagsStyles={
        isOnPanel ? { a: { color: styles.onPanel.color, textDecorationLine: 'underline' } } : undefined
      }
      renderersProps={linksOutside}
    />
  );
  const join = () => {
    LogsManager.getInstance().logRafPopup('continue');
    earnNowCTA();
  };
  const button = (style: StyleProp<ViewStyle>) => (
    <Button
      capitalize
      accessibilityID={isConfirmation ? TEST_IDS.BUTTON_REFER_AND_EARN : ''}
      clickEvent={CLICK_EVENTS.RAF_DETAILS}
      onPress={join}
      style={[style, buttonBackgroundColor && { backgroundColor: buttonBackgroundColor }]}
      textStyle={buttonTextColor && { color: buttonTextColor }}
    >
      {(isModal && aemData?.continueLabel) || aemData?.ctaLabel || t('earnNowButton')}
    </Button>
  );

  if (isOnPanel) {
    const panel = [
      styles.panel,
      backgroundColorNonRegistered && { backgroundColor: backgroundColorNonRegistered },
    ];
    return isConfirmation ? (
      <View style={[panel, styles.panelRow]}>
        <View style={styles.panelText}>{description}</View>
        {button([styles.joinOnPanel, styles.joinBeside])}
      </View>
    ) : (
      <View style={panel}>
        {description}
        {button([styles.joinOnPanel, styles.joinCentred])}
      </View>
    );
  }
  return (
    <>
      {!isModal && aemData?.appRafNonRegisteredSubTitle ? (
        <Text style={[styles.text, reskin(ReskinTypes.font, looks.text)]}>
          {aemData.appRafNonRegisteredSubTitle}
        </Text>
      ) : null}
      {description}
      {button(styles.join)}
    </>
  );
}
