import forge from 'node-forge/lib/forge';
import 'node-forge/lib/rsa';
import { randomBytes } from './random';

// On a phone the library finds no secure random source and would fall back to `Math.random`.
forge.random.getBytes = count => String.fromCharCode(...randomBytes(count));

export { forge };
