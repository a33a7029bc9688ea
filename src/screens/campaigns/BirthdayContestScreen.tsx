import { PointsBlock } from './blocks/PointsBlock';
import { CampaignScreen } from './CampaignScreen';
import { newYear } from './newYear';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    BirthdayContestScreen: undefined;
  }
}

/** The New Year campaign, with the way into its tree game. */
export const BirthdayContestScreen = () => (
  <CampaignScreen campaign={newYear} isStateNamed>
    <PointsBlock />
  </CampaignScreen>
);
