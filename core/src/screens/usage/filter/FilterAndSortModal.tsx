import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { dayjs } from '@/common/dates/dayjs';
import { formatDateBill, getAEMDisplayDateFormat } from '@/common/dates/formatDates';
import { PostpaidSimStatus } from '@/common/enums/users';
import { formatPhoneNumberForUsageHistory } from '@/common/format/phoneNumbers';
import { testIDForTouchables } from '@/common/screen/testIds';
import type { Dynamic } from '@/common/types/dynamic';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { Button } from '@/components/buttons/Button';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { CalendarComponent } from '@/components/dates/CalendarComponent';
import { ListDropDown } from '@/components/dropdowns/ListDropDown';
import { CrossSmallIconSVG } from '@/components/icons/signs';
import { CalendarIconSvg } from '@/components/icons/things';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Sheet } from '@/components/modal/Sheet';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { useCustomer } from '@/state/user/useCustomer';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { isNarrowed } from '../details/usageQuery';
import { looks, styles } from '../usageStyles';
import { filterStyles as own } from './filterStyles';
import type { FilterChoice, FilterFields, UsageFilter } from './useFilterFields';

interface FilterAndSortModalProps {
  /** `filterModal` of the usage block. */
  aemContent?: Dynamic;
  fields: FilterFields;
  onConfirmFilters(filter: UsageFilter): void;
  /** Whether the confirmed filter leaves anything out. */
  onHasFilterChange?(hasFilter: boolean): void;
  /** A confirmed filter still waits for its answer. */
  isBusy?: boolean;
  onCancelModal(): void;
  /** Numbers as people write them, as the chart's list has them. */
  designFlowWithChartListing?: boolean;
}

const ALL = 'all';

/** The numbers of the account, named as the page around names them. */
function useNumberChoices(isNational: boolean): FilterChoice[] {
  const { isPostpaidMultiMsisdnEnabled } = usePostpaidMultiMsisdn();
  const numbers = useCustomer(({ numbers }) => numbers);
  const country = useSelector(() => Config.countryCode);
  return numbers.map((msisdn) => ({
    name:
      isPostpaidMultiMsisdnEnabled || isNational
        ? validateCountryCode(msisdn, country)
        : formatPhoneNumberForUsageHistory(`+${msisdn}`, true),
    value: msisdn,
  }));
}

/** Asks which usage is to be seen: whose, of which kind, from when to when. It shows for as long as it is drawn. */
export function FilterAndSortModal({
  aemContent,
  fields,
  onConfirmFilters,
  onHasFilterChange,
  isBusy = false,
  onCancelModal,
  designFlowWithChartListing = false,
}: FilterAndSortModalProps) {
  const { t, i18n } = useTranslation();
  const reskin = useReskinStyle();
  const { getPostpaidContractStatus } = usePostpaidMultiMsisdn();
  const [calendar, setCalendar] = useState<'from' | 'to'>();
  const numbers = useNumberChoices(designFlowWithChartListing);
  const { inputs, actions } = aemContent ?? {};
  const { fromDate, toDate, usageType, msisdn, earliest, latest } = fields;

  const dateText = (date: Date | undefined) =>
    formatDateBill(
      date,
      getAEMDisplayDateFormat() || aemContent?.filterAndSortModalDateFormat || 'DD/MM/YYYY',
    ) ?? '';
  const hasPeriod = Boolean(fromDate && toDate);
  const isOneKind = usageType?.value?.toLowerCase() !== ALL;
  const chips = [
    usageType && isOneKind && { ...usageType, onPress: () => fields.setUsageType(undefined) },
    hasPeriod && {
      name: `${dateText(fromDate)} ${t('untilDate')} ${dateText(toDate)}`,
      onPress() {
        fields.setFromDate(undefined);
        fields.setToDate(undefined);
      },
    },
  ].filter((chip) => Boolean(chip)) as (FilterChoice & { onPress(): void })[];

  // The history of a number with an open bill stays closed; another one can still be chosen.
  const isLocked =
    Boolean(inputs?.phoneNumber && numbers.length && msisdn) &&
    getPostpaidContractStatus(msisdn) === PostpaidSimStatus.DUNNING;
  const locked = isLocked && own.locked;

  const confirm = () => {
    onConfirmFilters(fields.filter);
    onHasFilterChange?.(isNarrowed(fields.filter));
  };
  const label = [own.label, reskin(ReskinTypes.font, looks.weak)];
  const dateField = (which: 'from' | 'to', name: string, date: Date | undefined, id: string) => (
    <View style={own.dateField}>
      <Text style={label}>{name}</Text>
      <Touchable
        {...testIDForTouchables(id)}
        aria-label={`${name} ${dateText(date)}`}
        onPress={() => setCalendar(which)}
        style={own.dateButton}
        pressedStyle={styles.half}
      >
        <Text style={[own.dateText, reskin(ReskinTypes.font, looks.body)]}>{dateText(date)}</Text>
        <CalendarIconSvg />
      </Touchable>
    </View>
  );

  return (
    <Sheet isVisible title={aemContent?.title} onClose={onCancelModal}>
      <Body size="small">{aemContent?.description}</Body>
      {(isOneKind || hasPeriod) && (
        <View style={own.applied}>
          <View style={own.appliedRow}>
            <Text style={[label, own.inRow]}>{aemContent?.appliedFiltersLabel}</Text>
            <TextIconButton onPress={fields.clearAll} style={own.clear} textStyle={styles.survey}>
              {actions?.clearAll?.label}
            </TextIconButton>
          </View>
          <View style={own.chips}>
            {chips.map((chip) => (
              <Chip key={chip.name} {...chip} />
            ))}
          </View>
        </View>
      )}
      {inputs?.phoneNumber && numbers.length > 0 && (
        <View style={own.topField}>
          <Text style={label}>{inputs.phoneNumber.label}</Text>
          <ListDropDown
            isEnableItemNull
            options={numbers}
            currentSelectedItem={numbers.find(({ value }) => value === msisdn)}
            onSelect={({ value }) => fields.setMsisdn(value)}
            placeHolderText={inputs.phoneNumber.placeHolder || 'Select an item'}
          />
        </View>
      )}
      {inputs?.usageType && (
        <View style={[own.secondField, locked]}>
          <Text style={label}>{inputs.usageType.label}</Text>
          <ListDropDown<FilterChoice>
            isEnableItemNull
            isDisable={isLocked}
            options={inputs.usageType.options}
            currentSelectedItem={usageType}
            onSelect={fields.setUsageType}
            placeHolderText={inputs.usageType.placeHolder || 'Select an item'}
            dropdownStyle={own.shortList}
          />
        </View>
      )}
      <View style={[own.dates, locked]}>
        {dateField(
          'from',
          inputs?.dateFrom?.label || 'From',
          fromDate,
          TEST_IDS.DASHBOARD_USAGEDETAIL_BUTTON_FILTERANDSORT_FROMDATE,
        )}
        {dateField(
          'to',
          inputs?.dateTo?.label || 'To',
          toDate,
          TEST_IDS.DASHBOARD_USAGEDETAIL_BUTTON_FILTERANDSORT_TODATE,
        )}
      </View>
      {/* Among the fields, so that their lists have room to unfold. */}
      <Button
        disabled={isLocked || isBusy}
        accessibilityID={TEST_IDS.DASHBOARD_USAGEDETAIL_FILTERANDSORT_FILTER_BUTTON}
        onPress={confirm}
      >
        {actions?.submit?.label || 'Filter'}
      </Button>
      {calendar && (
        <CalendarComponent
          localeConfig={i18n.language}
          clicked={calendar}
          currentDate={(calendar === 'from' ? fromDate : toDate) ?? latest}
          minDate={calendar === 'from' ? earliest : (fromDate ?? earliest)}
          maxDate={calendar === 'from' ? (toDate ?? latest) : latest}
          cancelButtonLable={actions?.cancel?.label}
          continueButtonLable={actions?.continue?.label}
          onPressCancel={() => setCalendar(undefined)}
          onPressOk={(_, { dateString }) => {
            // Of the last day, all of it counts.
            if (calendar === 'from') fields.setFromDate(dayjs(dateString).toDate());
            else fields.setToDate(dayjs(dateString).endOf('day').toDate());
            setCalendar(undefined);
          }}
        />
      )}
    </Sheet>
  );
}

/** Something that the filter asks for, which a press takes back. */
export function Chip({ name, icon, onPress }: FilterChoice & { onPress(): void }) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  return (
    <Touchable
      aria-label={`${t('removeFilter')}: ${name}`}
      onPress={onPress}
      style={[own.chip, reskin(ReskinTypes.bg, own.chipLook)]}
      pressedStyle={styles.half}
    >
      {icon ? <ImageSvgUri iconUri={icon} imageStyle={own.chipIcon} svgStyle={own.chipIcon} /> : null}
      <Text style={[own.chipText, reskin(ReskinTypes.font, looks.body)]}>{name}</Text>
      <CrossSmallIconSVG />
    </Touchable>
  );
}
