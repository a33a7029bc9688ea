import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { LoadView } from '@/components/loading/LoadView';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { FittingText } from '@/components/text/FittingText';
import { Load } from '@/core/loading/Load';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import { type LoginHistoryItem, profileApi } from './profileApi';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    ProfileLoginHistoryScreen: undefined;
  }
}

/** Every sign-in to the customer's account. */
export function ProfileLoginHistoryScreen() {
  const t = useAppTranslation();
  const [history] = useState(() => new Load(profileApi.fetchHistories));
  useEffect(() => {
    history.load();
  }, [history]);

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('profileLoginHistory')} titleAlign="left" />
      <AppDivider />
      <LoadView load={history}>
        {({ items }) => (
          <AppFlatList
            contentContainerStyle={styles.content}
            data={items}
            // Two entries may be alike.
            keyExtractor={(_, index) => String(index)}
            ListHeaderComponent={<ListHeader />}
            renderItem={({ item }) => <ListItem item={item} />}
            showsVerticalScrollIndicator={false}
          />
        )}
      </LoadView>
    </View>
  );
}

function ListHeader() {
  const t = useAppTranslation();
  return (
    <>
      <AppText color="gray600" style={styles.description}>
        {t('profileLoginHistoryListDescription')}
      </AppText>
      <View style={styles.row}>
        <AppText fontFamily="f14w500" style={styles.platform}>
          {t('platform')}
        </AppText>
        <AppText fontFamily="f14w500" style={styles.ip}>
          {t('ipAddress')}
        </AppText>
        <AppText fontFamily="f14w500" style={styles.time}>
          {t('logTime')}
        </AppText>
      </View>
    </>
  );
}

function ListItem({ item: { platform, ip, loggedInAt } }: { item: LoginHistoryItem }) {
  return (
    <View style={styles.row}>
      <AppText numberOfLines={2} style={styles.platform}>
        {platform}
      </AppText>
      <AppText style={styles.ip}>{ip}</AppText>
      <FittingText fontFamily="f12w400" style={styles.time}>
        {formatSeconds(loggedInAt, 'HH:mm, dd MMM yyyy')}
      </FittingText>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom + ms(16) },
  description: { marginTop: ms(20), marginBottom: ms(12) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ms(48),
    borderBottomWidth: ms(1),
    borderColor: appTheme.colors.gray400,
  },
  platform: { width: '30%', paddingEnd: ms(8) },
  ip: { width: '37%', paddingEnd: ms(8) },
  time: { width: '33%' },
});
