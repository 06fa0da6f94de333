import type { RouteProp } from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { RootRoutes, RouteName } from './routes';

export type RootStack = ReturnType<typeof createNativeStackNavigator<RootRoutes>>;

/** Takes the route and its parameters, or nothing. */
type Screen<Name extends RouteName> = (props: {
  route: RouteProp<RootRoutes, Name>;
  navigation: never;
}) => ReactNode;

interface Framed<Name extends RouteName> {
  component: Screen<Name>;
  options: NativeStackNavigationOptions;
}

/** Draws a domain's screens into the root stack. Its type tells which routes have one. */
export interface ScreenGroup<Name extends RouteName = RouteName> {
  (stack: RootStack): ReactElement;
  readonly names: readonly Name[];
}

/** The screens of a domain by the names of their routes. */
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

/** A screen that lets the one beneath it shine through. */
export const overlay = (animation: 'fade' | 'none', backgroundColor: string) =>
  ({ presentation: 'transparentModal', animation, contentStyle: { backgroundColor } }) as const;
