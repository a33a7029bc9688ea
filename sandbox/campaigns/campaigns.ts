/** Phases of everything that the broker runs for a while. Home banners follow them. */
export interface Campaigns {
  depositBonus: 'off' | 'active';
  registrationBonus: 'off' | 'active';
  partnerContest: 'off' | 'active';
  anniversaryContest: 'off' | 'active';
  /** Running, it is told by the card that everybody gets. */
  yearResults: 'off' | 'active' | 'platinum' | 'silver' | 'newcomer' | 'over';
  newYear: 'off' | 'active' | 'ended' | 'results';
  anniversary: 'off' | 'active' | 'ended' | 'results';
  ramadan: 'off' | 'active' | 'ended';
}

export const campaignPhases: { [Name in keyof Campaigns]: Campaigns[Name][] } = {
  depositBonus: ['off', 'active'],
  registrationBonus: ['off', 'active'],
  partnerContest: ['off', 'active'],
  anniversaryContest: ['off', 'active'],
  yearResults: ['off', 'active', 'platinum', 'silver', 'newcomer', 'over'],
  newYear: ['off', 'active', 'ended', 'results'],
  anniversary: ['off', 'active', 'ended', 'results'],
  ramadan: ['off', 'active', 'ended'],
};

export const initialCampaigns: Campaigns = {
  depositBonus: 'active',
  registrationBonus: 'off',
  partnerContest: 'active',
  anniversaryContest: 'off',
  yearResults: 'off',
  newYear: 'off',
  anniversary: 'off',
  ramadan: 'off',
};
