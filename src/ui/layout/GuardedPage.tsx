/*
 * Keeps a failure in one page from unmounting the app around it. An error thrown while the
 * children are drawn sets `hasFailed`, gets logged, and swaps the page for a message with one
 * button. As with any React error boundary, errors in event handlers or in later asynchronous work
 * don't pass through here.
 */
import { Component, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { FileLogger } from '@/app/log/FileLogger';
import { i18n } from '@/i18n/i18n';
import { Button } from '../basics/Button';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { SafeAreaView } from './SafeAreaView';

interface GuardedPageProps {
  navigation: { canGoBack: () => boolean; goBack: () => void };
  children: ReactNode;
}

/** A page that fails while it is drawn says so, and offers the way back. It would else take the whole app along. */
export class GuardedPage extends Component<GuardedPageProps, { hasFailed: boolean }> {
  /**
   * React calls this before it draws again, so the next `render` already takes the branch with the
   * message.
   */
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override state = { hasFailed: false };

  override componentDidCatch(failure: Error): void {
    FileLogger.log('A page could not be drawn', failure.stack ?? failure.message);
  }

  override render(): ReactNode {
    const { navigation, children } = this.props;
    if (!this.state.hasFailed) return children;
    // With a page to return to, the button goes back. On the first page it clears `hasFailed`
    // instead, which mounts the children anew; should they fail again, the message returns.
    const canLeave = navigation.canGoBack();
    return (
      <SafeAreaView style={styles.page}>
        <Text style={styles.text}>{i18n.t('UnknowError')}</Text>
        <Button
          title={i18n.t(canLeave ? 'back' : 'refresh')}
          onPress={() => (canLeave ? navigation.goBack() : this.setState({ hasFailed: false }))}
        />
      </SafeAreaView>
    );
  }
}

/** For the `screenLayout` of a navigator. */
export const guarded = ({ navigation, children }: GuardedPageProps) => (
  <GuardedPage navigation={navigation}>{children}</GuardedPage>
);

const { zoom } = mixin;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: zoom(24),
    padding: zoom(30),
    backgroundColor: themes.color.white,
  },
  text: { ...mixin.regularFont(18), lineHeight: mixin.line(18, 24), textAlign: 'center' },
});
