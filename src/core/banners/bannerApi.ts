import { mayRepeat } from '@/core/api/httpClient';
import { httpV1 } from '@/core/api/httpV1';
import { request } from '@/core/api/request';
import type { ItemsAnswer } from '@/core/api/types';

type ContentParams = Partial<Record<string, string | number>>;

/** Switches a promotion on for as long as the backend sends it. */
export interface ContentKitBanner {
  name: string;
  params?: ContentParams;
  canBeClosed?: boolean;
}

/** An empty name: there is nothing to show. */
export interface ContentKitPopup {
  name?: string;
  params?: ContentParams;
}

export const bannerApi = {
  fetchContestKitBanners: () =>
    request(httpV1.get<ItemsAnswer<ContentKitBanner>>('/contentkit/v1/banners')),
  bannerHide: (name: string) =>
    request(httpV1.patch('/banners/v1/banner/hide', { name }, mayRepeat)),
  fetchBonusPopup: () => request(httpV1.get<ContentKitPopup>('/contentkit/v1/popup')),
  hidePopup: (name: string) =>
    request(httpV1.patch('/contentkit/v1/popup/hide', { name }, mayRepeat)),
};
