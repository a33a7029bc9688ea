import { ResultScreen } from '@/components/screen/ResultScreen';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { type DepositFlow, leaveDeposit } from './depositFlow';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    PostDepositScreen: { text: string } & Pick<DepositFlow, 'onSuccess'>;
  }
}

/** Tells what the customer has to do to finish the deposit. */
export function PostDepositScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { text, onSuccess } = useRouteParams<'PostDepositScreen'>();
  return (
    <ResultScreen
      buttons={[
        {
          title: t('post_deposit_confirmed_button'),
          onPress: () => leaveDeposit(navigation, onSuccess),
        },
      ]}
      headline={t('post_deposit_page_title')}
      message={text}
      picture="illustration_post_deposit"
      title={t('deposit')}
    />
  );
}
