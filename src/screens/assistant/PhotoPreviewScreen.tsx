import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { AppPager } from '@/components/pager/AppPager';
import { BackendPicture } from '@/components/pictures/BackendPicture';
import { AppStatusBar } from '@/components/system/AppStatusBar';
import { useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms, sizes } from '@/theme';
import { ZoomView } from './ZoomView';

export interface PreviewPhoto {
  url: string;
  /** Width by height; absent where nobody knows it. */
  aspect: number | null;
}

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    PhotoPreviewScreen: { photos: PreviewPhoto[]; startIndex: number };
  }
}

interface MainImageViewProps extends PreviewPhoto {
  label: string;
  onZoom: (isZoomed: boolean) => void;
}

function MainImageView({ url, aspect, label, onZoom }: MainImageViewProps) {
  const { height: windowHeight } = useWindowDimensions();
  const height =
    windowHeight -
    sizes.headerHeight -
    sizes.safeAreaTop -
    ms(46) -
    (sizes.safeAreaBottom + ms(32));
  return (
    <ZoomView onZoom={onZoom}>
      <View style={[styles.frame, { height }]}>
        <BackendPicture
          accessibilityLabel={label}
          address={url}
          contentFit="contain"
          style={{ width: sizes.screenWidth - ms(48), aspectRatio: aspect ?? 1, maxHeight: height }}
        />
      </View>
    </ZoomView>
  );
}

/** The photos of one question, one a page. */
export function PhotoPreviewScreen() {
  const t = useAppTranslation();
  const { photos, startIndex } = useRouteParams<'PhotoPreviewScreen'>();
  const [index, setIndex] = useState(startIndex);
  const [isZoomed, setZoomed] = useState(false);
  const { black } = appTheme.colors;
  return (
    <View style={[appTheme.masterLayout, { backgroundColor: black }]}>
      <AppStatusBar barStyle="light-content" backgroundColor={black} />
      <AppNavigationHeader backgroundColor="black" backIconTint="white" />
      <AppPager index={index} onIndexChange={setIndex} isHeld={isZoomed}>
        {photos.map((photo, place) => (
          <MainImageView
            key={photo.url}
            {...photo}
            label={`${t('photo')} ${place + 1}`}
            onZoom={setZoomed}
          />
        ))}
      </AppPager>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', marginTop: 10 },
});
