import { StyleSheet, View } from 'react-native';
import {
  CANCELLATION_CONFIRMATION_DATE_FORMAT,
  CANCELLATION_CONFIRMATION_TIME_FORMAT,
} from '@/common/constants/dateFormats';
import { dayjs } from '@/common/dates/dayjs';
import { escapeHtml } from '@/common/html/build';
import { getCompleteUrl } from '@/common/links/contentAddress';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import type { CancellationConfirmationContent } from './cancellationContent';
import { Html, Title, WideButton } from './parts';

interface ConfirmationCardProps {
  content: CancellationConfirmationContent;
  msisdn?: string;
  /** When the back end took the request. */
  at?: Date;
  onFollow(link: string): void;
}

/** The customer's proof: for which number the request came in, and when. */
export function ConfirmationCard({ content, msisdn = '', at, onFollow }: ConfirmationCardProps) {
  const { image, title, description, buttons } = content;
  const text = getDynamicValues(description, [
    escapeHtml(msisdn),
    dayjs(at).format(CANCELLATION_CONFIRMATION_DATE_FORMAT),
    dayjs(at).format(CANCELLATION_CONFIRMATION_TIME_FORMAT),
  ]);
  const button = ({ label, link }: { label?: string; link?: string } = {}, isSecondary = false) =>
    label ? (
      <WideButton isSecondary={isSecondary} onPress={() => link && onFollow(link)}>
        {label}
      </WideButton>
    ) : null;

  return (
    <FormPanel style={styles.card}>
      {image?.src ? (
        <View style={styles.icon}>
          <CachedSvgUri uri={getCompleteUrl(image.src)} width={44} height={44} />
        </View>
      ) : null}
      <Title>{title}</Title>
      <Html isCentred text={text} testID={TEST_IDS.CANCELLATION_CONFIRMATION_DETAIL} />
      <View style={styles.buttons}>
        {button(buttons?.loggedIn)}
        {button(buttons?.default, true)}
      </View>
    </FormPanel>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, paddingTop: 24 },
  icon: { alignItems: 'center' },
  buttons: { gap: 12, marginTop: 8 },
});
