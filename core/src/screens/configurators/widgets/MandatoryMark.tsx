import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';

/** The star behind what an order can't do without. */
export const MandatoryMark = ({
  testID = TEST_IDS.AUTOFILLEDPERSONAL_LABEL_TC_ASTERISK,
}: {
  testID?: string;
}) => (
  <Body size="small" tone="error" aria-hidden testID={testID}>
    {' *'}
  </Body>
);
