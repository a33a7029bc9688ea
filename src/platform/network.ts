import NetInfo from '@react-native-community/netinfo';

/** A flag is null while the system can't tell. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

interface ReachabilityCheck {
  url: string;
  headers: Record<string, string>;
  isReachable: (response: Response) => boolean;
  timeoutMs: number;
  onlineEveryMs: number;
  offlineEveryMs: number;
}

export const network = {
  /** Makes the service check the internet itself instead of trusting the system's word. */
  configure(check: ReachabilityCheck) {
    NetInfo.configure({
      reachabilityUrl: check.url,
      reachabilityMethod: 'GET',
      reachabilityHeaders: check.headers,
      reachabilityTest: async (response) => check.isReachable(response),
      reachabilityRequestTimeout: check.timeoutMs,
      reachabilityLongTimeout: check.onlineEveryMs,
      reachabilityShortTimeout: check.offlineEveryMs,
      useNativeReachability: false,
    });
  },
  fetch: (): Promise<NetworkState> => NetInfo.refresh(),
  onChange: (handler: (state: NetworkState) => void) => NetInfo.addEventListener(handler),
};
