import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { showErrorToast } from '@/core/api/refuse';
import type { DisableReasonType } from '@/core/api/types';
import { emitter } from '@/core/navigation/emitter';
import type { AppNavigation } from '@/core/navigation/navigation';
import { openSupportChat } from '@/core/support/openSupportChat';
import { type TranslationKey, translateText, useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import type { UnavailabilityReason } from './unavailability';

interface WayOut {
  message: TranslationKey;
  action: TranslationKey;
  go: (navigation: AppNavigation) => void;
}

const deposit = {
  action: 'depositNow',
  go: (navigation: AppNavigation) => navigation.navigate('DepositScreen', {}),
} as const;

/** What each limit asks of the customer. */
const waysOut: Partial<Record<DisableReasonType, WayOut>> = {
  DISABLE_REASON_TYPE_LIMIT_EXCEEDED: {
    message: 'createAccountLimitSupportMessage',
    action: 'createAccountLimitSupportButton',
    go: openSupportChat,
  },
  DISABLE_REASON_TYPE_NOT_VERIFIED: {
    message: 'createAccountLimitNotVerifiedMessage',
    action: 'createAccountLimitVerifyProfileButton',
    go: (navigation) => navigation.navigate('ProfileScreen'),
  },
  DISABLE_REASON_TYPE_NO_DEPOSIT: {
    ...deposit,
    message: 'createAccountLimitNoDepositMessage',
  },
  DISABLE_REASON_TYPE_NOT_VERIFIED_AND_NO_DEPOSIT: {
    ...deposit,
    message: 'createAccountLimitNotVerifiedAndNoDepositMessage',
  },
};

interface CreateAccountLimitSheetProps {
  wayOut: WayOut;
  navigation: AppNavigation;
  /** The host of "showBottomSheet" gives it. */
  sheetRef?: RefObject<AppSheetHandle | null>;
}

function CreateAccountLimitSheet({ wayOut, navigation, sheetRef }: CreateAccountLimitSheetProps) {
  const t = useAppTranslation();
  const close = () => sheetRef?.current?.dismiss();
  return (
    <View style={styles.body}>
      <AppText fontFamily="f16w400" textAlign="center">
        {t(wayOut.message)}
      </AppText>
      <View style={styles.buttons}>
        <PrimaryButton type="secondary" title={t('cancel')} onPress={close} />
        <PrimaryButton
          title={t(wayOut.action)}
          onPress={() => {
            close();
            wayOut.go(navigation);
          }}
        />
      </View>
    </View>
  );
}

/** Says why an account can't be opened, and what helps. Without a reason nothing shows. */
export function showCreateAccountUnavailableReason(
  reason: UnavailabilityReason | undefined,
  navigation: AppNavigation,
) {
  if (!reason) return;
  if ('reason' in reason) {
    showErrorToast(translateText(reason.reason));
    return;
  }
  const wayOut = waysOut[reason.reasonType];
  if (!wayOut) return;
  emitter.emit('showBottomSheet', {
    view: <CreateAccountLimitSheet wayOut={wayOut} navigation={navigation} />,
    enablePanDownToClose: true,
  });
}

const styles = StyleSheet.create({
  body: { gap: ms(24), paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom || ms(16) },
  buttons: { gap: ms(12) },
});
