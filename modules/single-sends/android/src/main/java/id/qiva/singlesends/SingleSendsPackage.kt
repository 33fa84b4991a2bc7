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
 * Keeps the broker from executing an order twice. When a connection drops, Android's HTTP client repeats any
 * request, unless its body is marked as writable only once. So every body is marked here.
 */
class SingleSendsPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(SingleSends())
}

private class SingleSends : ApplicationLifecycleListener {
  override fun onCreate(application: Application) {
    // React Native and Expo create clients of their own, which share a cache, since a folder holds only one.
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
