import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { Screen } from '@/components/layout/Screen';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { ContactUsEmailSupportForm } from './ContactUsEmailSupportForm';
import { StartLiveChatCard } from './StartLiveChatCard';
import { handOverRequest } from './supportMail';

const SENT = 'Your Request has been successfully sent. You will hear from us in next\n 24 - 48 hrs.';

interface SupportPageProps {
  title: string;
  heading: string;
  /** Stands over the form, in place of the form's own description. */
  prompt?: string;
  /** Other ways to reach us, which come first. */
  children?: ReactNode;
}

/** A page with the request form. Once the mail app has taken the request, a card stands in the form's place. */
export function SupportPage({ title, heading, prompt, children }: SupportPageProps) {
  const [isSent, setSent] = useState(false);
  return (
    <Screen title={title} header={{ showActionIcons: true }} ground="tinted">
      <Heading level={1}>{heading}</Heading>
      {children}
      {!isSent && prompt ? <Body testID={TEST_IDS.CALLSUPPORT_LABEL_PLEASELEAVEMSG}>{prompt}</Body> : null}
      {isSent ? (
        <SuccessCard lightMode title={SENT} style={styles.result} />
      ) : (
        <ContactUsEmailSupportForm
          hideMessageDescription={Boolean(prompt)}
          onSubmitPress={(request) => handOverRequest(request).then(setSent)}
        />
      )}
      <StartLiveChatCard />
    </Screen>
  );
}

const styles = StyleSheet.create({ result: { marginHorizontal: 0, marginVertical: 0 } });
