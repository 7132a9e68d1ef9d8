using System.Net;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace Korvane.Services;

/// <summary>
/// The bare web server. The generic host would take several times as long to start, and would claim the console's signals.
/// </summary>
sealed class LoopbackServer : IHttpApplication<HttpContext>, IDisposable
{
    readonly RequestDelegate serve;
    readonly KestrelServer kestrel;

    public LoopbackServer(RequestDelegate serve)
    {
        this.serve = serve;
        ListenOptions? listening = null;
        var options = new KestrelServerOptions { AddServerHeader = false };
        options.Listen(IPAddress.Loopback, port: 0, endpoint => listening = endpoint);
        var sockets = new SocketTransportFactory(Options.Create(new SocketTransportOptions()), NullLoggerFactory.Instance);
        kestrel = new(Options.Create(options), sockets, NullLoggerFactory.Instance);
        // Off this thread: the game's main thread runs continuations only between frames.
        Task.Run(() => kestrel.StartAsync(this, CancellationToken.None)).GetAwaiter().GetResult();
        Url = $"http://{listening!.IPEndPoint}";
    }

    public string Url { get; }

    public void Dispose() => Task.Run(kestrel.Dispose).GetAwaiter().GetResult();

    HttpContext IHttpApplication<HttpContext>.CreateContext(IFeatureCollection features) => new DefaultHttpContext(features);

    Task IHttpApplication<HttpContext>.ProcessRequestAsync(HttpContext context) => serve(context);

    void IHttpApplication<HttpContext>.DisposeContext(HttpContext context, Exception? exception) { }
}
