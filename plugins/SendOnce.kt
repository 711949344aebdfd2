package tuvora

import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response

/**
 * When a connection breaks, OkHttp sends a request again by itself, though the server may have carried it out: a
 * payment would be made twice. It spares bodies that can be sent only once. A request that never left still takes the
 * server's next address, which switching off `retryOnConnectionFailure` would forbid.
 */
object SendOnce : Interceptor {
  fun install(context: Context) =
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder(context).addInterceptor(this).build()
    }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    return chain.proceed(request.newBuilder().method(request.method, OneShot(body)).build())
  }

  private class OneShot(private val body: RequestBody) : RequestBody() {
    override fun contentType() = body.contentType()
    override fun contentLength() = body.contentLength()
    override fun isOneShot() = true
    override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
  }
}
