import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { HomeHeaderRightButtons } from '@/components/headers/HomeHeaderRightButtons';
import { NavigationHeaderIconButton } from '@/components/headers/NavigationHeaderIconButton';
import { type AppNavigation, AppNavigationContext } from '@/core/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { Sample, Samples } from './Samples';
