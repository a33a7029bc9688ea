import { observer } from 'mobx-react-lite';
import { lazy, Suspense } from 'react';
import { ErrorBoundary } from '@/components/system/ErrorBoundary';
import { onSignOut } from '@/core/session/signOut';
import { shownCropper } from '@/platform/cropper';

const CropperView = lazy(() =>
  import('./CropperView').then((module) => ({ default: module.CropperView })),
);

// The picture belongs to the customer who chose it.
onSignOut(() => shownCropper.open?.close());

/** Stands once above everything and shows the picture that waits to be cropped. */
export const CropperHost = observer(function CropperHost() {
  const picture = shownCropper.open;
  return picture ? (
    // Without the cropper the picture is taken as it is.
    <ErrorBoundary key={picture.uri} onError={() => picture.close()}>
      <Suspense fallback={null}>
        <CropperView {...picture} />
      </Suspense>
    </ErrorBoundary>
  ) : null;
});
