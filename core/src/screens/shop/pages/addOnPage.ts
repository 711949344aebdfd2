import { Config } from '@/common/config/config';
import { countryTable } from '@/common/config/countryTable';
import { GET_PLANS, GET_TABS, GET_TERMS_PRIVACY } from '@/common/constants/contentTypes';
import type { AEMComponent, AEMComponentList } from '@/content/pageReaders';

type Rule = (path: string) => boolean;

const always: Rule = () => true;
const never: Rule = () => false;

const hasPage = countryTable(
  { GB: always, DE: always, FR: always, DK: (path: string) => path.includes('roaming'), NL: never },
  never,
);

/** Whether the country has this page of add-ons. The others sell theirs on a page of offers. */
export const hasAddOnPage = (path = '') => hasPage(Config.countryCode)(path);

const isOfType = (type: string) => (block?: AEMComponent) => block?.[':type'] === type;
const isText = isOfType(GET_TERMS_PRIVACY);

/** What stands before a page's tabs, without offers and without the texts that the tabs have themselves. */
export function introductionOf(blocks: AEMComponentList = []): AEMComponentList {
  const place = blocks.findIndex(isOfType(GET_TABS));
  if (place < 0) return [];
  const panels: AEMComponent[] = Object.values(blocks[place]?.[':items'] ?? {});
  const textsInTabs = panels
    .flatMap((panel) => Object.values<AEMComponent>(panel[':items'] ?? {}))
    .filter(isText)
    .map(({ text }) => text?.trim());
  const isRepeated = (block: AEMComponent) => isText(block) && textsInTabs.includes(block.text?.trim());
  return blocks.slice(0, place).filter((block) => !isOfType(GET_PLANS)(block) && !isRepeated(block));
}
