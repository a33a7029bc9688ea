import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { noteChange } from './changes';

/** For a screen that leads to somebody else's page: whoever leaves it may have traded or paid there. */
export const useOutside = () => useFocusEffect(useCallback(() => noteChange, []));
