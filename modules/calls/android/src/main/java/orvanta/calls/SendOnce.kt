package orvanta.calls

import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * When a connection breaks before an answer has come, the phone sends the call again by itself, though the
 * server may have done what it asks for: money would be moved twice. It doesn't where a body can be read
 * only once.
 */
object SendOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val call = chain.request()
    val body = call.body ?: return chain.proceed(call)
    return chain.proceed(call.newBuilder().method(call.method, OneShot(body)).build())
  }

  private class OneShot(private val body: RequestBody) : RequestBody() {
    override fun contentType() = body.contentType()

    override fun contentLength() = body.contentLength()

    override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

    override fun isOneShot() = true
  }
}
