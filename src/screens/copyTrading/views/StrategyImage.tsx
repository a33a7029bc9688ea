import { StyleSheet, View } from 'react-native';
import { BackendPicture } from '@/components/pictures/BackendPicture';
import { IconView } from '@/icons/IconView';
import { appTheme, ms } from '@/theme';

interface StrategyImageProps {
  link?: string;
  /** Any award brings a trophy. */
  achievement?: string;
  size?: number;
}

/** A strategy's picture; a grey disc until it is there. */
export function StrategyImage({ link, achievement, size = ms(40) }: StrategyImageProps) {
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      <BackendPicture
        address={link}
        contentFit="contain"
        style={[styles.picture, { borderRadius: size / 2 }]}
      />
      {achievement && (
        <View style={styles.award}>
          <IconView icon="ic_trophy" size={ms(8)} color={appTheme.colors.eucalyptus600} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%', backgroundColor: appTheme.colors.gray400 },
  award: {
    position: 'absolute',
    bottom: -ms(1),
    end: -ms(1),
    width: ms(16),
    height: ms(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(8),
    borderWidth: 1,
    borderColor: appTheme.colors.gray100,
    backgroundColor: appTheme.colors.eucalyptus100,
  },
});
