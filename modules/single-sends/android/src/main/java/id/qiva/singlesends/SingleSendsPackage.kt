package id.qiva.singlesends

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.io.File
import okhttp3.Cache
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * Android's HTTP client repeats a request whose connection drops, whatever its method, and the broker would execute an
 * order twice. It never repeats a request whose body can be written only once.
 */
class SingleSendsPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(SingleSends())
}

private class SingleSends : ApplicationLifecycleListener {
  override fun onCreate(application: Application) {
    // React Native and Expo each ask for clients of their own, and a cache's folder takes only one cache.
    val cache = Cache(File(application.cacheDir, "http-cache"), 10L * 1024 * 1024)
    OkHttpClientProvider.setOkHttpClientFactory(OkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().cache(cache).addInterceptor(SendOnce()).build()
    })
  }
}

private class SendOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    return chain.proceed(request.newBuilder().method(request.method, SingleBody(body)).build())
  }
}

private class SingleBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun isOneShot() = true

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}
