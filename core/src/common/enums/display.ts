export const UsageHistoryToggleType = {
  LIST: 'LIST',
  CHART: 'CHART',
} as const;

export const UsageHistoryDownloadType = {
  EXCEL: 'EXCEL',
  PDF: 'PDF',
} as const;

export const FileFormat = {
  PDF: 'PDF',
  XLXS: 'XLXS',
} as const;

export const InputStatusType = {
  DEFAULT: 'default',
  DISABLED: 'disabled',
  ACTIVE: 'active',
  SUCCESS: 'success',
  FAIL: 'fail',
  INFO: 'info',
  CLEAR: 'clear',
} as const;

export const ESIMessageCardType = {
  SUCCESS: 'success',
  ERROR: 'error',
  INFO: 'info',
  MESSAGE: 'message',
} as const;

export const TakePictureFromType = {
  PHOTO_LIBRARY: 'library',
} as const;

export const FilterAction = {
  none: 0,
  mobileNo: 1,
  read: 2,
  unRead: 3,
} as const;

export const UnitOfTime = {
  DAY: 'day',
  DAYS: 'days',
  YEARS: 'years',
} as const;

export const FontFamily = {
  Roboto: 'Roboto',
  Chiswick: 'Chiswick',
  AsteriskMask: 'AsteriskMask',
  TuvoraSans: 'Tuvora Sans',
  VidododEzez: 'Vanilla Sans',
} as const;
