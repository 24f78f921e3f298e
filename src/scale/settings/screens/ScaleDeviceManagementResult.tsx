import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { BorderedButton } from '@/scale/setup/BorderedButton';
import { Line, SetupPage } from '@/scale/setup/SetupPage';
import { useParams } from '@/screens/shared/useParams';
import { Icon, mixin, NavigationButtons } from '@/ui';
import { ScalePicture } from '../pieces';

interface Result {
  title: string;
  smallTitle: string;
  success: boolean;
}

/** How a change went. After a success the page that made it closes too. */
export function ScaleDeviceManagementResult() {
  const navigation = useNavigation();
  const { title = '', smallTitle, success } = useParams<Result>();
  const back = (pages: number) => () => {
    if (navigation.isFocused()) navigation.dispatch(StackActions.pop(pages));
  };
  return (
    <SetupPage
      title={title}
      buttons={
        success ? (
          <NavigationButtons confirm onOK={back(2)} />
        ) : (
          <BorderedButton title={i18n.t('Try_again')} onPress={back(1)} />
        )
      }
    >
      <View style={styles.outcome}>
        <Line bold>{smallTitle}</Line>
        <Icon
          name={success ? 'ioniconCheckmarkNoCircle' : 'ioniconCloseCircleOutline'}
          color={success ? '#448934' : '#d02423'}
          size={zoom(72)}
        />
      </View>
      <ScalePicture size={zoom(240)} />
    </SetupPage>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({ outcome: { alignItems: 'center', gap: zoom(12) } });
