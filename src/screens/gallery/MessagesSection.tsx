import { type ReactNode, useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppStatusBar } from '@/components/system/AppStatusBar';
import { translate } from '@/localization/i18n';
import { alert, sheetAlert } from '@/platform/alert';
import { toastPresenter } from '@/platform/toast';
import { appTheme } from '@/theme';
import { copyToClipboard } from '@/utils/copyToClipboard';
import { Sample, Samples } from './Samples';

const cancel = () => ({ text: translate('cancel'), style: 'cancel' as const, id: 'cancel' });

export function MessagesSection() {
  const [answer, setAnswer] = useState<string>();
  const [isDark, setIsDark] = useState(false);

  const ask = (title: string, question: () => Promise<unknown>): ReactNode => (
    <PrimaryButton
      key={title}
      type="secondary"
      title={title}
      onPress={async () => setAnswer(JSON.stringify(await question()))}
    />
  );

  return (
    <Samples>
      <Sample title={`Alerts, last answer: ${answer}`}>
        {ask('One button', () =>
          alert.alert({
            title: translate('offlineAlertTitle'),
            message: translate('offlineAlertMessage'),
            buttons: [{ text: translate('tryAgainButton'), id: 'again' }],
          }),
        )}
        {ask('Two buttons', () =>
          alert.alert({
            title: translate('cancelOperationConfirmTitle'),
            message: translate('cancelOperationConfirmMessage'),
            buttons: [cancel(), { text: translate('delete'), style: 'destructive', id: 'delete' }],
          }),
        )}
        {ask('Three buttons, no title', () =>
          alert.alert({
            message: translate('cancelOperationConfirmMessage'),
            buttons: [
              { text: translate('cancelOperation'), id: 'first' },
              { text: translate('stopAndCloseOrders'), style: 'destructive', id: 'second' },
              cancel(),
            ],
          }),
        )}
        {ask('Prompt', () =>
          alert.prompt({
            title: translate('promoCodeSheetTitle'),
            fields: [{ id: 'code', placeholder: translate('promoCodeSheetTitle') }],
            buttons: [cancel(), { text: translate('apply'), id: 'apply' }],
          }),
        )}
        {ask('Choices', () =>
          sheetAlert.show({
            title: { text: translate('profileAppLanguage') },
            message: { text: translate('offlineAlertMessage') },
            buttons: [
              { id: 'en', text: 'English' },
              { id: 'ar', text: 'العربية' },
              { text: translate('cancel'), style: 'cancel' },
            ],
          }),
        )}
      </Sample>
      <Sample title="Toasts">
        {(['success', 'warning', 'error'] as const).map((type) => (
          <PrimaryButton
            key={type}
            type="secondary"
            title={type}
            onPress={() =>
              toastPresenter({ props: { title: translate('cancelOperationSuccess'), type } })
            }
          />
        ))}
        <PrimaryButton
          type="secondary"
          title="Long, can be pressed"
          onPress={() =>
            toastPresenter({
              props: { title: translate('cancelOperationConfirmMessage') },
              onPress: () => setAnswer('toast'),
            })
          }
        />
        <PrimaryButton type="secondary" title="Copy" onPress={() => copyToClipboard('Velmora')} />
      </Sample>
      <Sample title="System bars">
        {isDark && (
          <AppStatusBar barStyle="light-content" backgroundColor={appTheme.color('textPrimary')} />
        )}
        <PrimaryButton
          type="secondary"
          title={isDark ? 'Light' : 'Dark'}
          onPress={() => setIsDark(!isDark)}
        />
      </Sample>
    </Samples>
  );
}
