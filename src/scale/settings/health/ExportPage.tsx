import { Image } from 'expo-image';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { requireModule } from '@/app/calls/missingModules';
import type { Picture } from '@/app/config/pictures';
import { Line } from '@/scale/setup/SetupPage';
import { globalStyles, mixin, NavigationButtons, SafeAreaView } from '@/ui';

interface ExportPageProps {
  /** The host app's module that reaches the platform. */
  module: 'HealthKitModule' | 'HealthProviderModule';
  logo: Picture;
  text: string;
  onBack: () => void;
  onOK: () => void;
}

/** The choice of what a health platform is given. */
export function ExportPage({
  module,
  logo,
  text,
  onBack,
  onOK,
  children,
}: PropsWithChildren<ExportPageProps>) {
  const confirm = () => requireModule(module) && onOK();
  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      <ScrollView contentContainerStyle={styles.middle}>
        <Image source={logo} contentFit="contain" style={styles.logo} />
        <Line>{text}</Line>
        <View>{children}</View>
      </ScrollView>
      <NavigationButtons prev confirm style={styles.buttons} onCancel={onBack} onOK={confirm} />
    </SafeAreaView>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', gap: zoom(20), padding: zoom(28) },
  logo: { width: zoom(150), height: zoom(150), alignSelf: 'center' },
  buttons: { marginTop: zoom(6), marginBottom: zoom(20) },
});
