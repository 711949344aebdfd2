import { StyleSheet } from 'react-native';
import { Config } from '@/common/config/config';
import { AemButtonType } from '@/common/enums/content';
import { escapeHtml } from '@/common/html/build';
import { openURL } from '@/common/links/outside';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { SimIconSvg } from '@/components/icons/things';
import { FormPanel } from '@/components/layout/FormPanel';
import { PaymentFailedCard } from '@/components/order/result/PaymentFailedCard';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { getDynamicValues } from '@/content/contentTexts';
import type { ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { CardModal, cardInModal } from '../journey/CardModal';
import { JourneyPage, JourneySteps } from '../journey/JourneyPage';
import { NumberPill } from '../journey/NumberLine';
import { MigrationButton } from './MigrationButton';
import { NumberChoice } from './NumberChoice';
import { useNumberChoice } from './useNumberChoice';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    EsimMigrationSimSelection: { offerUrl?: string };
  }
}

/** Asks which number is to move to an eSIM. */
export function EsimMigrationSimSelection(props: ScreenProps<'EsimMigrationSimSelection'>) {
  const choice = useNumberChoice(props);
  const { page, block, numbers, isSeveral, chosen } = choice;
  const title = isSeveral ? block.title : block.singleMsisdnTitle;
  const description = isSeveral ? block.description : block.singleMsisdnDesc;
  const align = isSeveral ? undefined : styles.centred;
  const button = block.confirmButtonProps;
  const number = validateCountryCode(chosen?.msisdn, Config.countryCode);
  const popup = block.pacErrorPopup;
  return (
    <JourneyPage title={page.data?.header?.title} page={[page, choice.needed]} isBusy={choice.isSending}>
      <JourneySteps page={page} />
      <FormPanel>
        {Boolean(title) && (
          <Heading level={1} style={align}>
            {title}
          </Heading>
        )}
        {Boolean(description) && <Body style={align}>{description}</Body>}
        {isSeveral ? (
          <NumberChoice title={title} numbers={numbers} chosen={chosen} onChoose={choice.handleSelection} />
        ) : (
          <NumberPill icon={<SimIconSvg />} name={number} nickname={chosen?.nickname} />
        )}
        <MigrationButton
          label={button?.text}
          look={{
            style: button?.style,
            background: button?.buttonBackgroundColor,
            border: button?.buttonBorderColor,
            text: button?.buttonTextColor,
          }}
          clickEvent={ScreenMap.EsimMigrationSimSelection}
          disabled={!chosen}
          onPress={choice.confirm}
        />
      </FormPanel>
      <CardModal
        name={popup?.title?.text}
        isVisible={choice.isPacErrorShown}
        onClose={choice.hideModalPacError}
      >
        <PaymentFailedCard
          lightMode
          style={cardInModal}
          topIcon={popup?.title?.icon}
          title={popup?.title?.text}
          description={getDynamicValues(popup?.description?.text, [escapeHtml(number)])}
          onPressCrossButton={choice.hideModalPacError}
          showNavigationButton
          showButtonSolid={popup?.cta?.style === AemButtonType.Solid}
          navigationButtonTitle={popup?.cta?.text}
          onPressNavigationButton={() => openURL(popup?.cta?.link)}
        />
      </CardModal>
    </JourneyPage>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
