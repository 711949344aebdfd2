import dayjs, { type PluginFunc } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import 'dayjs/locale/da';
import 'dayjs/locale/de';
import 'dayjs/locale/fr';
import 'dayjs/locale/nl';
import { i18n } from '@/common/locales/i18n';

/** Content and the calendar widget write the year as "yyyy". Text in brackets stays. */
const lowerCaseYear: PluginFunc = (_, { prototype }) => {
  const { format } = prototype;
  prototype.format = function (pattern) {
    return format.call(
      this,
      pattern?.replace(/\[[^\]]*]|yyyy/g, (part) => (part === 'yyyy' ? 'YYYY' : part)),
    );
  };
};

for (const plugin of [customParseFormat, utc, timezone, advancedFormat, lowerCaseYear]) dayjs.extend(plugin);
dayjs.extend(relativeTime);

// A page may need dates long after the language was chosen.
dayjs.locale(i18n.language);
i18n.on('languageChanged', (language) => dayjs.locale(language));

export type { Dayjs } from 'dayjs';
/** The date library with all that the app needs of it. Its months and weekdays are in the app's language. */
export { dayjs };
