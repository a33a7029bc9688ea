import type { BackendId } from '@/core/accounts/types';
import { mayRepeat } from '@/core/api/httpClient';
import { httpV1 } from '@/core/api/httpV1';
import { isLastChoice, request } from '@/core/api/request';

export interface DepositBonusActivity {
  /** The bonus can be switched for this exchanger. */
  isAllowed: boolean;
  isActive: boolean;
}

export type DepositBonusSwitch = { gatewayID: BackendId } & Pick<DepositBonusActivity, 'isActive'>;

export const exchangersApi = {
  getDepositBonusActivity: (gatewayID: BackendId) =>
    request(
      httpV1.get<DepositBonusActivity>('/exchangers/v1/deposit-bonus-activity', {
        params: { gatewayID },
      }),
    ),

  switchDepositBonus: (wish: DepositBonusSwitch) =>
    request(
      httpV1.post<Pick<DepositBonusActivity, 'isActive'>>(
        '/exchangers/v1/switch-deposit-bonus',
        wish,
        mayRepeat,
      ),
      isLastChoice(`bonus:${wish.gatewayID}`),
    ),
};
