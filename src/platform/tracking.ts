export type TrackingStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

/** The question before tracking across apps exists on iOS alone. */
export const tracking = {
  status: async (): Promise<TrackingStatus> => 'unavailable',
  request: async (): Promise<TrackingStatus> => 'unavailable',
};
