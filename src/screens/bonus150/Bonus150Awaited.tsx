import { useCallback, useEffect, useState } from 'react';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import { bonus150Store } from './Bonus150Store';

/** In place of a screen that lacks what it shows: has a look for it, and offers another one. */
export function Bonus150Awaited() {
  const [isAsking, setAsking] = useState(true);

  const look = useCallback(async () => {
    setAsking(true);
    await bonus150Store.fetchInfo();
    setAsking(false);
  }, []);
  useEffect(() => {
    look();
  }, [look]);

  return <LoadingScreen onRetry={isAsking ? undefined : look} />;
}
