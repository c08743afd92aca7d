import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import java.util.concurrent.TimeUnit;
import okhttp3.ConnectionPool;
import okhttp3.Dispatcher;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.BufferedSink;

/**
 * Sends the requests of the app, each change only once. React Native's own client repeats them by itself when the
 * connection breaks or the bank is busy: one payment would reach the bank twice. It also waits for ever for an address
 * that does not answer, and keeps answers on the disk in the clear.
 */
public class HttpClient {
  public static void install() {
    OkHttpClientProvider.setOkHttpClientFactory(HttpClient::create);
  }

  private static OkHttpClient create() {
    Dispatcher dispatcher = new Dispatcher();
    dispatcher.setMaxRequestsPerHost(20);
    ConnectionPool connections = new ConnectionPool();
    // Expo's fetch needs the cookie jar of this builder. Without a context it has no cache. `retryOnConnectionFailure`
    // stays on: it also leads to the bank's second address when the first cannot be reached.
    return OkHttpClientProvider.createClientBuilder()
        // Only connecting gets a time limit: statements take long.
        .connectTimeout(10, TimeUnit.SECONDS)
        .dispatcher(dispatcher)
        .connectionPool(connections)
        .addInterceptor(chain -> {
          Request request = chain.request();
          String method = request.method();
          if (method.equals("GET") || method.equals("HEAD")) return chain.proceed(request);
          // The bank may have closed a connection that was kept, and the one try would be lost on it.
          connections.evictAll();
          return chain.proceed(request.newBuilder().method(method, new SentOnce(request.body())).build());
        })
        .build();
  }

  private static class SentOnce extends RequestBody {
    private final RequestBody body;

    SentOnce(RequestBody body) {
      // Requests without a body need an empty one, or they are repeated all the same.
      this.body = body == null ? RequestBody.create(new byte[0]) : body;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }

    @Override
    public boolean isOneShot() {
      return true;
    }
  }
}
