/*
 * Shows two pressable counters for the screen's header, one for likes and one for favourites.
 * State and number come from the store's counter, which puts the customer's latest press before
 * the loaded model, so a press can show before the backend has answered. The presses go back to
 * the store, which sends them on.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { type IconName, IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, ms } from '@/theme';
import { type StrategyDetailStore, showLikeNotAllowed } from './StrategyDetailStore';

/** Likes and favourites, which a press joins or leaves. */
export const StrategyDetailHeaderRight = observer(function StrategyDetailHeaderRight({
  store,
}: {
  store: StrategyDetailStore;
}) {
  const t = useAppTranslation();
  // Without a subscription, or after the backend has refused a like, a press on likes only shows a
  // warning and sends nothing. Favourites have no such condition.
  const { fullModel, isAllowToLike } = store;
  if (!fullModel) return null;
  // Kept in a constant because the icon depends on isOn too. Spreading it below hands over isOn
  // and count together, so colour and number stem from the same reading.
  const likes = store.counter(fullModel, 'likes');
  return (
    <View style={styles.row}>
      <Counter
        name={t('likes')}
        icon={likes.isOn ? 'ic_hand_thumb_up_filled' : 'ic_hand_thumb_up'}
        color="azure400"
        {...likes}
        onPress={isAllowToLike ? store.toggleLike : showLikeNotAllowed}
      />
      <Counter
        name={t('favourites')}
        icon="ic_strategy_action_not_favorite"
        color="primary500"
        {...store.counter(fullModel, 'favorites')}
        onPress={store.toggleFavorite}
      />
    </View>
  );
});

interface CounterProps {
  name: string;
  icon: IconName;
  isOn: boolean;
  /** While it is on. */
  color: ColorName;
  count: number;
  /**
   * Called without its store, so a store method given here must be bound, which autoBind does in
   * StrategyDetailStore.
   */
  onPress: () => void;
}

function Counter({ name, icon, isOn, color, count, onPress }: CounterProps) {
  // Text and icon share this colour: white on the counter's own colour, grey on the grey
  // background when it is off.
  const content = isOn ? 'white' : 'gray500';
  return (
    <AppTouchable
      accessibilityLabel={`${name}: ${count}`}
      accessibilityRole="checkbox"
      aria-checked={isOn}
      hitSlop={ms(4)}
      onPress={onPress}
      style={[styles.counter, { backgroundColor: appTheme.color(isOn ? color : 'gray300') }]}
    >
      <IconView icon={icon} size={ms(20)} color={appTheme.color(content)} />
      <AppText color={content} fontFamily="f14w500">
        {count}
      </AppText>
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: ms(8) },
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(4),
    height: ms(32),
    paddingHorizontal: ms(10),
    borderRadius: ms(16),
  },
});
