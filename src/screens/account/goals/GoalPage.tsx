/*
 * Fills StagePage with what the goal pages share: a header of two lines, the second naming the
 * goal, and the "black" theme.
 */
import type { ReactNode } from 'react';
import type { Picture } from '@/app/config/pictures';
import { i18n } from '@/i18n/i18n';
import type { IconName } from '@/ui';
import { RegProgressBar } from '../RegProgressBar';
import { StagePage } from '../StagePage';
import { useEditing } from '../wheels/useEditing';

interface GoalPageProps {
  image: Picture;
  icon: IconName;
  /** Of the goal. */
  name: string;
  /**
   * Counted on the default bar of 25 steps: the 17 of Distance fills three stages and brings the
   * fourth to level 2.
   */
  progress: number;
  children: ReactNode;
  onOK: () => void;
}

/** A page of the wizard that asks for one daily goal. */
export const GoalPage = ({ image, icon, name, progress, children, onOK }: GoalPageProps) => {
  // While editing, progress becomes false, which React draws as nothing.
  const { isEditing } = useEditing();
  return (
    <StagePage
      image={image}
      icon={icon}
      labels={[i18n.t('setDaily'), name]}
      theme="black"
      progress={!isEditing && <RegProgressBar current={progress} />}
      onOK={onOK}
    >
      {children}
    </StagePage>
  );
};
