import { DATE_FORMAT } from '@/common/constants/dateFormats';
import { OTP_LIMIT } from '@/common/constants/limits';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { dayjs } from '@/common/dates/dayjs';
import { getDateDifferenceInMins } from '@/common/dates/differences';
import { inKeyValueStore, parseValueFromStorage } from './stored';

const { ADDRESS_OTP_EXPIRY_TIME, USER } = STORAGE_KEYS;

/** After too many wrong one-time codes, a customer may enter none on this phone for a while. */
export interface CodeBlock {
  /** The e-mail address of whom it is for. */
  user: unknown;
  minutesLeft: number;
}

export async function storeCodeBlock(emailId = ''): Promise<void> {
  await inKeyValueStore.write(USER, JSON.stringify(emailId));
  await inKeyValueStore.write(ADDRESS_OTP_EXPIRY_TIME, JSON.stringify(dayjs().format(DATE_FORMAT)));
}

/** The block that is running. One that has run out, or whose time can't be read, is lifted. */
export async function readCodeBlock(): Promise<CodeBlock | undefined> {
  const [time, user] = await Promise.all([ADDRESS_OTP_EXPIRY_TIME, USER].map(inKeyValueStore.read));
  if (!time?.trim()) return undefined;
  const since = dayjs(String(parseValueFromStorage(time)), DATE_FORMAT);
  const minutesLeft = since.isValid() ? OTP_LIMIT - getDateDifferenceInMins(new Date(), since.toDate()) : 0;
  if (minutesLeft > 0) return { user: parseValueFromStorage(user ?? ''), minutesLeft };
  await inKeyValueStore.write(ADDRESS_OTP_EXPIRY_TIME, '');
  return undefined;
}
