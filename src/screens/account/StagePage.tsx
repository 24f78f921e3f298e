import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import type { Picture } from '@/app/config/pictures';
import { StatusBar } from '@/platform/views/StatusBar';
import { NavigationButtons, themes, type IconName } from '@/ui';
import { OnboardingContainer } from './OnboardingContainer';
import { OnboardingHeader } from './OnboardingHeader';
import { stage3Styles as styles } from './onboardingStyles';

interface StagePageProps {
  icon: IconName;
  labels?: readonly string[];
  /** That of the header. */
  theme?: string;
  image?: Picture;
  /** What it shows lies at its bottom. */
  isLow?: boolean;
  /** The content has fields: while the keyboard is there, it has the page for itself. */
  hasFields?: boolean;
  /** Something lies over the header. */
  isCovered?: boolean;
  children: ReactNode;
  /** The sign of the button that goes on. */
  goesOn?: 'next' | 'confirm';
  onOK?: () => void;
  /** Over the buttons. */
  aside?: ReactNode;
  progress?: ReactNode;
}

/** A page that asks for one thing: header, content, the way back and on, and how far the sign-up has come. */
export function StagePage({ goesOn = 'confirm', hasFields = false, ...props }: StagePageProps) {
  const navigation = useNavigation();
  const [compact, setCompact] = useState(false);
  const { icon, labels, theme } = props;
  const isDark = theme === 'white';
  const isFocused = useIsFocused();
  return (
    <OnboardingContainer
      image={props.image}
      isDark={isDark}
      isLow={props.isLow}
      onToggle={hasFields ? setCompact : undefined}
    >
      {isDark && isFocused && <StatusBar barStyle="light-content" />}
      {!compact && (
        <OnboardingHeader
          icon={icon}
          labels={labels}
          theme={theme}
          style={[styles.topContainer, props.isCovered && { opacity: 0 }]}
        />
      )}
      <View
        style={[
          compact ? styles.zipContentContainer : styles.contentContainer,
          props.isLow && styles.overPicture,
        ]}
      >
        {props.children}
      </View>
      {!compact && (
        <View style={styles.bottomContainer}>
          {props.aside}
          <NavigationButtons
            prev
            next={goesOn === 'next'}
            confirm={goesOn === 'confirm'}
            color={isDark ? themes.color.white : undefined}
            style={styles.navigationButtonWrap}
            onCancel={() => navigation.goBack()}
            onOK={props.onOK}
          />
          {props.progress}
        </View>
      )}
    </OnboardingContainer>
  );
}
