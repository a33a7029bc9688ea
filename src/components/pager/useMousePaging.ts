import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Phones have no mouse. */
export function useMousePaging(_scroll: RefObject<ScrollView | null>, _pageWidth: number) {}
