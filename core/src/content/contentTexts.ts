import { ButtonVariants } from '@/theme/designSystemVariants';

/** Reads the small languages that editors write in texts and settings of the content. */

/** A value that is missing leaves its place empty: nobody should read "undefined". */
const written = (value: unknown) => `${value ?? ''}`;

/**
 * Fills the placeholders of a text: "{0}", "{1}" … with the values in their order, or "{price}" with the value at the
 * place that `names` gives it.
 */
export function getDynamicValues(
  text: string | undefined | null,
  values?: readonly unknown[] | null,
  names?: readonly string[] | null,
): string {
  if (!text || !values) return text ?? '';
  // A replacer, so that "$" in a price means nothing.
  if (names?.length) {
    return names.reduce(
      (filled, name, place) => filled.replaceAll(`{${name}}`, () => written(values[place])),
      text,
    );
  }
  return values.reduce<string>(
    (filled, value, place) => filled.replace(`{${place}}`, () => written(value)),
    text,
  );
}

const PLURAL = /plural\[([^\],]+),([^\]]*)\]/g;

/** Resolves "3 plural[day, days]", each marker with its own count where there are several. */
export function getPluralValues(
  text: string | undefined | null,
  counts: unknown,
  marker: RegExp = PLURAL,
): string {
  const all = [counts].flat();
  let place = 0;
  return (text ?? '').replace(new RegExp(marker.source, 'g'), (_, one: string, many: string) => {
    const count = all.length === 1 ? all[0] : all[place];
    place += 1;
    return (count === 1 ? one : many).trim();
  });
}

/** An allowance of an offer. */
interface Allowance {
  name?: string;
  unit?: string;
  formatedValue?: string;
}

/** How much an offer holds: its data, its minutes where it has no data, or with `both` the two. */
export function getFeatureText(allowances?: Allowance[] | null, both = false): string {
  const has = (part: string | undefined, word: string) => !!part?.toLowerCase().includes(word);
  const minutes = allowances?.find(({ unit }) => has(unit, 'mins'))?.formatedValue;
  const data = allowances?.find(({ name }) => has(name, 'data'))?.formatedValue;
  return (data && minutes && both ? `${data} | ${minutes}` : data || minutes) ?? '';
}

/** The rows of a description: its lines, or what its commas part when it has one line. */
export function parseHtmlToArray(html?: string | null): string[] {
  const text = (html ?? '').replace(/<[^>]+>/g, '');
  return text.split(text.includes('\n') ? '\n' : ',').filter((piece) => piece.trim());
}

/** "a, b,,c" → ["a", "b", "c"]. */
export const parseStringToArray = (text?: string | null): string[] =>
  (text ?? '')
    .split(',')
    .map((piece) => piece.trim())
    .filter(Boolean);

const buttonStyles: Partial<Record<string, ButtonVariants>> = {
  primary: ButtonVariants.BUTTON_PRIMARY,
  secondary: ButtonVariants.BUTTON_SECONDARY,
  accent: ButtonVariants.BUTTON_ACCENT,
  'outline-primary': ButtonVariants.BUTTON_OUTLINE_PRIMARY,
  'outline-secondary': ButtonVariants.BUTTON_OUTLINE_SECONDARY,
  'outline-accent': ButtonVariants.BUTTON_OUTLINE_ACCENT,
  ondark: ButtonVariants.BUTTON_FILLED_ONDARK,
  'outline-ondark': ButtonVariants.BUTTON_OUTLINE_ONDARK,
  link: ButtonVariants.BUTTON_LINK,
};

/** The look of a button by the name that the content has for it. */
export const getButtonVariant = (
  style?: string | null,
  fallback: ButtonVariants = ButtonVariants.BUTTON_PRIMARY,
): ButtonVariants => buttonStyles[style?.trim().toLowerCase() ?? ''] ?? fallback;

/** Whether a form may leave out the field with this label. `fields` maps the fields' keys to their labels. */
export function isFieldNonMandatory(
  fields: (Record<string, unknown> & { nonMandatoryFields?: string[] }) | undefined | null,
  label: string,
): boolean {
  const key = Object.keys(fields ?? {}).find((name) => fields?.[name] === label);
  return !!key && !!fields?.nonMandatoryFields?.includes(key);
}
