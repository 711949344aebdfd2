import type { TextProps } from 'react-native';
import type { TextLayoutReport } from './useTextLayout';

/** Makes a text report its lines, which are `lineHeight` high. */
export const reportsLines = (
  report: (event: TextLayoutReport) => void,
  _lineHeight: number,
): Pick<TextProps, 'onTextLayout' | 'onLayout'> => ({ onTextLayout: report });
