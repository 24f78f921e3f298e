import { createElement, type ComponentType } from 'react';

type Components = Record<'Text' | 'TextInput', ComponentType<{ allowFontScaling?: boolean }>>;

/** Keeps texts to the app's own scale, whatever size the phone's texts are set to. */
export function fixTextSizes(): void {
  // The framework has no setting for all texts, and its components take no default props: each gets a wrapper that
  // stands in its place on the framework's own record.
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import is a copy of that record
  const framework = require('react-native') as Components;
  for (const name of ['Text', 'TextInput'] as const) {
    const Scaled = framework[name];
    const Fixed = (props: object) => createElement(Scaled, { allowFontScaling: false, ...props });
    Object.defineProperty(framework, name, { value: Object.assign(Fixed, Scaled) });
  }
}
