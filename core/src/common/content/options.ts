import type { Dynamic } from '@/common/types/dynamic';

/** An entry of a list to choose from: a text, or a record. */
type Option = string | { label?: string; name?: string; value?: Dynamic };

export const getAemOptionLabel = (option: Option): string =>
  typeof option === 'string' ? option : option?.label || option?.name || '';

export const getAemOptionValue = (option: Option): Dynamic =>
  typeof option === 'string' ? option : option?.value;
