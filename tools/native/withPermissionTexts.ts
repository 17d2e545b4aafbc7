import { IOSConfig, withXcodeProject, type ConfigPlugin } from 'expo/config-plugins';
import { permissionTexts } from './permissionTexts';

/** By the keys of Info.plist. */
const locales = Object.fromEntries(
  Object.entries(permissionTexts).map(([language, texts]) => [
    language,
    {
      ios: {
        NSLocationWhenInUseUsageDescription: texts.position,
        NSLocationAlwaysAndWhenInUseUsageDescription: texts.position,
        NSLocationAlwaysUsageDescription: texts.position,
        NSPhotoLibraryUsageDescription: texts.photos,
        NSCameraUsageDescription: texts.camera,
        NSPhotoLibraryAddUsageDescription: texts.savePhotos,
      },
    },
  ]),
);

/** Expo does the same for the `locales` of the app's config, but that loads with the start of the web app. */
const withPermissionTexts: ConfigPlugin = (config) =>
  withXcodeProject(config, async (project) => {
    const { projectRoot } = project.modRequest;
    const { setLocalesAsync } = IOSConfig.Locales;
    project.modResults = await setLocalesAsync({ ...config, locales }, { projectRoot, project: project.modResults });
    return project;
  });

export default withPermissionTexts;
