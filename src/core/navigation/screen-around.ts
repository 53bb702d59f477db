import { NavigationContext } from 'expo-router/build/react-navigation/core/NavigationContext';
import { use } from 'react';

/** The screen in which a component stands. Unlike the router's own hook it also works outside of all. */
export const useScreenAround = () => use(NavigationContext);
