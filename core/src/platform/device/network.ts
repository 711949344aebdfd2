import { addEventListener, fetch, type NetInfoState, useNetInfo } from '@react-native-community/netinfo';

export interface NetworkState {
  /** Null while nothing is known. */
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  type: 'wifi' | 'cellular' | 'none' | 'other';
  /** Of a cellular connection, when the system tells: "3g", "4g", "5g". */
  cellularGeneration: string | null;
}

const read = (state: NetInfoState): NetworkState => ({
  isConnected: state.isConnected,
  isInternetReachable: state.isInternetReachable,
  type: state.type === 'wifi' || state.type === 'cellular' || state.type === 'none' ? state.type : 'other',
  cellularGeneration: state.type === 'cellular' ? state.details.cellularGeneration : null,
});

/** Asks once. */
export const networkState = (): Promise<NetworkState> => fetch().then(read);

/** Tells the state now and whenever it changes; answers how to stop. */
export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) =>
  addEventListener((state) => listener(read(state)));

export const useNetworkState = (): NetworkState => read(useNetInfo());
