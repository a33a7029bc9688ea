import { useCallback, useEffect, useState } from 'react';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import { bonus150Store } from './Bonus150Store';
import { Bonus150Screen } from './screen/Bonus150Screen';

/**
 * In place of a screen that lacks what it shows: has a look for it. Whoever isn't that far sees the
 * programme, which says how far they are.
 */
export function Bonus150Awaited() {
  const [isLoaded, setLoaded] = useState<boolean>();

  const look = useCallback(async () => {
    setLoaded(undefined);
    setLoaded(await bonus150Store.fetchInfo());
  }, []);
  useEffect(() => {
    look();
  }, [look]);

  if (isLoaded) return <Bonus150Screen />;
  return <LoadingScreen onRetry={isLoaded === undefined ? undefined : look} />;
}
