import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SheetManager } from 'react-native-actions-sheet';
import { useSelector } from 'react-redux';
import { CustomAlertActionSheet } from '@/common/constants/sheetsAndEvents';
import { toContentUrl } from '@/common/links/url';
import type { RootState } from '@/common/store/stateAccess';
import { Button } from '@/components/buttons/Button';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { FormPanel } from '@/components/layout/FormPanel';
import type { AlertPayload } from '@/components/sheets/CustomActionSheet';
import { showSheet } from '@/components/sheets/showSheet';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { showDialog } from '@/platform/screen/dialog';
import { Theme } from '@/theme/palette';
import { holdsNothing } from './deletionRule';

type Step = AlertPayload['aemData'];

interface Consequence {
  title?: string;
  description?: string;
  /** The content path of an SVG. */
  icon?: string;
}

export interface DeletionContent {
  heading?: string;
  additionalInfoTextList?: Consequence[];
  /** HTML. */
  additionalInfoText?: string;
  cancelButtonLabel?: string;
  confirmButtonLabel?: string;
  /** For an account with a plan or credit. */
  activeSubscriptionFlow?: { step1?: Step };
  inactiveSubscriptionFlow?: { step1?: Step; step2?: Step };
  contactSupportLink?: string;
}

interface DeleteAccountProps {
  aemData: DeletionContent;
  navigation: Navigation;
}

/** Says what deleting the account means. The app deletes nothing: the last step leads to the team. */
export function DeleteAccountComponent({ aemData, navigation }: DeleteAccountProps) {
  const { t } = useTranslation();
  const isEmpty = useSelector(({ apiUser }: RootState) =>
    holdsNothing(apiUser.multiMsisdnDetails.data?.getMultiMsisdnDetails?.msisdnDetails),
  );
  const labelled = <Texts extends Step>(step: Texts) => ({
    ...step,
    cancelButtonLabel: step?.cancelButtonLabel || t('cancelButton'),
    confirmButtonLabel: step?.confirmButtonLabel || t('confirmButton'),
  });
  const leave = () => {
    if (navigationRef.canGoBack()) moveTo(navigation, 'back');
  };
  const contactTeam = () =>
    moveTo(navigation, 'navigate', ScreenMap.HelpScreen, { offerUrl: aemData.contactSupportLink });

  const askInSheet = async (step: Step) => {
    // A sheet that is drawn away leaves the customer here.
    const answer: { next?(): void } = {};
    const closeFor = (next: () => void) => () => {
      answer.next = next;
      SheetManager.hide(CustomAlertActionSheet);
    };
    await showSheet(CustomAlertActionSheet, {
      payload: {
        aemData: labelled(step),
        onConfirmPress: closeFor(contactTeam),
        onCancelPress: closeFor(leave),
      },
    });
    answer.next?.();
  };
  const confirm = () => {
    if (!isEmpty) return void askInSheet(aemData.activeSubscriptionFlow?.step1);
    const { step1, step2 } = aemData.inactiveSubscriptionFlow ?? {};
    const { cancelButtonLabel, confirmButtonLabel } = labelled(step1);
    showDialog(step1?.title ?? '', step1?.description, [
      { text: cancelButtonLabel, onPress: leave },
      { text: confirmButtonLabel, style: 'destructive', onPress: () => askInSheet(step2) },
    ]);
  };

  const { heading, additionalInfoTextList, additionalInfoText, ...labels } = labelled(aemData);
  const { red } = Theme.secondaryColors;
  return (
    <FormPanel>
      {heading ? <Heading level={1}>{heading}</Heading> : null}
      {additionalInfoTextList?.map((consequence, index) => (
        <DeleteAccountInfo key={index} {...consequence} />
      ))}
      {additionalInfoText ? (
        <HTMLTextComponent isFlush text={additionalInfoText} navigation={navigation} />
      ) : null}
      <View style={styles.buttons}>
        <Button accessibilityID={TEST_IDS.DELETE_ACCOUNT_CANCEL_BUTTON} onPress={leave}>
          {labels.cancelButtonLabel}
        </Button>
        <Button
          outline
          outlineColor={red}
          textStyle={{ color: red }}
          accessibilityID={TEST_IDS.DELETE_ACCOUNT_CONFIRM_BUTTON}
          onPress={confirm}
        >
          {labels.confirmButtonLabel}
        </Button>
      </View>
    </FormPanel>
  );
}

function DeleteAccountInfo({ title, description, icon }: Consequence) {
  return (
    <View style={styles.consequence}>
      {title ? (
        <View style={styles.titleLine}>
          {icon ? <CachedSvgUri uri={toContentUrl(icon) ?? undefined} width={24} height={24} /> : null}
          <Body bold style={styles.title}>
            {title}
          </Body>
        </View>
      ) : null}
      <Body size="small">{description}</Body>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 12 },
  consequence: { gap: 6 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
});
