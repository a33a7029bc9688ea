/*
 * Offers the contests card to the home screen as a widget.
 */
import type { HomeWidget } from '@/core/home/places';
import { AllContestWidget } from './AllContestWidget';

export const allContestsWidget = (): HomeWidget => ({ render: () => <AllContestWidget /> });
