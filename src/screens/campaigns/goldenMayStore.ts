import { customerStore } from '@/core/session/signOut';
import { CampaignStore } from './CampaignStore';
import { goldenMayApi } from './campaignApi';

export const goldenMayStore = customerStore(new CampaignStore(goldenMayApi, 'GoldenMayStore'));
