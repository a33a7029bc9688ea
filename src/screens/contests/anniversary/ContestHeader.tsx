import { StyleSheet, View } from 'react-native';
import { WidePicture } from '@/components/pictures/WidePicture';
import type { IconName } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

interface ContestHeaderProps {
  picture: IconName;
  height: number;
  message?: string;
}

const ContestHeader = ({ picture, height, message }: ContestHeaderProps) => {
  const t = useAppTranslation();
  return (
    <View style={[styles.header, { minHeight: height }]}>
      <WidePicture icon={picture} isSymmetric />
      <AppText color="gray600" fontFamily="f20w500" textAlign="center">
        {t('may131')}
      </AppText>
      <AppText accessibilityRole="header" fontFamily="f28w500" textAlign="center">
        {t('velmoraGoldenMay')}
      </AppText>
      {!!message && (
        <AppText fontFamily="f16w400" textAlign="center" style={styles.message}>
          {message}
        </AppText>
      )}
    </View>
  );
};

/** Over the leaderboard while the contest runs. */
export const HeaderContest = () => (
  <ContestHeader height={ms(160)} picture="illustration_contest_header" />
);

/** For those who don't know the contest yet. */
export function JoinHeader() {
  const t = useAppTranslation();
  return (
    <ContestHeader
      height={ms(300)}
      message={t('celebrateVelmorasBirthday')}
      picture="illustration_contest_join_header"
    />
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: ms(16),
    borderRadius: ms(12),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.backgroundHeaderContest,
  },
  // The gifts stand below.
  message: { marginTop: ms(12), marginBottom: ms(64) },
});
