export { DATETYPE as DateType } from '@/app/config/activityTypes';
export { i18n } from '@/i18n/i18n';
export { RemindAppItem } from '@/app/config/notifications';

export { AlertCardView } from './alerts/AlertCardView';
export type { AlertOptions } from './alerts/AlertOptions';
export type { AlertOperations } from './alerts/alertState';
export { AlertProvider } from './alerts/AlertProvider';
export { connectAlert } from './alerts/connectAlert';
export { useAlert } from './alerts/useAlert';

export { Avatar } from './basics/Avatar';
export { Banner } from './basics/Banner';
export { Button } from './basics/Button';
export { CardButton } from './basics/CardButton';
export { CheckBox } from './basics/CheckBox';
export { Divider } from './basics/Divider';
export { NavigationButtons } from './basics/NavigationButtons';
export { Progress } from './basics/Progress';
export { SkipButton } from './basics/SkipButton';
export { Touchable } from './basics/Touchable';

export { AlertMenu } from './forms/AlertMenu';
export { AppItemMenu } from './forms/AppItemMenu';
export { CodeInput } from './forms/CodeInput';
export { Share } from './forms/Share';
export { Switch } from './forms/Switch';

export { DayCarousel, MonthCarousel, WeekCarousel } from './carousels/DatedCarousels';
export { PureMonthCarousel, PureYearCarousel } from './carousels/PureCarousels';
export { BarChart } from './charts/BarChart';
export { LineChart } from './charts/LineChart';
export { PieChart } from './charts/PieChart';
export { ProgressCircle } from './charts/ProgressCircle';
export { ProgressLine } from './charts/ProgressLine';
export { SleepDayChart } from './charts/SleepDayChart';
export { StackBarChart } from './charts/StackBarChart';
export { BlackText, BoldText, LightText, MediumText, RegularText } from './charts/textFaces';
export { DatePickerType } from './dateStrip/DatePickerType';
export { DateStrip } from './dateStrip/DateStrip';
export { DatePicker, MultiPicker, Picker } from './pickers';
export { Icon } from './icons/Icon';
export type { IconName } from './icons/glyphs';

export { GradientView } from './layout/GradientView';
export { KeyboardSafeAreaView } from './layout/KeyboardSafeAreaView';
export { SafeAreaView } from './layout/SafeAreaView';

export { Menu } from './menu/Menu';
export { MenuOption } from './menu/MenuOption';
export { MenuOptions } from './menu/MenuOptions';
export { MenuProvider } from './menu/MenuProvider';
export { MenuTrigger } from './menu/MenuTrigger';
export { withMenuContext } from './menu/withMenuContext';

export { BlockModal } from './overlays/BlockModal';
export { ModalWrapper } from './overlays/ModalWrapper';
export { OverlayHost } from './overlays/OverlayHost';
export { Toast } from './overlays/Toast';

export { AnimatedIcon } from './sideTabs/AnimatedIcon';
export { createSideTabNavigator } from './sideTabs/createSideTabNavigator';
export { TabBarIcon } from './sideTabs/TabBarIcon';

export { globalStyles } from './theme/globalStyles';
export { mixin } from './theme/mixin';
export {
  BaseContainerStyles,
  SafeAreaStyles,
  containerCenterStyles,
  containerStyles,
  textStyles,
} from './theme/pageStyles';
export { scale } from './theme/scale';
export { screenStyles } from './theme/screenStyles';
export { themes } from './theme/themes';
