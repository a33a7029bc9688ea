import { InformationView } from '@/components/rows/InformationView';
import { useForceUpdate } from '@/components/system/useForceUpdate';
import { appState } from '@/core/session/appState';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';

/** Says what a wallet is, until the customer closes it. */
export function WalletsInfoBanner() {
  const t = useAppTranslation();
  const update = useForceUpdate();
  if (!appState.getBoolean('walletsInfoBanner', true)) return null;
  return (
    <InformationView
      type="simple"
      text={t('walletsInfoBanner')}
      onClosePress={() => {
        appState.setBoolean('walletsInfoBanner', false);
        update();
      }}
      style={{ marginHorizontal: ms(16) }}
    />
  );
}
