/*
 * Turns an area's table of screens into a native stack that starts on the area's first screen.
 * Each screen is wrapped in ScreenNet, so one that throws while drawing is replaced alone.
 */
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {type AnyArea, firstScreenOf} from '@/routes';
import {ShownRecords} from '@/runtime/renewal';
import {screenOf} from './screenOf';
import {ScreenNet} from './ScreenNet';

/**
 * Made once, outside the component: a new navigator on each drawing would mount its screens
 * afresh.
 */
const Stack = createNativeStackNavigator();

/** The screens of an area, one above the other. */
export const AreaStack = ({area}: {area: AnyArea}) => (
  <ShownRecords value={area.shows ?? null}>
    <Stack.Navigator
      initialRouteName={firstScreenOf(area)}
      screenOptions={{headerShown: false}}
      screenLayout={({children}) => <ScreenNet>{children}</ScreenNet>}>
      {Object.entries(area.screens).map(([name, row]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screenOf(row.load)}
          options={{title: row.title, animation: row.animation}}
        />
      ))}
    </Stack.Navigator>
  </ShownRecords>
);
