import { useState } from 'react';
import { Button } from '@/components/buttons/Button';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { Sheet } from '@/components/modal/Sheet';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { getValidatedMobileNo } from './notificationInboxStore';

interface NotificationMobileFilterProps {
  isVisible: boolean;
  headerMessage: string;
  descMessage: string;
  filterCTA: string;
  /** The numbers of the customer. */
  misdinDetails: string[];
  onPressClose(): void;
  /** Gets the chosen numbers. */
  filterButtonClickedCompletionHandler(numbers: string[]): void;
}

/** Asks whose messages to show: at first, those for any number. */
export function NotificationMobileFilter({
  isVisible,
  headerMessage,
  descMessage,
  filterCTA,
  misdinDetails,
  onPressClose,
  filterButtonClickedCompletionHandler,
}: NotificationMobileFilterProps) {
  const [unticked, setUnticked] = useState<string[]>([]);
  const chosen = misdinDetails.filter((number) => !unticked.includes(number));
  return (
    <Sheet
      isVisible={isVisible}
      title={headerMessage}
      titleTestID={TEST_IDS.NOTIFIATION_INBOX_MOBILE_HEADER_MESSAGE_TEXT}
      onClose={onPressClose}
      onDismiss={() => setUnticked([])}
      buttons={
        <Button
          disabled={!chosen.length}
          accessibilityID={TEST_IDS.NOTIFIATION_INBOX_MOBILE_FILTER_BUTTON}
          onPress={() => filterButtonClickedCompletionHandler(chosen)}
        >
          {filterCTA}
        </Button>
      }
    >
      <Body testID={TEST_IDS.NOTIFIATION_INBOX_MOBILE_DESC_MESSAGE_TEXT}>{descMessage}</Body>
      {misdinDetails.map((number) => (
        <TVCheckBox
          key={number}
          defaultChecked={!unticked.includes(number)}
          accessibilityID={TEST_IDS.NOTIFICATION_INBOX_FILTER_MOBILE_CHECKBOX}
          onCheckChanged={(isTicked) =>
            setUnticked(isTicked ? unticked.filter((other) => other !== number) : [...unticked, number])
          }
        >
          {` ${getValidatedMobileNo(number)}`}
        </TVCheckBox>
      ))}
    </Sheet>
  );
}
