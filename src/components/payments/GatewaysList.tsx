import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { AppFlatList } from '@/components/rows/AppFlatList';
import type { GatewayChoice } from '@/core/payments/GatewayChoice';
import type { PaymentGateway } from '@/core/payments/types';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { GatewayListItem } from './GatewayListItem';
import { useGatewaySelect } from './useGatewaySelect';

interface GatewaysListProps {
  choice: GatewayChoice;
  onSelect: (gateway: PaymentGateway) => void;
  disabled?: boolean;
  /** Scrolls away with the list. */
  header: ReactElement;
}

/** The gateways by which the money can travel, below everything else that the screen asks. */
export const GatewaysList = observer(function GatewaysList({
  choice,
  onSelect,
  disabled = false,
  header,
}: GatewaysListProps) {
  const t = useAppTranslation();
  const select = useGatewaySelect(onSelect);
  const { load, gateways, selectedGateway } = choice;

  const nothing = () => {
    if (load.isInitialLoading) return <LoadingView />;
    if (load.failure) return <FailedView onRetry={load.load} />;
    return (
      <AppText color="textSecondary" textAlign="center" style={styles.empty}>
        {t('noPaymentMethods')}
      </AppText>
    );
  };

  return (
    <AppFlatList
      contentContainerStyle={styles.content}
      data={gateways}
      extraData={[selectedGateway, disabled]}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ gatewayID }) => String(gatewayID)}
      ListEmptyComponent={nothing()}
      ListHeaderComponent={header}
      renderItem={({ item }) => (
        <GatewayListItem
          disabled={disabled}
          item={item}
          isSelected={item.gatewayID === selectedGateway?.gatewayID}
          onPress={() => select(item)}
        />
      )}
      showsVerticalScrollIndicator={false}
    />
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: ms(16), paddingBottom: ms(8) },
  empty: { marginHorizontal: ms(32), marginVertical: ms(32) },
});
