import { Component, createElement } from 'react';
import { Animated } from 'react-native';
import { Icon, type IconProps } from '../icons/Icon';

/** The framework moves what it can hold on to, which a function is not. */
class HeldIcon extends Component<IconProps> {
  override render() {
    return createElement(Icon, this.props);
  }
}

/** An icon whose colour, size and transform may be animated values. */
export const AnimatedIcon = Animated.createAnimatedComponent(HeldIcon);
