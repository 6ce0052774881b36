/*
 * Describes the settings record and builds a complete set of starting values, in which only the
 * map style is left to the caller.
 */
import type { MapStyle } from '../../models/map-style';
import {
  AppEntryScreen,
  type EmployeeEntryScreen,
  type EmployerEntryScreen,
  MapType,
} from '../../models/session-enums';

/** The user's settings. There is one record; `saveSettings` changes it. */
export interface AppSettings {
  mapStyle: MapStyle;
  appEntryScreen: AppEntryScreen | EmployerEntryScreen | EmployeeEntryScreen;
  mapControls: boolean;
  mapType: MapType;
  allowInAppBrowser: boolean;
  pushNotificationsEnabled: boolean;
}

/**
 * Each call builds a new object, so changing one result leaves later defaults untouched.
 */
export const defaultSettings = (mapStyle: MapStyle): AppSettings => ({
  mapStyle,
  appEntryScreen: AppEntryScreen.MAP,
  mapControls: false,
  mapType: MapType.ROADMAP,
  allowInAppBrowser: false,
  pushNotificationsEnabled: true,
});
