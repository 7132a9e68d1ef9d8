/*
 * Serves the registered loggers in rotation: each turn of Loop waits out any sleep, lets one
 * logger save and send, then pauses for the interval. Initialize must come before a logger is
 * constructed, since LoggerBase reads Config and then registers itself in Pool. StartLoop creates
 * the one component that runs the loop. On a pause all loggers save at once, and the task is kept
 * in saving for the quit handler.
 */
namespace Thandry.Services.Logs;

/// <summary>Lets one logger after the other save and send, and has all of them save when the app is paused or quits.</summary>
public sealed class LogModuleScheduler : Component
{
    static readonly TimeSpan PatienceAtQuit = TimeSpan.FromSeconds(2);
    static readonly List<LoggerBase> Pool = [];
    static LogModuleScheduler? instance;
    static double sleepUntil;

    Task saving = Task.CompletedTask;

    static LogModuleScheduler()
    {
        // Holds up the quit, for two seconds at most, until the save that the last pause began has
        // ended.
        Application.Quitting += () => instance?.saving.Wait(PatienceAtQuit);
        MainLoop.Resetting += () =>
        {
            Pool.Clear();
            (Config, instance, sleepUntil) = (null, null, 0);
        };
    }

    public static bool Initialized => Config is not null;

    internal static LogModuleConfig? Config { get; private set; }

    /// <summary>The first configuration stays.</summary>
    public static void Initialize(LogModuleConfig logModuleConfig) => Config ??= logModuleConfig;

    public static void StartLoop()
    {
        if (!Initialized)
            throw new InvalidOperationException("please call LogModuleScheduler.Initialize() first.");
        instance ??= new Node(nameof(LogModuleScheduler)).Add<LogModuleScheduler>();
    }

    /// <summary>No logger is served for that long.</summary>
    public static void Sleep(int sleepSecond) =>
        sleepUntil = MainLoop.IsMainThread
            ? Time.Scaled + sleepSecond
            : throw new InvalidOperationException("Sleep can only be called from the main thread.");

    internal static void Register(LoggerBase logger)
    {
        if (Pool.Exists(other => other.Key == logger.Key))
            throw new InvalidOperationException($"logger key [ {logger.Key} ] is already exists");
        Pool.Add(logger);
    }

    protected override void OnCreated() => Node.SurviveSceneLoads();

    protected override void OnStart() => StartRoutine(Loop());

    protected override void OnApplicationPause(bool isPaused)
    {
        if (isPaused)
            saving = Task.WhenAll(Pool.Select(logger => logger.SaveLogsWhenFocusIsLost()));
    }

    static IEnumerator Loop()
    {
        var interval = Wait.Seconds(LogModuleConfig.LogIntervalSecond);
        var awake = Wait.Until(() => Time.Scaled >= sleepUntil);
        // With three loggers turn goes 0, 1, 2, 0, so each is served about every 30 seconds. With
        // an empty pool it stays 0, where ElementAtOrDefault gives null.
        for (var turn = 0; ; turn = turn + 1 < Pool.Count ? turn + 1 : 0)
        {
            yield return awake;
            Pool.ElementAtOrDefault(turn)?.SaveAndSendLogs();
            yield return interval;
        }
    }
}
