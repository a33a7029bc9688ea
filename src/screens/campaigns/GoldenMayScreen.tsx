/*
 * Opens the shared campaign screen for the goldenMay campaign, on a route without parameters.
 */
import { CampaignScreen } from './CampaignScreen';
import { goldenMay } from './goldenMay';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    GoldenMayScreen: undefined;
  }
}

export const GoldenMayScreen = () => <CampaignScreen campaign={goldenMay} />;
