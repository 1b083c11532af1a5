import { copyFile, mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

/** Puts a drawing where the messaging service looks for the icon of its notifications on Android. */
const withNotificationIcon: ConfigPlugin<string> = (config, file) =>
  withDangerousMod(config, [
    'android',
    async result => {
      const { platformProjectRoot, projectRoot } = result.modRequest;
      const drawings = join(platformProjectRoot, 'app/src/main/res/drawable');
      await mkdir(drawings, { recursive: true });
      await copyFile(join(projectRoot, file), join(drawings, 'notification_icon.xml'));
      return result;
    },
  ]);

export default withNotificationIcon;
