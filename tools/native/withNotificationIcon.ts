import { copyFileSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { AndroidConfig, withAndroidColors, withDangerousMod, type ConfigPlugin } from 'expo/config-plugins';

type Props = { notificationIcon: string; notificationColor: string };

/** Makes the picture and the colour that the plugin of Firebase's messages only names in the manifest. */
const withNotificationIcon: ConfigPlugin<Props> = (config, { notificationIcon, notificationColor: value }) => {
  const colored = withAndroidColors(config, (project) => {
    AndroidConfig.Colors.assignColorValue(project.modResults, { name: 'notification_icon_color', value });
    return project;
  });
  return withDangerousMod(colored, [
    'android',
    (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const drawables = join(platformProjectRoot, 'app/src/main/res/drawable');
      mkdirSync(drawables, { recursive: true });
      copyFileSync(join(projectRoot, notificationIcon), join(drawables, 'notification_icon.xml'));
      return project;
    },
  ]);
};

export default withNotificationIcon;
