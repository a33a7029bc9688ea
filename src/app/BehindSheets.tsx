import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { sheetLayer } from '@/components/sheets/sheetLayer';
import { Concealed } from '@/components/system/Concealed';
import { shownCropper } from '@/platform/cropper';
import { richMedia } from '@/platform/richMedia';

/** The screens, which stay drawn behind sheets, the cropper and the pages that pushes bring. */
export const BehindSheets = observer(function BehindSheets({ children }: PropsWithChildren) {
  // A sheet without an element stands in its screen.
  const isBehind =
    !!richMedia.shown || !!shownCropper.open || sheetLayer.open.some(({ element }) => element);
  return <Concealed isBehind={isBehind}>{children}</Concealed>;
});
