import { useAppNavigation } from '@/core/navigation/navigation';
import { HeaderButton } from './HeaderButton';

/** Partner area and profile. */
export function ProfileHeaderButton() {
  const navigation = useAppNavigation();
  return (
    <>
      <HeaderButton icon="ic_icon_ia_area" onPress={() => navigation.navigate('IbAreaScreen')} />
      <HeaderButton icon="ic_profile" onPress={() => navigation.navigate('ProfileScreen')} />
    </>
  );
}
