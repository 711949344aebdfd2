import { View } from 'react-native';
import { RightArrowSvg } from '@/components/icons/arrows';
import { iconMapping } from '@/components/icons/iconMapping';
import { MemoryCardSvg } from '@/components/icons/things';
import { IconText } from '@/components/rows/IconText';
import { ProductInfoHeader } from '@/components/rows/ProductInfoHeader';
import { ShowMoreText } from '@/components/rows/ShowMoreText';
import { TextApart } from '@/components/rows/TextApart';
import { TitleDescInfoCard } from '@/components/rows/TitleDescInfoCard';
import { TitleWithSelectionText } from '@/components/rows/TitleWithSelectionText';
import { showGallery } from './gallery';

const nothing = () => {};
const gap = { gap: 12 };

showGallery('Rows', [
  [
    'A label and a price',
    () => (
      <View style={gap}>
        <TextApart leftText="SIM Only 20 GB" rightText="£10.00" />
        <TextApart leftText="SIM Only 20 GB" rightText="£12.00" rightTextDiscount="£6.00" />
        <TextApart
          leftText="Internationales Datenvolumen für die Schweiz und Großbritannien"
          rightText="9,99 €"
          description="Monatlich kündbar"
        />
        <TextApart
          leftText="Allowance"
          rightText="20 GB"
          centerText="Unlimited calls"
          description="Calls and texts within the <b>EU</b>"
          isDescriptionHtml
        />
        <TextApart
          leftText="Contract"
          rightIcon={iconMapping.downloadButton}
          onPressRight={nothing}
          accessibilityID="contract"
        />
        <TextApart
          leftText="SIM Only 20 GB"
          promotionalDataTitle="+ 10 GB"
          promoText="6 Monate 50 %"
          rightText="£10.00"
          oneTimeActivationText="Einmalige Aktivierungsgebühr"
          oneTimeActivationPrice="9,99 €"
          fromOrderDetails
          promoActivationOrderDetailsText="Free"
        />
      </View>
    ),
  ],
  [
    'Choices',
    () => (
      <View style={gap}>
        <TextApart leftText="Check box" rightText="£5" checkBoxEnable checkBoxOn description="Under it" />
        <TextApart leftText="Check box" rightText="£5" checkBoxEnable />
        <TextApart leftText="Radio" rightText="£5" radioButton radioButtonEnable />
        <TextApart leftText="Radio" rightText="£5" radioButton />
        <TextApart leftText="Outlined" rightText="£5" radioButtonOutline radioOutlineButtonEnable />
        <TextApart leftText="Outlined" rightText="£5" radioButtonOutline />
        <TextApart leftText="Own icon" radioButton radioButtonEnable radioOn={iconMapping.RadioOnFuschia} />
        <TextApart leftText="Not available" radioButton isDisable />
      </View>
    ),
  ],
  [
    'Headings',
    () => (
      <View style={{ gap: 24 }}>
        <ProductInfoHeader
          headerText="For everyone"
          title="SIM-only plans"
          subtitle="No contract"
          description="Change or stop whenever you want."
          linkText="compare plans"
          onLinkPress={nothing}
          capitalizeText
          lightColor
        />
        <ProductInfoHeader
          title="Vertragslaufzeit und Kündigungsfristen"
          iconInfo
          showLinkTextInRow
          linkText="Mehr"
          onLinkPress={nothing}
        />
        <ProductInfoHeader
          title="Your offer"
          isDERetention
          iconInfo
          linkText="Change"
          onLinkPress={nothing}
        />
        <ProductInfoHeader
          title="Help"
          isProductsPage
          description="<p>Read the <a href='/en/help.html'>answers</a> first.</p>"
        />
      </View>
    ),
  ],
  [
    'Menu rows',
    () => (
      <View>
        <IconText iconUrl="/content/dam/tuvora/icons/sim.svg" showRightIcon onPress={nothing}>
          SIM-only plans
        </IconText>
        <IconText leftMappingIcon={() => iconMapping.notification} wrapContainer>
          Ein Hinweis, der länger ist als eine Zeile und deshalb umbricht
        </IconText>
      </View>
    ),
  ],
  [
    'Cards',
    () => (
      <View style={{ ...gap, backgroundColor: '#E5E5E5', padding: 12, marginHorizontal: -16 }}>
        <TitleDescInfoCard />
        <TitleDescInfoCard
          titleText="Change your plan"
          rightIconWithTitle={<RightArrowSvg />}
          listData={[{ title: 'More data' }, { title: 'The same number' }]}
          descriptionText="<p>From your <b>next</b> bill</p>"
          isHtmlTextDescription
          flaglist
        />
        <TitleWithSelectionText title="Mobile number" text="07700 900101" frontIcon={<MemoryCardSvg />} />
        <TitleWithSelectionText text="07700 900101" onPress={nothing} rightIcon={<RightArrowSvg />} />
      </View>
    ),
  ],
  [
    'Small print',
    () => (
      <View style={gap}>
        <ShowMoreText>Short.</ShowMoreText>
        <ShowMoreText numberOfLines={2}>
          Ich willige ein, dass Tuvora mich über eigene ähnliche Produkte und Dienste per E-Mail, SMS und
          Telefon informiert und dafür meine Bestands- und Verkehrsdaten nutzt. Diese Einwilligung kann ich
          jederzeit mit Wirkung für die Zukunft widerrufen, ohne dass Kosten entstehen.
        </ShowMoreText>
      </View>
    ),
  ],
]);
