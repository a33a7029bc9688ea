import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { bannerStore } from '@/core/banners/bannerStore';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

/** Leads to the customer's year, as long as it is announced. */
export const HomeNewYearWidget = observer(function HomeNewYearWidget() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  if (!bannerStore.newYearCards) return null;
  const open = () => navigation.navigate('NewYearScreen');
  return (
    <AppTouchable hasOwnButton onPress={open} style={styles.card}>
      <LinearGradient
        colors={['#F4D847', '#F4D124']}
        end={{ x: 1, y: 1 }}
        start={{ x: 0, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <IconView icon="widget_new_year" scale={2.7} style={styles.picture} />
      <AppText fontFamily="f20w500" style={styles.title}>
        {t('newYearWidgetTitle')}
      </AppText>
      <PrimaryButton
        endIcon="ic_arrow_small_right"
        onPress={open}
        size="small"
        style={styles.button}
        title={t('newYearWidgetButton')}
        type="text"
      />
    </AppTouchable>
  );
});

const styles = StyleSheet.create({
  card: {
    height: ms(130),
    justifyContent: 'space-between',
    marginHorizontal: ms(16),
    padding: ms(16),
    borderRadius: ms(8),
    overflow: 'hidden',
  },
  picture: { position: 'absolute', end: 0, bottom: 0 },
  title: { maxWidth: '60%' },
  button: { alignSelf: 'flex-start', paddingHorizontal: 0 },
});
