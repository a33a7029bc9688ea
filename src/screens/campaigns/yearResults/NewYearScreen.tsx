import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { LoadingView } from '@/components/loading/LoadingView';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { api } from '@/core/api/Api';
import type { YearResultsInfo } from '@/core/api/types';
import { customerFiles } from '@/core/files/customerFiles';
import { Load } from '@/core/loading/Load';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { files } from '@/platform/files';
import { log } from '@/platform/log';
import { shareFile } from '@/platform/share';
import { toastPresenter } from '@/platform/toast';
import { takeViewPicture } from '@/platform/viewPicture';
import { settings } from '@/settings';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { copyToClipboard } from '@/utils/copyToClipboard';
import { openLink } from '@/utils/urls';
import { YearCard } from './YearCard';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    NewYearScreen: undefined;
  }
}

const openTerms = () => openLink(`${settings.endpoints.prod.webView}/year-results-2025-terms`);

interface PageProps {
  results: YearResultsInfo;
  openGiftShop: () => void;
}

/** The card to share, and the link that brings friends. */
function ResultsPage({ results, openGiftShop }: PageProps) {
  const t = useAppTranslation();
  const card = useRef<View>(null);
  const { isBusy, run } = useBusy();
  const { refLink, crownCount = 0 } = results;

  async function share() {
    try {
      const path = customerFiles.yearCard;
      await files.move(await takeViewPicture(card, 'png'), path);
      const outcome = await shareFile(path, { title: 'Share file', mimeType: 'image/png' });
      if (outcome === 'shared' || outcome === 'saved') {
        toastPresenter({ props: { title: t('imageDownloaded') } });
      }
    } catch (error) {
      log('[NewYearScreen.share]', error);
    }
  }

  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <AppMarkdownText fontFamily="f16w400" text={t('newYearScreenDescription')} />
      <View style={styles.wide}>
        <YearCard ref={card} card={results.card} />
      </View>
      <PrimaryButton
        isLoading={isBusy}
        onPress={() => run(share)}
        startIcon="ic_arrow_down_tray"
        title={t('share')}
      />
      <AppText
        accessibilityRole="header"
        fontFamily="f22w500"
        style={styles.heading}
        textAlign="center"
      >
        {t('newYearScreenReferralLinkTitle')}
      </AppText>
      <AppMarkdownText
        fontFamily="f16w400"
        onLinkPress={openGiftShop}
        text={t('newYearScreenReferralLinkDescription')}
      />
      {!!refLink && (
        <PrimaryButton
          endIcon="ic_copy"
          onPress={() => copyToClipboard(refLink, 'successCopied')}
          title={refLink}
          type="bordered"
        />
      )}
      <View style={styles.crowns}>
        <IconView icon="ic_coin" size={ms(24)} />
        <AppText fontFamily="f16w500">{crownCount}</AppText>
      </View>
      <PrimaryButton
        onPress={openTerms}
        size="small"
        title={t('termsAndConditions')}
        type="secondary"
      />
    </ScrollView>
  );
}

/** What remains when the promotion is over. */
function ClosingPage({ openGiftShop }: Pick<PageProps, 'openGiftShop'>) {
  const t = useAppTranslation();
  return (
    <>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <IconView icon="new_year_final" scale={3} style={styles.picture} />
        <AppText accessibilityRole="header" fontFamily="f28w500" textAlign="center">
          {t('newYearScreenTitle')}
        </AppText>
        <View style={styles.words}>
          <AppMarkdownText
            fontFamily="f16w400"
            onLinkPress={openGiftShop}
            text={t('new_year_screen_final_description_one')}
          />
          <AppMarkdownText
            fontFamily="f16w400"
            onLinkPress={openGiftShop}
            text={t('new_year_screen_final_description_two')}
          />
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <PrimaryButton onPress={openTerms} title={t('termsAndConditions')} type="secondary" />
        <PrimaryButton onPress={openGiftShop} title={t('goToZuziziro')} />
      </View>
    </>
  );
}

/** The customer's year with the broker. */
export const NewYearScreen = observer(function NewYearScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const [results] = useState(() => new Load(api.fetchNewYearInfo));
  useEffect(() => {
    results.load().then((isLoaded) => {
      if (!isLoaded && navigation.isFocused()) navigation.goBack();
    });
  }, [results, navigation]);

  const { data } = results;
  const openGiftShop = () => navigation.replace('ZuziziroScreen', {});
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t(data ? 'new_year_screen_title' : 'newYearScreenTitle')} />
      {!data && <LoadingView />}
      {data?.status === 'STATUS_FINAL' && <ClosingPage openGiftShop={openGiftShop} />}
      {data && data.status !== 'STATUS_FINAL' && (
        <ResultsPage openGiftShop={openGiftShop} results={data} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: {
    gap: ms(16),
    paddingTop: ms(8),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(16),
  },
  wide: { marginHorizontal: ms(-16) },
  heading: { marginTop: ms(16) },
  crowns: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: ms(8),
    height: ms(40),
    paddingHorizontal: ms(16),
    borderRadius: ms(20),
    backgroundColor: appTheme.colors.primary100,
  },
  picture: { alignSelf: 'center' },
  words: { gap: ms(12) },
  buttons: { gap: ms(12), paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom },
});
