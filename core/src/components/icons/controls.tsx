import { smallDevieScale } from '@/common/screen/scale';
import { START_TEST_IDS } from '@/components/startTestIds';
import { Theme } from '@/theme/palette';
import { box, circle, glyphs } from './glyphs';
import { drawGlyph } from './Icon';
import { makeIcon } from './makeIcon';

/* What stands on a button: search, edit, add, remove, filter, download. */

const { tuvoraBlue: blue, tuvoraChambray: chambray, darkChambray: navy } = Theme.primaryColors;
const { fuschia: pink } = Theme.secondaryColors;
const { black, grey1 } = Theme.monochromeColors;

export const SearchIconSvg = makeIcon({
  viewBox: '0 0 18 17',
  width: 18,
  height: 17,
  testId: START_TEST_IDS.SEARCH_ICON_SVG,
  draw: () =>
    drawGlyph({ line: `${circle(7.7, 7.5, 5.9)}M12.1 11.9l4.3 4` }, { color: '#fff', strokeWidth: 1.71429 }),
});

// Edit
export const EditIconSvg = makeIcon({
  width: 16,
  height: 16,
  testId: START_TEST_IDS.EDIT_ICON_SVG,
  inputs: { color: navy },
  draw: glyphs.editSheet,
});

export const EditIconNewSvg = makeIcon({
  width: 17,
  height: 17,
  testId: START_TEST_IDS.EDIT_ICON_NEW_SVG,
  inputs: { stroke: black },
  draw: glyphs.edit,
});

// Add and remove
export const PlusSvg = makeIcon({ width: 13, height: 13, inputs: { stroke: black }, draw: glyphs.plus });
export const MinusSvg = makeIcon({ width: 13, height: 13, inputs: { stroke: black }, draw: glyphs.minus });

export const AddSvg = makeIcon({
  viewBox: '0 0 20 20',
  width: 20,
  height: 20,
  inputs: { color: pink },
  draw: ({ color }) => drawGlyph({ line: 'M10 3v14M3 10h14' }, { color, strokeWidth: 2 }),
});

export const AddRectangleSvg = makeIcon({
  viewBox: '0 0 15 15',
  width: 15,
  height: 15,
  testId: START_TEST_IDS.ADD_RECTANGLE_SVG_ICON,
  inputs: { stroke: black },
  draw: ({ stroke }) =>
    drawGlyph(
      { line: `${box(1, 1, 13, 13, 3)}M7.5 4.7v5.6M4.7 7.5h5.6` },
      { color: stroke, strokeWidth: 1.2 },
    ),
});

export const DeleteIconSvg = makeIcon({
  viewBox: '0 0 77 99',
  width: 77,
  height: 99,
  inputs: { color: grey1 },
  draw: ({ color }) =>
    drawGlyph(
      {
        solid:
          'M6 26h65v59a14 14 0 0 1-14 14H20A14 14 0 0 1 6 85zM4 8h18l5-6a6 6 0 0 1 4.5-2h14a6 6 0 0 1 4.5 2l5 6h18a4 4 0 0 1 4 4v2a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4v-2a4 4 0 0 1 4-4z',
      },
      { color, strokeWidth: 0 },
    ),
});

// Menus
export const MoreIconSvg = makeIcon({
  viewBox: '0 0 20 20',
  width: 25,
  height: 25,
  inputs: { color: pink },
  draw: ({ color }) =>
    drawGlyph(
      { line: circle(10, 4, 1.5) + circle(10, 10, 1.5) + circle(10, 16, 1.5) },
      { color, strokeWidth: 1 },
    ),
});

export const MenuSvg = makeIcon({
  viewBox: '0 0 3 15',
  width: 7,
  height: smallDevieScale(20),
  testId: START_TEST_IDS.MENU_SVG_ICON,
  draw: () =>
    drawGlyph(
      { solid: circle(1.5, 1.5, 1.5) + circle(1.5, 7.5, 1.5) + circle(1.5, 13.5, 1.5) },
      { color: chambray, strokeWidth: 0 },
    ),
});

// Filter
export const FilterIcon = makeIcon({
  width: 16,
  height: 16,
  testId: START_TEST_IDS.FILTER_ICON,
  inputs: { stroke: navy },
  draw: glyphs.filter,
});

export const FilterAndSortIconSvg = makeIcon({
  width: 21,
  height: 21,
  inputs: { stroke: navy, strokeWidth: 1.43 },
  draw: glyphs.sliders,
});

export const SettingsIconSvg = makeIcon({
  width: 22,
  height: 22,
  inputs: { stroke: navy, strokeWidth: 1.5 },
  draw: glyphs.gear,
});

// Download
export const DownloadSvg = makeIcon({
  width: 24,
  height: 24,
  testId: START_TEST_IDS.DOWNLOAD_SVG_ICON,
  inputs: { stroke: blue, strokeWidth: 2 },
  draw: glyphs.downloadOpen,
});

export const DownloadSvgNotCut = makeIcon({
  viewBox: '0 0 20 20',
  width: 20,
  height: 20,
  testId: START_TEST_IDS.DOWNLOAD_SVG_NOT_CUT_ICON,
  draw: () =>
    drawGlyph(
      {
        line: 'M10 2.8v10M5.8 8.7l4.2 4.2 4.2-4.2M3.2 12.8v2.2a2.2 2.2 0 0 0 2.2 2.2h9.2a2.2 2.2 0 0 0 2.2-2.2v-2.2',
      },
      { color: '#000', strokeWidth: 1.5 },
    ),
});

export const DownloadPDFSvg = makeIcon({
  width: 15,
  height: 16,
  testId: START_TEST_IDS.DOWNLOAD_PDF_SVG_ICON,
  inputs: { color: navy },
  draw: glyphs.download,
});

// Opinions
export const ThumbsUpSvg = makeIcon({
  viewBox: '2 2 20 20',
  width: 12,
  height: 13,
  testId: START_TEST_IDS.THUMBS_UP_SVG_ICON,
  inputs: { stroke: chambray },
  draw: ({ stroke }) => drawGlyph(glyphs.thumbUp, { color: stroke, strokeWidth: 1.8 }),
});

export const ThumbsDownSvg = makeIcon({
  viewBox: '2 2 20 20',
  width: 14,
  height: 13,
  testId: START_TEST_IDS.THUMBS_DOWN_SVG_ICON,
  inputs: { stroke: '#fff' },
  draw: ({ stroke }) => drawGlyph(glyphs.thumbDown, { color: stroke, strokeWidth: 1.8 }),
});
