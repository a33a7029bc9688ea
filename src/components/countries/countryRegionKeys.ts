import { Platform } from 'react-native';
import type { TranslationKey } from '@/localization/i18n';
import { AppModuleManager } from '@/platform/AppModuleManager';

/** The store that an Android build is published in; other systems have none. */
export function resolveAndroidStoreTarget(platform: string, target?: string) {
  if (platform !== 'android') return undefined;
  return target === 'huawei' ? 'huawei' : 'google';
}

export const androidStoreTarget = resolveAndroidStoreTarget(
  Platform.OS,
  AppModuleManager.storeTarget,
);
export const isHuaweiBuild = androidStoreTarget === 'huawei';

type CountryKeys = Record<'country' | 'selectCountry' | 'profileSelectCountry', TranslationKey>;

/** AppGallery wants "country/region" wherever the other builds say "country". */
export function getCountryRegionKeys(isHuawei: boolean): CountryKeys {
  return isHuawei
    ? {
        country: 'profileCountryRegion',
        selectCountry: 'selectCountryRegion',
        profileSelectCountry: 'selectCountryRegion',
      }
    : {
        country: 'profileCountry',
        selectCountry: 'selectCountry',
        profileSelectCountry: 'profileSelectCountry',
      };
}

export const countryRegionKeys = getCountryRegionKeys(isHuaweiBuild);
