/*
 * Runs local services and a client against each other inside one test. The constructor starts the
 * services first, because the client's network session needs their address, and RestartServices
 * keeps the same order. Both sides share one clock and keep their files under one temporary
 * folder, so either can be restarted and find its state again. The class is also the client's
 * device account, and Send, Finish and RefreshSession drive the main loop until an answer is
 * there.
 */
using System.Collections.Concurrent;
using Korvane.Services;
using Korvane.Tour;
using Thandry.Services.Network;

namespace Korvane.Tests;

/// <summary>
/// Gives a test local services of its own, a data folder that outlives a restart of the client, and a client that knows them.
/// </summary>
public abstract class ServicesTest : EngineTest, IDeviceAccount
{
    /// <summary>
    /// Kept here with DeviceId rather than in the client, so a restarted client is still the same
    /// device.
    /// </summary>
    readonly string secretKey = Guid.NewGuid().ToString();
    readonly FrameClock clock = new(hour: 12);

    protected ServicesTest()
    {
        Services = StartServices();
        RestartClient();
    }

    protected string Folder { get; } = Directory.CreateTempSubdirectory("korvane-test-").FullName;
    /// <summary>
    /// Read while the base constructor runs, so an override must not rely on anything its own
    /// constructor sets.
    /// </summary>
    protected virtual string ContentFolder => Path.Combine(Folder, "server");
    protected LocalServices Services { get; private set; }

    /// <summary>The paths that the client has asked for since it started.</summary>
    protected ConcurrentQueue<string> Requests { get; } = new();

    protected string? DeviceId { get; set; }
    protected static NorsaSession Session => ComponentLocator.Get<NorsaSession>();

    public override void Dispose()
    {
        StartLoop();
        // The services go before the folder, which holds the files they save.
        Services.Dispose();
        Directory.Delete(Folder, recursive: true);
        base.Dispose();
    }

    string? IDeviceAccount.GetDeviceId() => DeviceId;

    string IDeviceAccount.GetSecretKey() => secretKey;

    void IDeviceAccount.SetRegisterDeviceId(string deviceId) => DeviceId = deviceId;

    /// <summary>As after a kill: nothing is left but the files.</summary>
    protected void RestartClient()
    {
        StartLoop();
        ServerDateTime.DeviceClock = clock;
        Assert.True(DataFolder.TryOpen(Path.Combine(Folder, "client")));
        // The queue is emptied, not replaced, because the running services add to this one.
        Requests.Clear();
        // Set after StartLoop, so that it reaches the session of the restarted client.
        Session.Account = this;
        NetworkSupervisor.SetupSession(
            isLocal: false, Services.Url, "", Services.Url + "/", WireSettings.DeviceOs, WireSettings.StorePlatform,
            () => Session.AccessToken, () => """{"device_model":"灯台"}""", ServerDateTime.SetResponseDateTime);
    }

    /// <summary>
    /// The old services close before new ones open the same save folder. Faults, content version
    /// and clock shift set on the old instance are gone, and the client has to restart to learn the
    /// new address.
    /// </summary>
    protected void RestartServices(params string[] arguments)
    {
        Services.Dispose();
        Services = StartServices(arguments);
        RestartClient();
    }

    protected static NorsaSession.Result RefreshSession()
    {
        NorsaSession.Result? result = null;
        Session.Refresh(outcome => result = outcome);
        RunUntil(() => result is not null);
        return result!.Value;
    }

    /// <summary>
    /// Returns the finished order whatever its result, so the caller has to check it.
    /// </summary>
    protected WebInternalOrder<TRequest, TResponse> Send<TRequest, TResponse>(IRequest<TRequest, TResponse> request)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse> => Finish(WebRoutine.Create(request, DeviceId));

    /// <summary>Runs whatever a routine can yield to its end.</summary>
    protected static T Finish<T>(T awaited)
    {
        // A routine of a single step that yields the awaited object; it has ended once the runner
        // has waited for that object.
        var routine = RoutineRunner.Run(new[] { awaited }.GetEnumerator());
        RunUntil(() => !routine.IsRunning);
        return awaited;
    }

    static void StartLoop()
    {
        var runnerContext = SynchronizationContext.Current;
        MainLoop.Start();
        // Puts back the context the test runner had, so the test does not go on under one that the
        // loop may have installed.
        SynchronizationContext.SetSynchronizationContext(runnerContext);
    }

    LocalServices StartServices(params string[] arguments)
    {
        var options = new ServicesOptions(Path.Combine(Folder, "save"), ContentFolder)
        {
            Clock = clock, Seed = 1, NewerGameData = BuiltContent.Almanac.PackFor,
        };
        var services = new LocalServices(options.Take([.. arguments]));
        services.Requested += Requests.Enqueue;
        return services;
    }
}
