using Microsoft.AspNetCore.Http;
using Pellox.Outside;

namespace Korvane.Services;

/// <summary>The game server, the content server and the log service, behind one free loopback port; the broker has another.</summary>
public sealed class LocalServices : IDisposable
{
    readonly LoopbackServer server;

    /// <summary>Returns once they are listening.</summary>
    public LocalServices(ServicesOptions options)
    {
        Clock = new(options.Clock, () => Game!.LastTimes) { Shift = options.ClockShift };
        HasQuickFestival = options.HasQuickFestival;
        foreach (var fault in options.Faults)
            Faults.Add(fault);
        Content = new(options.ContentFolder, Clock, options.NewerGameData);
        Logs = new(Path.Combine(options.SaveFolder, "client-logs.jsonl"));
        Game = new(this, options.SaveFolder, options.Seed is { } seed ? new(seed) : new()) { Preset = options.Preset };
        if (options.StartsOver || options.Preset is not null)
            Game.StartOver();
        Realtime = new(this);
        server = new(Serve);
    }

    /// <summary>Scheme, host and port, without a final "/".</summary>
    public string Url => server.Url;

    public ServerClock Clock { get; }
    public FaultSwitches Faults { get; } = new();
    public GameServer Game { get; }
    public ContentServer Content { get; }
    public LogSink Logs { get; }
    public RealtimeServer Realtime { get; }

    /// <inheritdoc cref="ServicesOptions.HasQuickFestival"/>
    public bool HasQuickFestival { get; set; }

    /// <summary>Raised on a server thread with the path of every request that comes in.</summary>
    public event Action<string>? Requested;

    /// <summary>Raised on a server thread with what a real server would hand to the push service.</summary>
    public event Action<PushMessage>? Pushed;

    public void Dispose()
    {
        server.Dispose();
        Realtime.Dispose();
    }

    internal void Push(PushMessage message) => Pushed?.Invoke(message);

    async Task Serve(HttpContext http)
    {
        var path = http.Request.Path.Value ?? "";
        Requested?.Invoke(path);
        var fault = Faults.Take(path);
        if (fault?.Kind == FaultKind.Slow)
            await Task.Delay(fault.Delay, Clock.Source, http.RequestAborted);

        using var body = new MemoryStream();
        await http.Request.Body.CopyToAsync(body, http.RequestAborted);
        var reply = fault?.Refusal ?? Route(http.Request, path, body.ToArray());
        http.Response.Headers[HeaderNames.GameTime] = Clock.Now.ToString("o");
        await (fault?.Spoil(reply) ?? reply).WriteTo(http.Response);
    }

    Reply Route(HttpRequest request, string path, byte[] body)
    {
        if (path.StartsWith(WalletHandlers.PagesRoute, StringComparison.Ordinal))
            return WalletHandlers.Page(isEnglish: request.Query["lang"] == "en");
        if (HttpMethods.IsGet(request.Method))
            return Content.Answer(path, request.Headers);
        return path.StartsWith(LogSink.Route, StringComparison.Ordinal) ? Logs.Answer(body) : Game.Answer(path, request.Headers, body);
    }
}
