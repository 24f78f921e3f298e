import { Image } from 'expo-image';
import { ActivityIndicator, FlatList, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { NONE, weightWord } from '@/scale/dashboard/figures';
import { scaleImages } from '@/scale/dashboard/scaleImages';
import { useUnits } from '@/scale/dashboard/useUnits';
import { ValueLabel } from '@/scale/dashboard/ValueLabel';
import { BackAndOn, Line } from '@/scale/setup/SetupPage';
import { globalStyles, mixin, SafeAreaView, textStyles, themes, Touchable } from '@/ui';
import { Badge } from '../members/MemberCircle';
import { initialsOf } from '../members/membership';
import { UnknownMeasurementCell } from './UnknownMeasurementCell';
import { useRecognition } from './useRecognition';
import { useUnknownMeasurements } from './useUnknownMeasurements';

/** Weigh-ins at which the scale didn't know who stood on it: to be claimed or deleted. */
export function ScaleUnknownMeasurementPage() {
  const pseudonym = useSelector(({ iot }: RootState) => iot.tarvel.extraProfile.pseudonym);
  const unit = weightWord(useUnits().weight);
  const { list, ticked, isLoading, toggle, takeUnknownMeasurements, onDeleteById } =
    useUnknownMeasurements();
  const [recognitionCard, onUpdateUser] = useRecognition();
  return (
    <View style={globalStyles.fullContainer}>
      <SafeAreaView style={globalStyles.fullContainer}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            {i18n.t('unknow_measurement')}
          </Text>
          <Touchable accessibilityLabel={i18n.t('user_recognition')} onPress={onUpdateUser}>
            <Image source={scaleImages.unknownUser} style={styles.stranger} />
          </Touchable>
        </View>
        <View style={styles.list}>
          <FlatList
            data={list}
            extraData={ticked}
            contentContainerStyle={!list?.length && styles.empty}
            ListEmptyComponent={
              isLoading ? null : (
                <ValueLabel
                  title={i18n.t('WEIGHINS')}
                  titleStyle={styles.caption}
                  value={list ? list.length : NONE}
                  decimalPlace={0}
                />
              )
            }
            renderItem={({ item }) => (
              <UnknownMeasurementCell
                weighIn={item}
                unit={unit}
                selected={ticked.includes(item.id)}
                onToggle={() => toggle(item.id)}
                onDelete={() => onDeleteById(item.id)}
              />
            )}
          />
          {isLoading && (
            <ActivityIndicator
              size="large"
              color={themes.color.black}
              style={StyleSheet.absoluteFill}
            />
          )}
        </View>
        <View style={styles.panel}>
          <Line bold>{i18n.t('AssignTo')}</Line>
          <Badge title={initialsOf(pseudonym ?? '')} size={46} fill={themes.color.red} ringed />
          <Line style={styles.question}>{i18n.t('SureAssignWeight')}</Line>
          <BackAndOn onOK={ticked.length > 0 && takeUnknownMeasurements} />
        </View>
      </SafeAreaView>
      {recognitionCard}
    </View>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: zoom(8), padding: zoom(16) },
  title: { ...textStyles.titleNoBorder, lineHeight: zoom(22), flex: 1, textAlign: 'left' },
  stranger: { width: 45, height: 45 },
  list: { flex: 1, backgroundColor: '#e3e3e3' },
  empty: { flexGrow: 1, justifyContent: 'center' },
  caption: { color: themes.color.normalTextColor },
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: zoom(8),
    minHeight: zoom(200),
    paddingVertical: zoom(10),
  },
  question: { maxWidth: 300 },
});
