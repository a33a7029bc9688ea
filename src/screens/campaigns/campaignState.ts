import type { CampaignInfo } from './records';

export type CampaignState =
  | 'STATE_NOT_VALID'
  | 'STATE_ACTIVE_NOT_PARTICIPANT'
  | 'STATE_ACTIVE_PARTICIPANT_NOT_PARTNER'
  | 'STATE_ACTIVE_PARTICIPANT_PARTNER'
  | 'STATE_ACTIVE_PARTICIPANT_DISQUALIFICATION'
  | 'STATE_RAFFLE_ONLINE_PARTICIPANT'
  | 'STATE_RAFFLE_ONLINE_NOT_PARTICIPANT'
  | 'STATE_RAFFLE_WAITING_PARTICIPANT'
  | 'STATE_RAFFLE_WAITING_NOT_PARTICIPANT'
  | 'STATE_ENDED_WINNER_NOT_PARTNER'
  | 'STATE_ENDED_WINNER_PARTNER'
  | 'STATE_ENDED_NOT_WINNER_NOT_PARTNER'
  | 'STATE_ENDED_NOT_WINNER_PARTNER'
  | 'STATE_ENDED_NOT_PARTICIPANT';

/** Where the campaign and the customer in it are: it decides what the campaign's screen shows. */
export function campaignStateOf({ promo, participant }: CampaignInfo = {}): CampaignState {
  if (!promo || !participant) return 'STATE_NOT_VALID';
  if (participant.status === 'STATUS_DISQUALIFIED') {
    return 'STATE_ACTIVE_PARTICIPANT_DISQUALIFICATION';
  }
  const isIn = participant.status === 'STATUS_ACTIVE';
  if (!isIn && participant.status !== 'STATUS_UNREGISTERED') return 'STATE_NOT_VALID';
  const partner = participant.statistics?.tickets?.asPartner ? 'PARTNER' : 'NOT_PARTNER';
  switch (promo.status) {
    case 'STATUS_ACTIVE':
      return isIn ? `STATE_ACTIVE_PARTICIPANT_${partner}` : 'STATE_ACTIVE_NOT_PARTICIPANT';
    case 'STATUS_ENDED': {
      const raffle = promo.raffleLink ? 'ONLINE' : 'WAITING';
      return `STATE_RAFFLE_${raffle}_${isIn ? 'PARTICIPANT' : 'NOT_PARTICIPANT'}`;
    }
    case 'STATUS_RESULTS': {
      if (!isIn) return 'STATE_ENDED_NOT_PARTICIPANT';
      const hasWon = (participant.results?.prizes ?? []).length > 0;
      return `STATE_ENDED_${hasWon ? 'WINNER' : 'NOT_WINNER'}_${partner}`;
    }
    default:
      return 'STATE_NOT_VALID';
  }
}
