import { Text, type StyleProp, type TextStyle } from 'react-native';

interface HyperlinkProps {
  children: string;
  linkStyle?: StyleProp<TextStyle>;
  /** What is shown for an address. */
  linkText: (address: string) => string;
  onPress: (address: string) => void;
}

/** A text whose web addresses are links with a text of their own. */
export const Hyperlink = ({ children, linkStyle, linkText, onPress }: HyperlinkProps) =>
  children.split(/(https?:\/\/\S+)/).map((part, position) =>
    position % 2 ? (
      <Text key={position} role="link" style={linkStyle} onPress={() => onPress(part)}>
        {linkText(part)}
      </Text>
    ) : (
      part
    ),
  );
