import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { api } from '@/core/api/Api';
import { apiErrors, apiErrorText, isResponseError } from '@/core/api/apiErrors';
import { useBusy } from '@/core/loading/useBusy';
import { emitter } from '@/core/navigation/emitter';
import { whileSignedIn } from '@/core/session/signOut';
import { useAppTranslation } from '@/localization/i18n';
import { ms, sizes } from '@/theme';
import { delay } from '@/utils/delay';
import type { BonusOffer } from '../BonusOffer';

/** How long the sheet takes to make room for the next one. */
const closingMs = 500;

interface PromoCodeFormProps {
  offer: BonusOffer;
  onDone: () => void;
}

export function PromoCodeForm({ offer, onDone }: PromoCodeFormProps) {
  const t = useAppTranslation();
  const [code, setCode] = useState('');
  const [error, setError] = useState<string>();
  const { isBusy, run } = useBusy();

  async function activate() {
    if (code === '') return;
    const answer = await whileSignedIn(api.applyPromoCode({ code }));
    if (!answer) return;
    await offer.calculate();
    const hasFailed = isResponseError(answer);
    // The code may be in use although the answer got lost, or since another phone sent it.
    const isInUse = offer.data?.promoCode?.code.toLowerCase() === code.trim().toLowerCase();
    if (hasFailed && !isInUse) {
      setError(apiErrors(answer).code ?? apiErrorText(answer));
      return;
    }
    const percent = (hasFailed ? offer.data : answer.data)?.bonusPercent ?? '';
    onDone();
    await delay(closingMs);
    emitter.emit('showBottomSheetAlertData', {
      icon: 'success_brand',
      scale: 3,
      title: t('promo_code_activated_title'),
      message: t('promo_code_activated_description', { percent }),
      buttons: [{ title: t('depositNow') }],
    });
  }

  return (
    <SheetScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
      <PrimaryInput
        errorText={error}
        onChange={(text) => {
          setCode(text);
          setError(undefined);
        }}
        onSubmitPress={() => run(activate)}
        placeholder={t('promoCodeSheetTitle')}
        returnKeyType="done"
        value={code}
        withBottomText
      />
      <PrimaryButton
        disabled={code === ''}
        isLoading={isBusy}
        onPress={() => run(activate)}
        title={t('activatePromoCodeButton')}
      />
      <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom} openedSpacing={ms(16)} />
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({ form: { gap: ms(8), paddingHorizontal: ms(16) } });
