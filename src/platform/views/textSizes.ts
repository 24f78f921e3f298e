import { createElement, type ComponentType } from 'react';

type Components<Name extends string> = Record<Name, ComponentType<{ allowFontScaling?: boolean }>>;

// The framework has no setting for all texts, and its components take no default props: each gets a wrapper that
// stands in its place on the framework's own record.
function fix<Name extends string>(record: Components<Name>, name: Name): void {
  const Scaled: ComponentType<{ allowFontScaling?: boolean }> = record[name];
  const Fixed = (props: object) => createElement(Scaled, { allowFontScaling: false, ...props });
  Object.defineProperty(record, name, { value: Object.assign(Fixed, Scaled) });
}

/** Keeps texts to the app's own scale, whatever size the phone's texts are set to. */
export function fixTextSizes(): void {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import is a copy of that record
  const framework = require('react-native') as Components<'Text' | 'TextInput'> & {
    Animated: Components<'Text'>;
  };
  fix(framework, 'Text');
  fix(framework, 'TextInput');
  fix(framework.Animated, 'Text');
}
