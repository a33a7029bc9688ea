/*
 * Builds the challenge screen around the participant's status from bonus150Store. Without a model
 * it shows loading or a failure with a retry; with one, the status decides the header picture, the
 * blocks in the panel and whether the start bar is there. The questions and the terms button
 * follow whatever the status. The blocks shown here mostly read the store themselves, so little is
 * passed down apart from the selected day.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { AppStatusBar } from '@/components/system/AppStatusBar';
import { BONUS_150_TERMS_URL } from '@/core/links/appSharedUrls';
import { useArrival } from '@/core/navigation/useArrival';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { openLink } from '@/utils/urls';
import { bonus150Store } from '../Bonus150Store';
import { activeDayIndex } from '../days';
import { Bonus150Results } from '../widget/Bonus150Results';
import { Bonus150Boosters } from './Bonus150Boosters';
import { Bonus150Education } from './Bonus150Education';
import { Bonus150FAQ } from './Bonus150FAQ';
import {
  BONUS_150_CONTENT_TOP_RADIUS,
  Bonus150Header,
  type Bonus150HeaderVariant,
} from './Bonus150Header';
import { Bonus150Intro } from './Bonus150Intro';
import { Bonus150MetaTraderSettings } from './Bonus150MetaTraderSettings';
import { Bonus150RealMoney } from './Bonus150RealMoney';
import { Bonus150TradingDay } from './Bonus150TradingDay';
import { StartBar } from './StartBar';

/**
 * Merges this route into the app's route list for the type checker; undefined means that it takes
 * no parameters.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    Bonus150Screen: undefined;
  }
}

/**
 * Statuses that are absent here, such as STATUS_ACTIVE, and a missing status fall back to the
 * default variant where the header is rendered.
 */
const headers: Partial<Record<string, Bonus150HeaderVariant>> = {
  STATUS_UNREGISTERED: 'unregistered',
  STATUS_DISQUALIFIED: 'disqualified',
};

const findActiveDay = () => activeDayIndex(bonus150Store.days);

/** The trading challenge, from the invitation to the money. */
export const Bonus150Screen = observer(function Bonus150Screen() {
  const t = useAppTranslation();
  const { model, hasFailed } = bonus150Store;
  // Undefined until a tab is pressed. Up to then the selection follows the active day as the store
  // moves on; afterwards the customer's choice stays, even when another day becomes active.
  const [chosenDay, chooseDay] = useState<number>();
  const status = model?.participant?.status;
  const isUnregistered = status === 'STATUS_UNREGISTERED';

  // The programme moves on while the customer trades, reads or withdraws.
  useArrival(bonus150Store.fetchInfo);

  const dark = appTheme.color('textPrimary');
  // Shared by both returns below, so the way back is there during loading and after a failure too.
  const header = (
    <>
      <AppStatusBar backgroundColor={dark} barStyle="light-content" changeOnFocus />
      <AppNavigationHeader
        backgroundColor="textPrimary"
        backIconTint="white"
        title={t('bonus150_title')}
        titleAlign="left"
        titleColor="white"
      />
    </>
  );
  // hasFailed counts only while there is no model. When a later refresh fails, the content already
  // loaded stays on screen.
  if (!model) {
    return (
      <View style={appTheme.mainMasterLayout}>
        {header}
        {hasFailed ? <FailedView onRetry={bonus150Store.fetchInfo} /> : <LoadingView />}
      </View>
    );
  }

  // Returns fragments so that the panel's gap separates the blocks. The order within a case is the
  // order on screen.
  const blocks = () => {
    switch (status) {
      case 'STATUS_UNREGISTERED':
        return <Bonus150Intro />;
      case 'STATUS_ACTIVE':
        // Index 0 is a valid choice, which is why the fallback to the active day uses ?? and not
        // ||.
        return (
          <>
            <Bonus150MetaTraderSettings />
            <Bonus150TradingDay
              onDaySelect={chooseDay}
              selectedDay={chosenDay ?? findActiveDay()}
            />
            <Bonus150Boosters />
            <Bonus150RealMoney />
          </>
        );
      case 'STATUS_ENDED':
        return (
          <>
            <Bonus150Results isDetailsScreen />
            <AppText accessibilityRole="header" fontFamily="f24w500">
              {t('bonus150_education_title')}
            </AppText>
            <Bonus150Education />
            <Bonus150MetaTraderSettings />
            <Bonus150Boosters />
          </>
        );
      case 'STATUS_DISQUALIFIED':
        return (
          <>
            <Bonus150Results isDetailsScreen />
            <Bonus150Education />
          </>
        );
      // A status that is missing or unknown adds no blocks, but the header, questions and terms
      // still appear.
      default:
        return null;
    }
  };

  // StartBar stands outside the ScrollView and so stays in place while the content scrolls.
  // Without it the panel is the lowest element and takes on the padding for the bottom safe area
  // itself.
  return (
    <View style={appTheme.mainMasterLayout}>
      {header}
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <Bonus150Header variant={headers[status ?? ''] ?? 'default'} />
        <View style={[styles.panel, !isUnregistered && styles.lowest]}>
          {blocks()}
          <Bonus150FAQ isFirstOpen={isUnregistered} />
          <PrimaryButton
            onPress={() => openLink(BONUS_150_TERMS_URL)}
            title={t('bonus150_terms')}
            type="secondary"
          />
        </View>
      </ScrollView>
      {isUnregistered && <StartBar />}
    </View>
  );
});

/**
 * The negative margin pulls the panel over the header by exactly its corner radius, so the dark
 * header shows behind the rounded corners. Header and panel must keep using the same constant, or
 * a gap or a covered picture results.
 */
const styles = StyleSheet.create({
  panel: {
    marginTop: -BONUS_150_CONTENT_TOP_RADIUS,
    paddingTop: ms(24),
    paddingHorizontal: ms(16),
    paddingBottom: ms(16),
    gap: ms(32),
    borderTopStartRadius: BONUS_150_CONTENT_TOP_RADIUS,
    borderTopEndRadius: BONUS_150_CONTENT_TOP_RADIUS,
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
  lowest: { paddingBottom: sizes.safeAreaBottom + ms(16) },
});
