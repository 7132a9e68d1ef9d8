/*
 * Sends a request and turns whatever happens into an HttpAnswer. Send and SendAsync both lead to
 * Exchange, which builds a new message, waits for the headers and then either collects the body or
 * has Stream pass it to the receiver. A shared token source ties the running calls to the main
 * loop, so that a reset ends them.
 */
using System.Buffers;
using System.Collections.ObjectModel;

namespace Korvane.Engine;

/// <summary>One HTTP request, sent exactly as given: no redirects, cookies or decompression. It may be sent again.</summary>
public sealed class HttpCall(string method, string url)
{
    const int ChunkSize = 64 * 1024;

    static readonly SocketsHttpHandler Handler = new() { AllowAutoRedirect = false, UseCookies = false, Proxy = new RemoteOnlyProxy() };
    /// <summary>
    /// The client's own timeout would cut short a call with a longer Limit, so it is off and
    /// Exchange keeps the time.
    /// </summary>
    static readonly HttpClient Client = new(Handler) { Timeout = Timeout.InfiniteTimeSpan };

    static CancellationTokenSource everything = new();

    /// <summary>
    /// The new source is in place before the old one is cancelled, so calls sent from then on are
    /// not hit by this reset.
    /// </summary>
    static HttpCall() => MainLoop.Resetting += () => Interlocked.Exchange(ref everything, new()).Cancel();

    public OrderedDictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);
    public byte[]? Body { get; init; }

    /// <summary>For the whole exchange; with a <see cref="Receiver"/>, for each silence, since a large file may take any time.</summary>
    public TimeSpan Limit { get; init; } = TimeSpan.FromSeconds(30);

    /// <summary>Gets the body of a successful answer in place of <see cref="HttpAnswer.Body"/>.</summary>
    public IHttpReceiver? Receiver { get; init; }

    /// <summary>The job never fails: a broken connection is an answer with status 0.</summary>
    public Job<HttpAnswer> Send()
    {
        // Taken here and not inside the job, so that a reset between this call and the start of
        // the job still cancels it.
        var abort = everything.Token;
        return Job.RunAsync(() => Exchange(abort));
    }

    /// <summary>For work that is on another thread already.</summary>
    public Task<HttpAnswer> SendAsync() => Exchange(everything.Token);

    async Task<HttpAnswer> Exchange(CancellationToken abort)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(abort);
        limit.CancelAfter(Limit);
        try
        {
            using var request = CreateRequest();
            using var response =
                await Client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, limit.Token).ConfigureAwait(false);
            var headers = response.Headers.NonValidated.Concat(response.Content.Headers.NonValidated)
                .ToDictionary(header => header.Key, header => header.Value.ToString(), StringComparer.OrdinalIgnoreCase);
            var status = (int)response.StatusCode;
            // The body of an error goes into the answer even if there is a receiver. The page that
            // comes with a 404 thus never ends up in a download.
            if (Receiver is null || !response.IsSuccessStatusCode)
                return new(status, headers, await response.Content.ReadAsByteArrayAsync(limit.Token).ConfigureAwait(false));
            await Stream(response.Content, Receiver, limit).ConfigureAwait(false);
            return new(status, headers, []);
        }
        catch (Exception exception)
        {
            // Also reached by a malformed address, a header with a line break, a timeout, a reset
            // and whatever the receiver throws.
            return new(0, ReadOnlyDictionary<string, string>.Empty, [], exception);
        }
    }

    HttpRequestMessage CreateRequest()
    {
        // HttpClient refuses to send the same message twice, so each exchange makes its own.
        var request = new HttpRequestMessage(new HttpMethod(method), url) { Content = Body is null ? null : new ByteArrayContent(Body) };
        foreach (var (name, value) in Headers)
        {
            if (value.AsSpan().ContainsAny('\r', '\n'))
                throw new FormatException($"The header {name} holds a line break.");
            // Headers such as Content-Type are refused here and belong to the content. Without a
            // Body they are dropped.
            if (!request.Headers.TryAddWithoutValidation(name, value))
                request.Content?.Headers.TryAddWithoutValidation(name, value);
        }
        return request;
    }

    async Task Stream(HttpContent content, IHttpReceiver receiver, CancellationTokenSource limit)
    {
        var buffer = ArrayPool<byte>.Shared.Rent(ChunkSize);
        try
        {
            // Inside the try, so a receiver that throws from Begin gets Abort as well. The length
            // is null if the server did not state one.
            receiver.Begin(content.Headers.ContentLength);
            using var body = await content.ReadAsStreamAsync(limit.Token).ConfigureAwait(false);
            while (await body.ReadAsync(buffer, limit.Token).ConfigureAwait(false) is > 0 and var count)
            {
                receiver.Receive(buffer.AsSpan(0, count));
                // Starts the countdown afresh. With a limit of 30 seconds a download may take an
                // hour, as long as no single wait lasts that long.
                limit.CancelAfter(Limit);
            }
            receiver.Complete();
        }
        catch
        {
            receiver.Abort();
            throw;
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(buffer);
        }
    }
}
