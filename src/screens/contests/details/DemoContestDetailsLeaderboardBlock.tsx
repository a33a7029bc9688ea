/*
 * Draws the contest's leaderboard as a list of rows, with the customer's own row set apart when
 * the list lacks it. The block takes the rows, the contest's type and the customer's standing from
 * the store and passes what a row needs down to RowItem, which uses Amount for the money columns.
 * It keeps no state of its own; as an observer it redraws when the store's data changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MedalPlace } from '@/components/pictures/MedalPlace';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { ContestPicture } from '../ContestPicture';
import type { DemoContestLeaderboardRow, DemoContestType } from '../contestsApi';
import type { ContestDetailsStore } from './ContestDetailsStore';

interface RowItemProps {
  item: DemoContestLeaderboardRow;
  /**
   * Given beside the item because the separate row is the customer's by definition, whatever its
   * own flag says.
   */
  isYou: boolean;
  /** The customer's row below the list. */
  isSeparate?: boolean;
  /**
   * Leaves out the rule below the row. The separate row counts as last too, since it stands alone.
   */
  isLast: boolean;
  /**
   * Matters to the medal only, so the separate row, which shows a plain number, makes no use of
   * it.
   */
  contestType?: DemoContestType;
}

/**
 * Takes an equal share of its line, so a single amount fills the width and two split it in half.
 */
function Amount({ title, value }: { title: string; value: string }) {
  return (
    <View style={styles.column}>
      <AppText>{title}</AppText>
      <AppText color="eucalyptus700" fontFamily="f14w500">
        {value}
      </AppText>
    </View>
  );
}

/**
 * The bonus column tells a missing value from an empty one: undefined leaves the column out, an
 * empty text shows "-", and "$50" shows as it is. Testing for null rather than truthiness keeps
 * that difference.
 */
function RowItem({ item, isYou, isSeparate, isLast, contestType }: RowItemProps) {
  const t = useAppTranslation();
  const { place, name, country, prizeDisplay, teamPrizeDisplay, equityDisplay, team } = item;
  return (
    <View style={[styles.row, isYou && styles.yours, !isLast && styles.ruled]}>
      {isSeparate ? (
        <View style={styles.badge}>
          <AppText color="gray700">{place}</AppText>
        </View>
      ) : (
        <MedalPlace isRegular={contestType === 'PACT_REGULAR'} place={place} size={ms(32)} />
      )}
      <View style={styles.content}>
        <View>
          <AppText fontFamily="f14w500" numberOfLines={1}>
            {isYou ? t('you') : name}
          </AppText>
          {!!country && (
            <AppText color="gray600" fontFamily="f12w400">
              {country}
            </AppText>
          )}
        </View>
        <View style={styles.columns}>
          <Amount title={t('prizeMoney')} value={prizeDisplay} />
          {teamPrizeDisplay != null && (
            <Amount title={t('bonus')} value={teamPrizeDisplay || '-'} />
          )}
        </View>
        <View style={styles.columns}>
          <View style={styles.column}>
            <AppText color="gray600">{t('equity')}</AppText>
            <AppText>{equityDisplay}</AppText>
          </View>
          {team && (
            <View style={styles.column}>
              <AppText color="gray600">{t('team')}</AppText>
              <View style={styles.team}>
                <ContestPicture picture={team.icon} style={styles.teamIcon} />
                <AppText numberOfLines={2} style={styles.teamName}>
                  {team.name}
                </AppText>
              </View>
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

/** The rows as the backend orders them, and the customer's own below when it is not among them. */
export const DemoContestDetailsLeaderboardBlock = observer(
  function DemoContestDetailsLeaderboardBlock({ store }: { store: ContestDetailsStore }) {
    // The hook stands above the early return, so it runs on every render, as React requires.
    const t = useAppTranslation();
    // The defaults cover both a contest that hasn't loaded and a leaderboard without items, so the
    // length check below never meets undefined.
    const { items = [], current } = store.fullModel?.leaderboard ?? {};
    // Shown to whoever can still join, to participants while the contest runs and to participants
    // once results are out. It stays hidden from a participant waiting for the start, from the
    // disqualified, and from everybody while the status is PACS_ENDED.
    const isShown = store.canJoin || store.activeParticipant() || store.resultsParticipant();
    if (!isShown || items.length === 0) return null;
    // Goes by the flag and not by comparing places. With ten rows, none flagged, and current at
    // place 57, the ten come first, then the divider, then 57 in a plain badge. If one of the ten
    // is flagged, current is ignored and the customer doesn't appear twice.
    const isListed = items.some(({ isYou }) => isYou);
    // Rows are keyed by position, so after a refresh a row's component is reused for whoever now
    // stands there.
    return (
      <View style={styles.section}>
        <AppText accessibilityRole="header" fontFamily="f22w500" textAlign="center">
          {t('leaderboard')}
        </AppText>
        <View style={styles.list}>
          {items.map((item, index) => (
            <RowItem
              key={index}
              contestType={store.type}
              isLast={index === items.length - 1}
              isYou={item.isYou}
              item={item}
            />
          ))}
        </View>
        {!isListed && current && (
          <>
            <View style={styles.divider}>
              <IconView icon="ic_arrow_long_up" color={appTheme.colors.primary700} />
              <AppText color="primary700" fontFamily="f14w500">
                {t('topTraders')}
              </AppText>
              <IconView icon="ic_arrow_long_up" color={appTheme.colors.primary700} />
            </View>
            <View style={styles.own}>
              <RowItem contestType={store.type} isLast isSeparate isYou item={current} />
            </View>
          </>
        )}
      </View>
    );
  },
);

/**
 * The badge is at least as wide as a medal, ms(32), so the text beside it starts at the same
 * distance, and it can grow for long numbers. Hidden overflow makes the rows' backgrounds follow
 * the rounded corners.
 */
const styles = StyleSheet.create({
  section: { gap: ms(16) },
  list: {
    borderWidth: ms(1),
    borderColor: appTheme.colors.gray300,
    borderRadius: ms(8),
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', gap: ms(12), padding: ms(12) },
  yours: { backgroundColor: appTheme.colors.textPrimaryInverse },
  ruled: { borderBottomWidth: ms(1), borderColor: appTheme.colors.textPrimaryInverse },
  badge: { minWidth: ms(32), height: ms(32), alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1, gap: ms(8) },
  columns: { flexDirection: 'row', gap: ms(8) },
  column: { flex: 1 },
  team: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  teamIcon: { width: ms(32), height: ms(32), borderRadius: ms(16) },
  teamName: { flexShrink: 1 },
  divider: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: ms(8) },
  own: { borderRadius: ms(8), overflow: 'hidden' },
});
