import { Config } from '@/common/config/config';
import { DE, DK, FR, NL } from '@/common/constants/countries';
import { ONE_GB_IN_MB } from '@/common/constants/limits';
import { OutOfBundle } from '@/common/constants/markers';
import { getFormattedHoursAndMinutes } from '@/common/dates/durations';
import { cleanNumber, roundNumber, toDecimals } from '@/common/format/numbers';
import { formatAmount, showFixedDecimal } from '@/common/format/prices';
import { isStringNotEmpty } from '@/common/format/values';
import type { Dynamic } from '@/common/types/dynamic';
import { type AllowanceEntry, minutesUnit, textsUnit } from './allowanceEntries';

/** "12 GB left of 15 GB" in three parts, so that the one in the middle, what is left, can stand out. */
export type AllowanceText = [before: string, left: string, after: string];

/** Puts the total in the place of "{0}", and what is left in that of "{1}". */
function fill(template: string, total: string, left: string): AllowanceText {
  const text = template.replace('{0}', () => total);
  const place = text.indexOf('{1}');
  return place < 0 ? [text, '', ''] : [text.slice(0, place), left, text.slice(place + '{1}'.length)];
}

type Measure = 'data' | 'credit' | 'texts' | 'minutes';

function measureOf({ creditType, dataType }: AllowanceEntry, content: Dynamic): Measure {
  if (creditType || dataType === '€') return 'credit';
  if (dataType === 'GB' || dataType === 'MB') return 'data';
  return ['Texts', 'SMS', 'sms', textsUnit(content)].includes(dataType ?? '') ? 'texts' : 'minutes';
}

function unitText(unit: string | null | undefined, measure: Measure, content: Dynamic): string {
  if (measure === 'minutes') return minutesUnit(content);
  if (measure === 'texts') return isStringNotEmpty(content?.smsValue) ? content.smsValue : (unit ?? '');
  return unit ?? '';
}

function writeNumber(amount: number, country: string | undefined): string {
  if (country === NL) return String(roundNumber(amount));
  if (country !== DK) return String(cleanNumber(amount));
  return Number.isInteger(amount) ? String(amount) : toDecimals(amount, 2).replace('.', ',');
}

/**
 * How much of an allowance is left, or was spent outside the plan, in the words of the content and the way of the
 * country. Without such words it is said alike everywhere, in those of `leftOf`: "{1} left of {0}".
 */
export function getAllowanceText(entry: AllowanceEntry, content: Dynamic, leftOf: string): AllowanceText {
  const { dataType, leftDataType = dataType, creditType } = entry;
  const total = entry.totalQuantity ?? 0;
  const left = entry.leftQuantity ?? 0;

  if (dataType === OutOfBundle) {
    const price = (amount: number) => formatAmount(showFixedDecimal(roundNumber(amount)));
    return fill(content?.usageBundleValue || content?.usedOfLabel || leftOf, price(total), price(left));
  }

  const ownWords: string | undefined = content?.leftOfLabel;
  const country = ownWords ? Config.countryCode : undefined;
  const template: string = (country === NL && content?.usageBundleValue) || ownWords || leftOf;
  const measure = measureOf(entry, content);
  if (measure === 'minutes' && ownWords && content?.showFormattedHours) {
    const [allHours, hoursLeft] = [total, left].map((minutes) =>
      getFormattedHoursAndMinutes(minutes, content),
    ) as [string, string];
    // The German words follow what is left, and hold the total alone.
    return country === DE
      ? ['', hoursLeft, ` ${fill(template, '', allHours).join('')}`]
      : fill(template, allHours, hoursLeft);
  }
  if (creditType && country === FR) return fill(template, formatAmount(total), formatAmount(left));

  const write = (amount: number, unit: string | null | undefined, isUnitHidden = false) =>
    [
      writeNumber(unit === 'GB' ? amount / ONE_GB_IN_MB : amount, country),
      isUnitHidden ? '' : unitText(unit, measure, content),
    ]
      .filter(Boolean)
      .join(country === NL && content?.removeSpaceFromUsageValue ? '' : '\u00a0');
  const isUnitOptional = measure !== 'credit' && leftDataType !== 'MB';
  return fill(
    template,
    write(total, dataType),
    write(left, leftDataType, isUnitOptional && Boolean(content?.hideRemainingAllowancesType)),
  );
}
