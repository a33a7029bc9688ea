import { Platform, type ViewProps } from 'react-native';

/** Tells a screen reader whether a step is the one that the customer is on. */
export const currentStep = (isCurrent: boolean): ViewProps =>
  Platform.OS === 'web'
    ? ({ 'aria-current': isCurrent ? 'step' : undefined } as ViewProps)
    : { accessible: true, 'aria-selected': isCurrent };
