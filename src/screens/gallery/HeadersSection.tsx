import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { type ComponentProps, useState } from 'react';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { HomeHeaderRightButtons } from '@/components/headers/HomeHeaderRightButtons';
import { NavigationHeaderIconButton } from '@/components/headers/NavigationHeaderIconButton';
import { TabsView } from '@/components/tabs/TabsView';
import { useAppTranslation } from '@/localization/i18n';
import { Sample, Samples } from './Samples';

function Header(props: ComponentProps<typeof AppNavigationHeader>) {
  return (
    <>
      <AppNavigationHeader {...props} />
      <AppDivider color="gray400" />
    </>
  );
}

const addButton = () => (
  <NavigationHeaderIconButton icon="ic_add" onPress={() => {}} tint="primary400" />
);

export function HeadersSection() {
  const t = useAppTranslation();
  const navigation = useNavigation();
  const [activeTab, setActiveTab] = useState(0);
  const title = t('passwordRecoverTitle');
  const longTitle = t('accountDetailsVuzeduvozCopy');
  const pushed = { ...navigation, canGoBack: () => true, goBack() {} };

  return (
    <Samples>
      <Sample title="First screen of a stack">
        <Header title={title} titleAlign="left" />
        <Header
          right={HomeHeaderRightButtons}
          title={t('accounts')}
          titleAlign="left"
          titleNumberOfLines={1}
        />
        <Header title={title} titleAlign="left" titleIcon="ic_profile" />
        <Header title={title} titleAlign="center" />
      </Sample>
      <NavigationContext value={pushed as unknown as NavigationProp<ParamListBase>}>
        <Sample title="Pushed screen">
          <Header title={title} titleAlign="left" />
          <Header right={addButton} title={longTitle} titleAlign="left" />
          <Header right={addButton} isLoading title={title} titleAlign="left" />
          <Header title="" />
          <Header title={title} titleAlign="left">
            <TabsView
              paddingHorizontal={16}
              store={{
                tabs: [{ title: 'accounts' }, { title: 'wallets' }],
                activeTab,
                setActiveTab,
              }}
            />
          </Header>
        </Sample>
        <Sample title="Modal">
          <Header modal title={title} titleAlign="center" />
        </Sample>
      </NavigationContext>
    </Samples>
  );
}
