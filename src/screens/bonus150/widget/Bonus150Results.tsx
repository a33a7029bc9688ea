/*
 * Chooses the card by the participant's status in bonus150Store and wraps it in the shared shell
 * where one is needed. The same component serves the home tab and the details screen;
 * isDetailsScreen is passed on to the shell, which then drops its frame. A missing or unlisted
 * status renders nothing.
 */
import { observer } from 'mobx-react-lite';
import { useAppTranslation } from '@/localization/i18n';
import { bonus150Store } from '../Bonus150Store';
import { Bonus150EndedStateContent } from '../result/Bonus150EndedStateContent';
import { Bonus150ActiveContent } from './Bonus150ActiveContent';
import { Bonus150DisqualifiedContent } from './Bonus150DisqualifiedContent';
import { Bonus150UnregisteredContent } from './Bonus150UnregisteredContent';
import { Bonus150WidgetShell, WidgetCard } from './WidgetParts';

interface Bonus150ResultsProps {
  /** On the programme's own screen. */
  isDetailsScreen?: boolean;
  onPress?: () => void;
  /** Offered once nothing is left to do. */
  onClosePress?: () => void;
}

/**
 * Result statuses in which the ended card may be closed. With another status, or none (which
 * becomes '' and is not in the list), onClosePress is withheld and the shell shows no close
 * button.
 */
const finished = ['STATUS_NO_FUNDS', 'STATUS_YES_FUNDS_YES_WHEEL_CHOICE_MONEY_TRANSFERRED'];

/** The card for the customer's place in the programme. */
export const Bonus150Results = observer(function Bonus150Results({
  isDetailsScreen = false,
  onPress,
  onClosePress,
}: Bonus150ResultsProps) {
  const t = useAppTranslation();
  const { model, results } = bonus150Store;
  const frame = { isDetailsScreen, onPress };
  switch (model?.participant?.status) {
    case 'STATUS_UNREGISTERED':
      return <Bonus150UnregisteredContent />;
    case 'STATUS_ACTIVE':
      return (
        <Bonus150WidgetShell
          {...frame}
          status={t('bonus150_widget_status_active')}
          statusColor="eucalyptus500"
        >
          <Bonus150ActiveContent />
        </Bonus150WidgetShell>
      );
    // On the details screen the message stands alone, without shell, card or picture. Elsewhere it
    // can be closed at once, with no check of the results.
    case 'STATUS_DISQUALIFIED':
      if (isDetailsScreen) return <Bonus150DisqualifiedContent hasPicture={false} />;
      return (
        <Bonus150WidgetShell {...frame} onClosePress={onClosePress}>
          <WidgetCard>
            <Bonus150DisqualifiedContent hasPicture />
          </WidgetCard>
        </Bonus150WidgetShell>
      );
    case 'STATUS_ENDED':
      // The participant can already be ended while the results are still absent; nothing is drawn
      // until the store has them.
      if (!results) return null;
      return (
        <Bonus150WidgetShell
          {...frame}
          onClosePress={finished.includes(results.status ?? '') ? onClosePress : undefined}
          status={t('bonus150_widget_status_ended')}
          statusColor="fireOpal500"
        >
          <Bonus150EndedStateContent results={results} />
        </Bonus150WidgetShell>
      );
    default:
      return null;
  }
});
