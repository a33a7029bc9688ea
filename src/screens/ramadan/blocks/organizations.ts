import type { IconName } from '@/icons/IconView';
import type { TranslationKey } from '@/localization/i18n';

interface Organization {
  icon: IconName;
  name: TranslationKey;
  description: TranslationKey;
}

/** Whom the campaign collects for. */
export const organizations: Organization[] = [
  {
    icon: 'nour_fe',
    name: 'charityOrganization1Title',
    description: 'charityOrganization1Description',
  },
  {
    icon: 'ya_ya',
    name: 'charityOrganization2Title',
    description: 'charityOrganization2Description',
  },
  {
    icon: 'kanker',
    name: 'charityOrganization3Title',
    description: 'charityOrganization3Description',
  },
];
