/*
 * Turns the status of a contest, or of the customer in it, into a coloured label. Both exported
 * components pass their code to one shared badge, which takes its colours from a table and its
 * text from the translation of the code itself.
 */
import { StatusLabel } from '@/components/cards/StatusLabel';
import { hasTranslation, useAppTranslation } from '@/localization/i18n';
import type { ColorName } from '@/theme';
import type { DemoContestParticipantStatus, DemoContestStatus } from '../contestsApi';

type Look = [ground: ColorName, text: ColorName];

const looks: Partial<Record<DemoContestStatus | DemoContestParticipantStatus, Look>> = {
  PACS_REGISTRATION: ['eucalyptus100', 'eucalyptus800'],
  PACS_ACTIVE: ['azure100', 'azure800'],
  PACS_ENDED: ['gray400', 'gray700'],
  PACS_RESULTS: ['gray400', 'gray700'],
  PAPS_ACTIVE: ['primary100', 'primary800'],
  PAPS_DISQUALIFIED: ['fireOpal100', 'fireOpal700'],
};

/** A code that has no look has no badge either. */
function ContestBadge({ code }: { code?: keyof typeof looks }) {
  const t = useAppTranslation();
  const look = code && looks[code];
  // The code doubles as the translation key, so a badge needs both a look and a translation.
  // PACS_INVALID, for one, has no look and shows nothing.
  if (!look || !hasTranslation(code)) return null;
  const [ground, color] = look;
  return <StatusLabel text={t(code)} ground={ground} color={color} />;
}

export const ListItemContestStatus = ({ status }: { status?: DemoContestStatus }) => (
  <ContestBadge code={status} />
);

export const ListItemContestUserStatus = ({
  status,
}: {
  status?: DemoContestParticipantStatus;
}) => <ContestBadge code={status} />;
