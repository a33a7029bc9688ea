import { type ComponentType, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfettiView, confettiMs } from '@/components/pictures/ConfettiView';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { HelpBottomSheet2 } from '@/components/sheets/HelpBottomSheet2';
import { getFirstRealAccountDepositTransferModel } from '@/core/accounts/accountsWalletsStore';
import { isResponseError } from '@/core/api/apiErrors';
import { bannerApi, type ContentKitPopup } from '@/core/banners/bannerApi';
import { type PopupBodyProps, places } from '@/core/home/places';
import { createNewest } from '@/core/loading/newest';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';

/** The popups that the app can show. */
export const CONTENT_KIT_POPUP_NAMES = {
  DEPOSIT_BONUS_REG_BONUS: 'depositBonus.regBonus',
  BONUS150_DAY_ENDED_CONDITIONS_COMPLETED: 'bonus150.dayEndedConditionsCompleted',
  BONUS150_DAY_ENDED_CONDITIONS_NOT_COMPLETED: 'bonus150.dayEndedConditionsNotCompleted',
  BONUS150_ENDED_WITH_PROFIT: 'bonus150.bonusEndedWithProfit',
  BONUS150_ENDED_WITH_NO_PROFIT: 'bonus150.bonusEndedWithNoProfit',
} as const;

const supportedNames: readonly (string | undefined)[] = Object.values(CONTENT_KIT_POPUP_NAMES);

export const isSupportedContentKitPopup = (name?: string) => supportedNames.includes(name);

interface ShownPopup extends ContentKitPopup {
  /** Absent where the popup is drawn here. */
  Body?: ComponentType<PopupBodyProps>;
}

/** The popup with its body; nothing when the app can't show it or it lacks what its body needs. */
async function prepare({ name = '', params }: ContentKitPopup): Promise<ShownPopup | undefined> {
  if (!isSupportedContentKitPopup(name)) return undefined;
  if (name === CONTENT_KIT_POPUP_NAMES.DEPOSIT_BONUS_REG_BONUS) {
    const isComplete =
      params?.extraDepositPercents !== undefined && params.activeDurationHours !== undefined;
    return isComplete ? { name, params } : undefined;
  }
  const [feature = ''] = name.split('.');
  const Body = await places.popups[feature]?.();
  return Body && { name, params, Body };
}

/** Shows the popup that the backend keeps ready, one at a time. */
export function ContentKitPopupHost({ useInlinePresentation }: { useInlinePresentation: boolean }) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const sheet = useRef<AppSheetHandle>(null);
  const nameToHide = useRef<string>(undefined);
  const confettiTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [newest] = useState(createNewest);
  const [popup, setPopup] = useState<ShownPopup>();
  const [hasConfetti, setConfetti] = useState(false);

  useEffect(() => {
    const ends = [
      emitter.on('presentContentKitPopup', async () => {
        const prepared = await newest.run('popup', async () => {
          const answer = await bannerApi.fetchBonusPopup();
          return isResponseError(answer) ? undefined : prepare(answer.data);
        });
        if (!prepared) return;
        nameToHide.current = prepared.name;
        setPopup(prepared);
      }),
      emitter.on('presentDebugContentKitPopup', async () => {
        const name = CONTENT_KIT_POPUP_NAMES.BONUS150_DAY_ENDED_CONDITIONS_COMPLETED;
        setPopup(await prepare({ name }));
      }),
    ];
    return () => {
      newest.begin('popup');
      for (const end of ends) end();
      clearTimeout(confettiTimer.current);
      emitter.emit('contentKitPopupPresentationChanged', false);
    };
  }, [newest]);

  useEffect(() => {
    if (popup) sheet.current?.present();
  }, [popup]);

  function showConfetti() {
    clearTimeout(confettiTimer.current);
    setConfetti(true);
    confettiTimer.current = setTimeout(() => setConfetti(false), confettiMs);
  }

  function finish() {
    emitter.emit('contentKitPopupPresentationChanged', false);
    if (nameToHide.current) bannerApi.hidePopup(nameToHide.current);
    nameToHide.current = undefined;
    setPopup(undefined);
  }

  const body = () => {
    const { name = '', params = {}, Body } = popup ?? {};
    if (name === CONTENT_KIT_POPUP_NAMES.DEPOSIT_BONUS_REG_BONUS) {
      const { extraDepositPercents, activeDurationHours: hours = '' } = params;
      return (
        <HelpBottomSheet2
          sheetRef={sheet}
          illustration="illustration_bonus_sheet"
          scale={3}
          title={t('bonusSheetTitle', { percent: `+${extraDepositPercents}%` })}
          message={t('bonusSheetDescription', { hours })}
          buttons={[
            {
              title: t('depositNow'),
              onPress: () =>
                navigation.navigate('DepositScreen', {
                  account: getFirstRealAccountDepositTransferModel(),
                }),
            },
          ]}
        />
      );
    }
    return (
      Body && (
        <Body
          variant={name}
          params={params}
          close={() => sheet.current?.dismiss()}
          showConfetti={showConfetti}
        />
      )
    );
  };

  return (
    <View style={styles.layer}>
      <AppAutoHeightBottomSheet
        ref={sheet}
        enablePanDownToClose
        useInlinePresentation={useInlinePresentation}
        overlay={hasConfetti && <ConfettiView />}
        willPresent={() => emitter.emit('contentKitPopupPresentationChanged', true)}
        // What was asked for before may be this popup once more.
        willDismiss={() => newest.begin('popup')}
        onDismiss={finish}
      >
        <View style={styles.body}>{body()}</View>
      </AppAutoHeightBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  body: { flexShrink: 1, paddingBottom: ms(12) },
});
