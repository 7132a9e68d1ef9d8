namespace Thandry.Services.Logs;

/// <summary>What the business logs say about the game and the player, and how they are batched.</summary>
public sealed class LogModuleConfig
{
    public const int MaxSendLogsAtOneTime = 10;
    public const int LimitOfLogFiles = 300;
    public const float LogIntervalSecond = 10;

    /// <param name="deviceId">Asked, on a worker thread, whenever a purchase record is saved; likewise <paramref name="playerId"/>.</param>
    public LogModuleConfig(string gameId, string environment, string storePlatform, Func<string?> deviceId, Func<string?> playerId)
    {
        ArgumentException.ThrowIfNullOrEmpty(gameId);
        ArgumentException.ThrowIfNullOrEmpty(environment);
        ArgumentException.ThrowIfNullOrEmpty(storePlatform);
        (GameId, Environment, StorePlatform, DeviceId, PlayerId) = (gameId, environment, storePlatform, deviceId, playerId);
    }

    public string GameId { get; }
    public string Environment { get; }
    public string StorePlatform { get; }
    public Func<string?> DeviceId { get; }
    public Func<string?> PlayerId { get; }

    /// <summary>Hears of the module's own failures, on any thread. They go nowhere else.</summary>
    public Action<string>? LogModuleErrorLog { get; set; }

    internal void ErrorLog(string message) => LogModuleErrorLog?.Invoke(message);
}
