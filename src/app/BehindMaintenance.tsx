import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Concealed } from '@/components/system/Concealed';
import { useModal } from '@/components/system/useModal';
import { localAuthStore } from '@/core/session/localAuthStore';
import { maintenanceRoute } from './routes';

const MaintenanceModeScreen = maintenanceRoute.component();

/** Maintenance covers the customer's step, which goes on afterwards as it was left. */
export const BehindMaintenance = observer(function BehindMaintenance({
  children,
}: PropsWithChildren) {
  const isCovered = localAuthStore.interruptedState !== undefined;
  const layer = useRef<View>(null);
  useModal(layer, isCovered, () => {});
  return (
    <>
      <Concealed isConcealed={isCovered}>{children}</Concealed>
      {isCovered && (
        <View
          ref={layer}
          role="dialog"
          aria-modal
          aria-label="Maintenance"
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
        >
          <MaintenanceModeScreen />
        </View>
      )}
    </>
  );
});
