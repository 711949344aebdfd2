import { type ComponentProps, useState } from 'react';
import { formatRestrictedDates } from '@/common/dates/calendars';
import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { DayField } from '../journey/DayField';
import { createGetEarliestPortInDay } from './earliestDay';
import { getFormattedHolidays } from './holidays';
import { PanelHead } from './PanelHead';
import type { PortInForm, PortInTexts } from './usePortIn';

interface PortInVerifyPacProps {
  texts: PortInTexts;
  form: PortInForm;
}

/** Asks for the number to bring, the PAC of its network, and the day. */
export function PortInVerifyPac({ texts, form }: PortInVerifyPacProps) {
  const { endOfWorkDay, restrictedPortinDates } = texts;
  const required = !texts.hideAsteriskOnRequiredFields;
  return (
    <FormPanel>
      <PanelHead title={texts.title} />
      <InputField
        {...form.number}
        required={required}
        title={texts.frmLabelMobileNumber}
        hint={texts.frmPlaceholderMobileNumber}
        accessibilityID={TEST_IDS.PORT_IN_EXISTING_MOBILE_NUMBER_TEXTINPUT}
        ignoresGaps
        keyboardType="number-pad"
      />
      <InputField
        {...form.pac}
        required={required}
        title={texts.frmLabelPacCode}
        hint={texts.frmPlaceholderPacCode}
        accessibilityID={TEST_IDS.PORT_IN_EXISTING_MOBILE_NUMBER_TEXTINPUT}
        ignoresGaps
        isAutoCapitalize
      />
      <TransferDay
        key={[endOfWorkDay, restrictedPortinDates].join()}
        {...form.day}
        endOfWorkDay={endOfWorkDay}
        restrictedDates={restrictedPortinDates ?? []}
        required={required}
        title={texts.frmLabelPortinDate}
        description={texts.frmDescriptionPortinDate}
        placeholder={texts.frmPlaceholderPortinDate}
      />
      {Boolean(texts.ctaLinkLabel) && (
        <Button clickEvent={ScreenMap.PortInVerifyPacScreen} disabled={!form.canSubmit} onPress={form.submit}>
          {texts.ctaLinkLabel}
        </Button>
      )}
    </FormPanel>
  );
}

interface TransferDayProps extends ComponentProps<typeof DayField> {
  endOfWorkDay?: string;
  restrictedDates: string[];
}

/** The first day stays while the page is open, also when work ends meanwhile. */
function TransferDay({ endOfWorkDay, restrictedDates, ...field }: TransferDayProps) {
  const [days] = useState(() => ({
    earliest: createGetEarliestPortInDay(endOfWorkDay || undefined, undefined, restrictedDates),
    closedDays: { ...formatRestrictedDates(restrictedDates), ...getFormattedHolidays() },
  }));
  return <DayField {...field} {...days} />;
}
