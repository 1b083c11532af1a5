import forge from 'node-forge/lib/forge';
import 'node-forge/lib/rsa';

export { forge };
