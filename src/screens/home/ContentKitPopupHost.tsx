import { type ComponentType, type RefObject, useEffect, useRef, useState } from 'react';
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

export interface Bonus150PopupProps {
  variant: string;
  newBonusTs?: string | number;
  promoCode?: string | number;
  sheetRef: RefObject<AppSheetHandle | null>;
  onShowConfetti: () => void;
}

/** Body of the popups of the 150 bonus. Its feature puts the real one here. */
export const bonus150Popup: { Body?: ComponentType<Bonus150PopupProps> } = {};

/** Whether the popup brings all that its body shows. */
function isComplete({ name, params }: ContentKitPopup) {
  if (!isSupportedContentKitPopup(name)) return false;
  if (name !== CONTENT_KIT_POPUP_NAMES.DEPOSIT_BONUS_REG_BONUS) return !!bonus150Popup.Body;
  return params?.extraDepositPercents !== undefined && params.activeDurationHours !== undefined;
}

/** Shows the popup that the backend keeps ready, one at a time. */
export function ContentKitPopupHost({ useInlinePresentation }: { useInlinePresentation: boolean }) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const sheet = useRef<AppSheetHandle>(null);
  const nameToHide = useRef<string>(undefined);
  const confettiTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [popup, setPopup] = useState<ContentKitPopup>();
  const [hasConfetti, setConfetti] = useState(false);

  useEffect(() => {
    const newest = createNewest();
    const ends = [
      emitter.on('presentContentKitPopup', async () => {
        const answer = await newest.run('popup', bannerApi.fetchBonusPopup);
        if (!answer || isResponseError(answer) || !isComplete(answer.data)) return;
        nameToHide.current = answer.data.name;
        setPopup(answer.data);
      }),
      emitter.on('presentDebugContentKitPopup', () => {
        const name = CONTENT_KIT_POPUP_NAMES.BONUS150_DAY_ENDED_CONDITIONS_COMPLETED;
        if (isComplete({ name })) setPopup({ name });
      }),
    ];
    return () => {
      newest.begin('popup');
      for (const end of ends) end();
      clearTimeout(confettiTimer.current);
      emitter.emit('contentKitPopupPresentationChanged', false);
    };
  }, []);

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
    const { name = '', params = {} } = popup ?? {};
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
    const { Body } = bonus150Popup;
    return (
      Body &&
      name && (
        <Body
          variant={name}
          newBonusTs={params.newBonusTs}
          promoCode={params.promoCode}
          sheetRef={sheet}
          onShowConfetti={showConfetti}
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
