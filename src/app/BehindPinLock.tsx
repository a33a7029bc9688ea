import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { Concealed } from '@/components/system/Concealed';
import { pinLock } from './pinLock';

/** All that the PIN lock covers. */
export const BehindPinLock = observer(function BehindPinLock({ children }: PropsWithChildren) {
  return <Concealed isConcealed={pinLock.isPresented}>{children}</Concealed>;
});
