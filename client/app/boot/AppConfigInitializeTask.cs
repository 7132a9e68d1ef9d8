/*
 * Brings up the network against the production environment, asks it for the server addresses and
 * starts the services that depend on the answer. Run sets the order: OnResponseEnvironment settles
 * the environment and the session, then come crash reports, videos and client logs. A failure
 * other than maintenance opens the quit dialog and leaves all of those steps undone.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using Thandry.Services.Logs;

namespace Pellox.Common;

/// <summary>Asks the production server which servers to use, and points every later request at them.</summary>
public sealed class AppConfigInitializeTask : BootTask
{
    public const string ApplicationCode = "korvane";

    static Environment Current => Environment.Current;

    protected override IEnumerator Run()
    {
        AppService.Initialize(Environment.Table.First(environment => environment.IsProduction));
        NetworkSupervisor.Initialize(
            Current.IsLocal, Current.AppSrvUrl, Environment.AppSrvPort, WireSettings.DeviceOs, WireSettings.StorePlatform,
            ServerDateTime.SetResponseDateTime);

        var exchange = WebRoutine.Create(new PassApiEnvironmentServerUrlRequest(), deviceId: null);
        yield return exchange;
        // Under maintenance the start goes on, so that the session's refusal can show the notice.
        if (exchange.Response is null && exchange.ErrorResponse?.ErrorCode.IsMaintenanceError() != true)
        {
            Refuse().OpenQuitAppDialog();
            yield break;
        }
        // Under maintenance there is no response, so a new one stands in and the session is still
        // set up.
        OnResponseEnvironment(exchange.Response ?? new());
        ComponentLocator.Get<CrashReportHandler>().Initialize();
        ComponentLocator.Get<AdvertisementHandler>().Initialize();
        StartClientLogs();
    }

    static void OnResponseEnvironment(PassApiEnvironmentServerUrlResponse response)
    {
        // Takes the text between "://" and the first "-app": a host that begins with staging-app
        // gives "staging", which is compared with the lower-case Environment.Name.
        var name = Regex.Match(response.app_server_url, "://(?<host>.*?)-app").Groups["host"].Value;
        // Without a match Array.Find gives a default Environment, whose Initialized is false, so
        // the production choice stays.
        if (Array.Find(Environment.Table, environment => environment.Name == name) is { Initialized: true } named)
            AppService.Initialize(named);

        var session = ComponentLocator.Get<NorsaSession>();
        NetworkSupervisor.SetupSession(
            Current.IsLocal, Current.AppSrvUrl, Environment.AppSrvPort,
            response.dlc_server_url is "" ? Current.DlcSrvUrl : response.dlc_server_url + "/",
            WireSettings.DeviceOs, WireSettings.StorePlatform, () => session.AccessToken, UserAgent, ServerDateTime.SetResponseDateTime);
    }

    /// <summary>
    /// The property names become the JSON keys, so renaming one changes what is sent.
    /// </summary>
    static string UserAgent() => JsonSerializer.Serialize(new
    {
        os_info = Device.Current.OperatingSystem,
        device_model = Device.Current.Model,
        cpu_info = Device.Current.Processor,
        graphics_device_vendor = Device.Current.GraphicsVendor,
        graphics_device_model = Device.Current.GraphicsModel,
        memory_size = $"{Device.Current.MemoryMegabytes}MB",
    });

    // The logs ask on a worker thread, where neither the locator nor the entities may be touched.
    static void StartClientLogs()
    {
        var session = ComponentLocator.Get<NorsaSession>();
        // Stands for the player in the logs until the first UpdatePlayerEntityMessage replaces it.
        var playerId = "Empty";
        Broker.Default.Subscribe<UpdatePlayerEntityMessage>(_ => playerId = PlayerEntity.PlayerId).AddTo(session);
        var account = session.Account;
        LogModuleScheduler.Initialize(new(ApplicationCode, Current.Name, WireSettings.StorePlatform, account.GetDeviceId, () => playerId)
        {
            LogModuleErrorLog = error => Log.Error($"LogModuleErrorLog: \n{error}\n"),
        });
        LogModuleScheduler.StartLoop();
    }
}
