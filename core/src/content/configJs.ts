import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import type { ConfigJs } from '@/common/types/configJs';

export type { ConfigJs, GlobalConfiguration } from '@/common/types/configJs';

const EMPTY: ConfigJs = {};

export const selectConfigJs = (state: RootState): ConfigJs => state.aemOffers?.configJs?.data ?? EMPTY;

const whole = (config: ConfigJs) => config;

/** The country's configuration, or one part of it: `useConfigJs((config) => config.logoutPopup)`. */
export function useConfigJs(): ConfigJs;
export function useConfigJs<Part>(select: (config: ConfigJs) => Part): Part;
export function useConfigJs(select: (config: ConfigJs) => unknown = whole): unknown {
  return useSelector((state: RootState) => select(selectConfigJs(state)));
}

const OPENING = 'var tuvoraGlobalConfigs =';

/**
 * Reads the configuration out of the script in which the content host serves it: an assignment, closed by ";" and a
 * line end. It is parsed, never run. Fails when the file has another form.
 */
export const parseConfigScript = (script: string): ConfigJs =>
  JSON.parse(script.replace(OPENING, '').slice(0, -2));
