import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { Concealed } from '@/components/system/Concealed';
import { openAlerts } from '@/platform/alert';
import { pinLock } from './pinLock';

/** All that the PIN lock covers, and that alerts stand before. */
export const BehindPinLock = observer(function BehindPinLock({ children }: PropsWithChildren) {
  return (
    <Concealed isConcealed={pinLock.isPresented} isBehind={openAlerts.shown !== undefined}>
      {children}
    </Concealed>
  );
});
