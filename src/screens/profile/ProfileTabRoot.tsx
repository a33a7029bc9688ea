import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { SupportHeaderButton } from '@/components/headers/SupportHeaderButton';
import { Spinner } from '@/components/loading/Spinner';
import { AppRefreshControl } from '@/components/refresh/AppRefreshControl';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { useProfileTabContext } from './ProfileTabContext';
import { ProfileAccountSettingsView } from './views/ProfileAccountSettingsView';
import { ProfileDisclaimerView } from './views/ProfileDisclaimerView';
import { ProfileHeaderView } from './views/ProfileHeaderView';
import { ProfileInformationView } from './views/ProfileInformationView';
import { ProfileNotificationsView } from './views/ProfileNotificationsView';
import { ProfileSecurityView } from './views/ProfileSecurityView';
import { ProfileSocialMediaView } from './views/ProfileSocialMediaView';

/** The first screen of the profile: its sections, one under the other. */
export const ProfileTabRoot = observer(function ProfileTabRoot() {
  const t = useAppTranslation();
  const { profileStore, scrollTo } = useProfileTabContext();
  const { isInitialLoading, isProfileBroken, isRefreshing, onRefresh } = profileStore;
  const scroll = useRef<ScrollView>(null);
  const sections = useRef<View>(null);
  const security = useRef<View>(null);
  const isFollowing = useRef(scrollTo === 'biometric');

  /** What loads above the security settings would push them out of view. */
  function followSecurity() {
    if (!isFollowing.current || !sections.current) return;
    security.current?.measureLayout(sections.current, (_, y) =>
      scroll.current?.scrollTo({ y, animated: false }),
    );
  }

  function stopFollowing() {
    isFollowing.current = false;
  }

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={t('profileTitle')}
        titleAlign="left"
        right={() => <SupportHeaderButton />}
      />
      <AppDivider />
      {isInitialLoading ? (
        <View style={styles.centred}>
          <Spinner color={appTheme.colors.primary600} size="large" />
        </View>
      ) : (
        <ScrollView
          ref={scroll}
          contentContainerStyle={isProfileBroken && styles.centred}
          keyboardShouldPersistTaps="handled"
          onScrollBeginDrag={stopFollowing}
          // A browser reports no drag.
          onTouchMove={stopFollowing}
          refreshControl={<AppRefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
          showsVerticalScrollIndicator={false}
        >
          {isProfileBroken ? (
            <>
              <AppText fontFamily="f20w500" textAlign="center">
                {t('errorToast')}
              </AppText>
              <AppText color="textSecondary" textAlign="center">
                {t('profileBrokenStatePullToRefresh')}
              </AppText>
            </>
          ) : (
            <View ref={sections} onLayout={followSecurity} style={styles.sections}>
              <ProfileHeaderView />
              <ProfileInformationView />
              <ProfileSocialMediaView />
              <View ref={security}>
                <ProfileSecurityView />
              </View>
              <ProfileNotificationsView />
              <ProfileAccountSettingsView />
              <ProfileDisclaimerView />
            </View>
          )}
        </ScrollView>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  centred: { flexGrow: 1, justifyContent: 'center', padding: ms(32), gap: ms(8) },
  sections: { paddingHorizontal: ms(16), paddingBottom: ms(16) + sizes.safeAreaBottom },
});
