import {
  CodeGenerator,
  type ConfigPlugin,
  withAppDelegate,
  withMainApplication,
} from 'expo/config-plugins';

const imports = `import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.RequestBody
import okio.BufferedSink`;

// OkHttp repeats a request whose connection broke, even one the bank has read, unless its body is
// one-shot; a DELETE without a body gets an empty one. A builder made without a context has no cache.
const androidClient = `    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().addInterceptor { chain ->
        val request = chain.request()
        if (request.method == "GET" || request.method == "HEAD") return@addInterceptor chain.proceed(request)
        val sentOnce = object : RequestBody() {
          override fun isOneShot() = true
          override fun contentType() = request.body?.contentType()
          override fun contentLength() = request.body?.contentLength() ?: 0L
          override fun writeTo(sink: BufferedSink) { request.body?.writeTo(sink) }
        }
        chain.proceed(request.newBuilder().method(request.method, sentOnce).build())
      }.build()
    }`;

// The session behind `fetch` has the default configuration, and so the shared cache.
const iosCache =
  '    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)';

/** Below `fetch`, neither system keeps the bank's answers, and Android sends no payment twice. */
const withBankRequests: ConfigPlugin = config => withIosCache(withAndroidClient(config));

const withAndroidClient: ConfigPlugin = config =>
  withMainApplication(config, result => {
    insertAfter(result.modResults, /^import android\.app\.Application\b/, imports, 'bank-imports');
    insertAfter(result.modResults, /super\.onCreate\(\)/, androidClient, 'bank-client');
    return result;
  });

const withIosCache: ConfigPlugin = config =>
  withAppDelegate(config, result => {
    insertAfter(
      result.modResults,
      /let delegate = ReactNativeDelegate\(\)/,
      iosCache,
      'bank-cache',
    );
    return result;
  });

/** Throws where the template has no such line. The tag lets a second run replace what was written. */
function insertAfter(file: { contents: string }, anchor: RegExp, lines: string, tag: string) {
  const insertion = { src: file.contents, newSrc: lines, anchor, offset: 1, tag, comment: '//' };
  file.contents = CodeGenerator.mergeContents(insertion).contents;
}

export default withBankRequests;
