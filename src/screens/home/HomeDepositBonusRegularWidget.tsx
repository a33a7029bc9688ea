/*
 * Draws the regular deposit bonus card, which needs both a percentage from the banner store and a
 * customer who has not closed it. The percentage is observed, while the closed flag is read from
 * appState once per mount and then kept in local state.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { getFirstRealAccountDepositTransferModel } from '@/core/accounts/accountsWalletsStore';
import { bannerStore } from '@/core/banners/bannerStore';
import { useAppNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { isRtlLayout } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { PromoCard } from './PromoCard';

export const HomeDepositBonusRegularWidget = observer(function HomeDepositBonusRegularWidget() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const [isClosed, setClosed] = useState(() => appState.getBoolean('didCloseDepositBonusWidget'));
  const percent = Number(bannerStore.depositBonusRegular?.params?.extraDepositPercents);
  if (!percent || isClosed) return null;
  return (
    <PromoCard
      title={t('depositBonus')}
      message={t('depositBonusWidgetDescription', { percent })}
      button={t('depositNow')}
      onPress={() =>
        navigation.navigate('DepositScreen', { account: getFirstRealAccountDepositTransferModel() })
      }
      illustration="illustration_deposit_bonus"
      illustrationStyle={isRtlLayout() && { transform: [{ scaleX: -1 }] }}
      onClosePress={() => {
        // Both writes are needed: the stored flag keeps the card away at the next mount, and the
        // local state removes it now, since the stored one is not read again.
        appState.setBoolean('didCloseDepositBonusWidget', true);
        setClosed(true);
      }}
    />
  );
});
