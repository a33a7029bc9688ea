import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { FittingText } from '@/components/text/FittingText';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { useProfileTabContext } from '../ProfileTabContext';
import type { UserProfile } from '../profileApi';
import { ChangeNameForm } from './ChangeNameForm';
import { ProfileAvatarView } from './ProfileAvatarView';
import { ProfileChangeSheet } from './ProfileChangeSheet';
import { ProfileHeaderStatus } from './ProfileHeaderStatus';

/** How the customer changes their name: by a new verification, right here, or not now. */
function wayToChangeName({ verification, profileChangeRequest }: UserProfile) {
  const { status = '' } = verification ?? {};
  const request = profileChangeRequest?.status;
  if ([status, request].some((item) => item === 'INVALID' || item === 'IN_PROGRESS')) return;
  const wasVerified = ['VERIFIED', 'EXPIRED', 'EXPIRATION_DATE_COMING_UP'].includes(status);
  if (wasVerified || request) return 'verification';
  return ['NOT_VERIFIED', 'REJECTED'].includes(status) ? 'form' : undefined;
}

/** Who the customer is, and how far the broker knows it. */
export const ProfileHeaderView = observer(function ProfileHeaderView() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const sheet = useRef<AppSheetHandle>(null);
  const { profile, fullName } = useProfileTabContext().profileStore;
  const way = profile && wayToChangeName(profile);

  const warn = () =>
    emitter.emit('showBottomSheetAlertData', {
      title: t('profileChangeVerifiedInformationTitle'),
      message: t('profileChangeVerifiedInformationMessage'),
      buttons: [
        { title: t('profileCancel'), type: 'secondary' },
        {
          title: t('profileIAgree'),
          onPress: () => navigation.navigate('ProfileVerificationScreen'),
        },
      ],
    });
  const change = way === 'form' ? () => sheet.current?.present() : warn;

  return (
    <View style={styles.row}>
      <ProfileAvatarView />
      <View style={styles.column}>
        <AppText color="gray600">{t('profileHello')}</AppText>
        <AppTouchable
          accessibilityLabel={way && `${t('profileChangeName')}: ${fullName}`}
          hitSlop={ms(8)}
          onPress={way && change}
          style={styles.name}
        >
          <FittingText fontFamily="f20w500" numberOfLines={2} style={styles.fullName}>
            {fullName}
          </FittingText>
          {way && <IconView icon="ic_pencil_short" size={ms(20)} color={appTheme.colors.gray600} />}
        </AppTouchable>
        <ProfileHeaderStatus />
      </View>
      <ProfileChangeSheet ref={sheet} title="profileChangeName" Form={ChangeNameForm} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: ms(16), marginTop: ms(20) },
  column: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  fullName: { flexShrink: 1 },
});
