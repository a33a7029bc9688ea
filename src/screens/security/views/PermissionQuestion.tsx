import type { ReactNode } from 'react';
import { FittingPicture } from '@/icons/FittingPicture';
import type { IconName } from '@/icons/IconView';
import { AuthScreen } from '@/screens/auth/views/AuthScreen';
import { AppText } from '@/theme';

interface PermissionQuestionProps {
  title: string;
  description: string;
  illustration: IconName;
  /** The buttons. */
  children: ReactNode;
}

/** One question a screen: what for, a picture, the answers. */
export function PermissionQuestion({
  title,
  description,
  illustration,
  children,
}: PermissionQuestionProps) {
  return (
    <AuthScreen title={title} hideBack footer={children}>
      <AppText color="gray600">{description}</AppText>
      <FittingPicture icon={illustration} />
    </AuthScreen>
  );
}
