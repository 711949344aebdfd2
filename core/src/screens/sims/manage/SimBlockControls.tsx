import { StyleSheet, View } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { escapeHtml } from '@/common/html/build';
import { followLink } from '@/common/slots';
import { Button } from '@/components/buttons/Button';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { FormPanel } from '@/components/layout/FormPanel';
import { ConfirmCancelPopUpModal } from '@/components/popups/ConfirmCancelPopUpModal';
import { nationalNumber, useSimCountry } from '@/components/sims/simFacts';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { tones } from '@/components/text/tones';
import { getDynamicValues } from '@/content/contentTexts';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { SimCardBlockContent } from './manageSimContent';
import type { SimBlock } from './useSimBlockStatus';

/** What analytics and tests call the controls under the cards, and under the picker. */
const names = {
  cards: {
    block: { clickEvent: CLICK_EVENTS.MANAGE_SIM_BLOCK_SIM_CTA, callButtonClickEvent: true },
    contact: {
      accessibilityID: TEST_IDS.CONTACT_CUSTOMER_SERVICE_CTA,
      clickEvent: CLICK_EVENTS.MANAGE_SIM_CONTACT_CUSTOMER_SERVICE_CTA,
      callButtonClickEvent: true,
      click_screen: 'HelpScreen',
    },
    question: {
      confirmClickEvent: CLICK_EVENTS.SIM_BLOCK_POP_UP_CONFIRM,
      cancelClickEvent: CLICK_EVENTS.SIM_BLOCK_POP_UP_CANCEL,
      primaryCtaProps: { callButtonClickEvent: true, click_screen: ScreenMap.PaymentConfirmationScreen },
      secondaryCtaProps: { callButtonClickEvent: true },
    },
  },
  picker: { block: {}, contact: { accessibilityID: TEST_IDS.CONTACT_US }, question: {} },
};

interface SimBlockControlsProps {
  under: keyof typeof names;
  block: SimBlock;
  content?: SimCardBlockContent;
  navigation: Navigation;
}

/** Blocks a lost SIM after a question; for a blocked one it says so, and whom to turn to. */
export function SimBlockControls({ under, block, content = {}, navigation }: SimBlockControlsProps) {
  const { country } = useSimCountry();
  const borderColor = useReskinStyle()(ReskinTypes.color, {
    color: SemanticColors.borderErrorStrong,
    old: tones.error.classic,
  });
  const { sim, isOneOfSeveral } = block;
  const { enable, infoMessage, blockCtaLabel, customerServiceCta: contact, confirmationModal } = content;
  if (!sim) return null;

  const number = nationalNumber(sim.simNumber, country);
  const name = sim.nickname ? `${number} (${sim.nickname})` : number;
  const isBlocked = block.isBlocked(sim.simNumber) && (enable || under === 'picker');
  const whichSim = isOneOfSeveral ? `<p><b>${escapeHtml(name)}</b></p>` : '';

  return (
    <>
      {isBlocked && infoMessage ? (
        <FormPanel style={[styles.notice, { borderColor }]}>
          <HTMLTextComponent
            isFlush
            text={getDynamicValues(infoMessage, [escapeHtml(number)])}
            navigation={navigation}
          />
        </FormPanel>
      ) : null}
      {enable && isBlocked && contact && (
        <Button
          outline
          {...names[under].contact}
          onPress={() =>
            followLink(contact.link, { navigation, appNavigationLink: contact.appNavigationLink })
          }
        >
          {contact.label}
        </Button>
      )}
      {enable && !isBlocked && block.mayBlock && blockCtaLabel ? (
        <View style={styles.offer}>
          <Button
            outline
            {...names[under].block}
            accessibilityID={TEST_IDS.BLOCK_SIM_CTA}
            onPress={block.showBlockSimPopup}
          >
            {blockCtaLabel}
          </Button>
          {/* The cards don't show which of them is selected. */}
          {isOneOfSeveral && under === 'cards' && (
            <Body size="small" style={styles.name}>
              {name}
            </Body>
          )}
        </View>
      ) : null}
      <ConfirmCancelPopUpModal
        {...names[under].question}
        isVisible={block.isAsking}
        enableBrfModal
        hideIcon
        title={confirmationModal?.title}
        description={whichSim + (confirmationModal?.description ?? '')}
        isHtmlTextDescription
        confirmTitle={confirmationModal?.confirmLabel}
        cancelTitle={confirmationModal?.cancelLabel}
        isConfirmButtonDisabled={block.isSending}
        onConfirm={block.blockSimCall}
        onCancel={block.hideBlockSimPopup}
        onClose={block.hideBlockSimPopup}
      />
    </>
  );
}

const styles = StyleSheet.create({
  notice: { borderWidth: 1 },
  offer: { gap: 8 },
  name: { textAlign: 'center' },
});
