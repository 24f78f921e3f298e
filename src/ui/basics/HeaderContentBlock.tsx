/*
 * Stacks the title lines, then an explanation, then whatever the caller adds, all in one column.
 * Titles and explanation share one style, so a change to it moves both.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { mixin } from '../theme/mixin';
import { isSmallWindow } from '../theme/scale';
import { themes } from '../theme/themes';
import { CentredText } from './CentredText';

interface HeaderContentBlockProps {
  /**
   * Each label is a line of its own; empty ones are dropped before drawing, so they leave no blank
   * line.
   */
  headerLabels?: readonly string[];
  /** A list is shown run together. */
  contentLabels?: string | readonly string[];
  /** For pages on a dark picture. */
  white?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Laid over the shared style for the explanation alone; the titles keep theirs.
   */
  textContentStyle?: StyleProp<TextStyle>;
  /**
   * Stands under the explanation, inside the same side margins of 10%.
   */
  addContent?: ReactNode;
}

const { fontSize, color } = themes;

/** The centred title and explanation at the top of the pairing and update pages. */
export function HeaderContentBlock({
  headerLabels = [],
  contentLabels = '',
  white,
  containerStyle,
  textContentStyle,
  addContent,
}: HeaderContentBlockProps) {
  const size = isSmallWindow ? fontSize.large : fontSize.middle;
  // The top padding belongs to each text, so it also parts one title line from the next.
  const title = [
    mixin.lightFont(size, white ? color.white : color.normalTextColor, 1),
    {
      paddingTop: mixin.zoom(5),
      lineHeight: mixin.line(size, fontSize.small + 8),
    },
  ];
  return (
    <View style={[{ paddingTop: mixin.zoom(52) }, containerStyle]}>
      {headerLabels.filter(Boolean).map((label, position) => (
        <CentredText key={position} style={title}>
          {label}
        </CentredText>
      ))}
      <View style={{ paddingTop: mixin.zoom(43), marginHorizontal: '10%' }}>
        <CentredText style={[title, textContentStyle]}>
          {[contentLabels].flat().join('')}
        </CentredText>
        {addContent}
      </View>
    </View>
  );
}
