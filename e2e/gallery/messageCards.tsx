import { View } from 'react-native';
import { Config } from '@/common/config/config';
import { ClosableMessageCard } from '@/components/cards/ClosableMessageCard';
import { InfoBoxTitleCard } from '@/components/cards/InfoBoxTitleCard';
import { MessageCard } from '@/components/cards/MessageCard';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { OutlineInfoLinkAIcon } from '@/components/cards/OutlineInfoLinkAIcon';
import { InfoIconSVG } from '@/components/icons/signs';
import { showGallery } from './gallery';

const country = new URLSearchParams(window.location.search).get('country');
if (country) Config.countryCode = country;

const nothing = () => undefined;

showGallery('Message cards', [
  [
    'Kinds',
    () => (
      <View>
        <MessageCard stickMessage={false} cardType="success" messageText="Your password has changed." />
        <MessageCard
          stickMessage={false}
          cardType="error"
          showRightIcon={false}
          messageText="Diese E-Mail-Adresse und dieses Passwort passen nicht zusammen. Bitte versuchen Sie es noch einmal."
        />
        <MessageCard
          stickMessage={false}
          cardType="info"
          messageText="Please register your SIM within 12 days."
        />
        <MessageCard stickMessage={false} cardType="message" messageText="A plain message" />
        <MessageCard
          stickMessage={false}
          cardType="error"
          showRightIcon={false}
          messageHtml='<p>Too many attempts. <a href="/en/help">Get help</a></p>'
        />
        <MessageCard
          stickMessage={false}
          cardType="info"
          leftIcon="/content/dam/tuvora/icons/update.svg"
          rightIcon="/content/dam/tuvora/icons/update.svg"
          messageText="A new version of the app is here."
          softUpdate
        />
      </View>
    ),
  ],
  [
    'Banners',
    () => (
      <View style={{ gap: 12 }}>
        <ClosableMessageCard messageText="We sent a code to 07123 456789." onPressClose={nothing} />
        <ClosableMessageCard
          messageText="Too many attempts. Try again in 12 minutes."
          errorType="429"
          renderIcon={<InfoIconSVG width={17} height={17} stroke="#fff" />}
          style={{ backgroundColor: '#E1001E' }}
          showClose={false}
        />
      </View>
    ),
  ],
  [
    'Titled card',
    () => (
      <View style={{ backgroundColor: '#eee', paddingVertical: 12, marginHorizontal: -16, gap: 12 }}>
        <InfoBoxTitleCard
          title="What happens next"
          description='<p>We post your SIM today. <a href="/en/help">Follow it</a></p>'
        />
        <InfoBoxTitleCard useTextComponent outlineIcon description="A plain text without a title." />
      </View>
    ),
  ],
  [
    'Outlined notes',
    () => (
      <View style={{ gap: 12 }}>
        <OutlineInfo text="Your plan renews on 3 March for £12." />
        <OutlineInfo text="Cancel the change of my plan" onCancelRequestClick={nothing} hideIcon />
        <OutlineInfo htmlDescription='<p>Roaming in Norway costs <b>the same</b>. <a href="/en/help">More</a></p>' />
        <OutlineInfo
          queuePlanDisclaimer="<p>From 3 March you have <u>PLAN</u> instead.</p>"
          queuedPlanName="Big Data 60 GB"
          onLinkClicked={nothing}
        />
        <OutlineInfoLinkAIcon text="You are a customer already." linkButton="Log in" />
        <OutlineInfoLinkAIcon
          htmlText="<p>Renew now and get <b>double data</b>.</p>"
          rightIcon={<InfoIconSVG width={20} height={20} />}
        />
      </View>
    ),
  ],
]);
