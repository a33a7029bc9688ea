import { useState } from 'react';
import { type TrackingStatus, tracking } from '@/platform/tracking';

/** The customer's answer to being tracked across apps, on the systems that ask. */
export function useTracking() {
  const [transparency, setTransparency] = useState<TrackingStatus | 'unknown'>('unknown');

  /** Whether what follows may track. */
  async function request() {
    const status = await tracking.request();
    if (status === 'unavailable') return true;
    setTransparency(status);
    return status === 'granted' || status === 'limited';
  }

  return { transparency, request, setTransparency };
}
