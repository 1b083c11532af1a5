import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

/** Mends the PDF viewer once more, because packages may have been installed without running scripts. */
const withPdfViewer: ConfigPlugin = config =>
  withDangerousMod(config, [
    'android',
    async result => {
      require('../scripts/mendPdfViewer');
      return result;
    },
  ]);

export default withPdfViewer;
