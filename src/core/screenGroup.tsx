import type { RouteProp } from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { RootRoutes, RouteName } from './routes';

export type RootStack = ReturnType<typeof createNativeStackNavigator<RootRoutes>>;

type Screen<Name extends RouteName> = (props: {
  route: RouteProp<RootRoutes, Name>;
  navigation: never;
}) => ReactNode;

interface Framed<Name extends RouteName> {
  component: Screen<Name>;
  options: NativeStackNavigationOptions;
}

/**
 * Function that returns the screens of a domain, for the root navigator. `Name` is the type of
 * their route names. With this type, TypeScript checks that every route has a screen.
 */
export interface ScreenGroup<Name extends RouteName = RouteName> {
  (stack: RootStack): ReactElement;
  readonly names: readonly Name[];
}

export function screenGroup<Name extends RouteName>(
  screens: { [Each in Name]: Screen<Each> | Framed<Each> },
): ScreenGroup<Name> {
  const names = Object.keys(screens) as Name[];
  const draw = (stack: RootStack) => (
    <>
      {names.map(name => {
        const screen = screens[name];
        const { component, options } =
          'options' in screen ? screen : { component: screen, options: {} };
        return (
          <stack.Screen
            key={name}
            name={name}
            component={component as ComponentType<object>}
            options={options}
          />
        );
      })}
    </>
  );
  return Object.assign(draw, { names });
}

/**
 * Returns the options of a screen with a transparent background, which leaves the screen below
 * visible.
 */
export const overlay = (animation: 'fade' | 'none', backgroundColor: string) =>
  ({ presentation: 'transparentModal', animation, contentStyle: { backgroundColor } }) as const;
