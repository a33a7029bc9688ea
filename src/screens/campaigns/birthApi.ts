import { mayRepeat } from '@/core/api/httpClient';
import { httpV1 } from '@/core/api/httpV1';
import type { OrderHeaders } from '@/core/api/OrderKey';
import { request } from '@/core/api/request';
import { upload } from '@/core/api/upload';
import { createCampaignApi } from './campaignApi';
import type { ChristmasTreeType, GameInfo, OrnamentStoreLevel, TopTree, TreeToy } from './records';

const game = '/newyear2026/v1/game';

/** The New Year campaign, with its tree game. */
export const birthApi = {
  ...createCampaignApi('newyear2026'),

  fetchGameInfo: () => request(httpV1.get<GameInfo>(`${game}/info`)),

  joinGame: (christmasTreeType: ChristmasTreeType, headers?: OrderHeaders) =>
    request(httpV1.post(`${game}/join`, { christmasTreeType }, { headers })),

  fetchStore: () => request(httpV1.get<{ levels: OrnamentStoreLevel[] }>(`${game}/store`)),

  buyToy: (toyType: string, headers?: OrderHeaders) =>
    request(httpV1.post(`${game}/toy/buy`, { toyType }, { headers })),

  upgrade: (headers?: OrderHeaders) =>
    request(httpV1.post(`${game}/level/upgrade`, undefined, { headers })),

  topTrees: () => request(httpV1.get<{ christmasTrees: TopTree[] }>(`${game}/christmas-trees/top`)),

  /** The whole tree as it is now. */
  saveTree: (toys: TreeToy[]) =>
    request(httpV1.post(`${game}/christmas-tree`, { toys }, mayRepeat)),

  /** Puts a picture of the tree on a public page. */
  shareTree: (uri: string) =>
    request(
      upload<{ shareURL: string }>('/newyear2026-files/v1/game/christmas-tree/share', {
        name: 'tree.jpg',
        uri,
        type: 'image/jpeg',
      }),
    ),
};
