/*
 * Keeps a stored count for each kind of battle and answers whether another may start. For a boss,
 * asking also counts; for an event, the check only reads, and OnCountChallengeGameEvent does the
 * counting. Counting goes through Count, which first clears old counters on a new day, then loads,
 * raises and stores the one asked for. The thresholds all come from LimitCount, and reports go
 * through one logger made at the first need.
 */
using System.Globalization;
using Thandry.Services.Logs;

namespace Korvane.Town.Produce;

/// <summary>Caps the battles of a kind that this device starts in one game day, and reports the count as it passes each third.</summary>
public sealed class BattleChallengeCounter : Component
{
    public const int LimitCountDefault = 500;
    public const string LoggerTag = "ProduceChallengeCounter";

    static BattleChallengeCounterLogger? logger;

    /// <summary>
    /// The logger keeps its address and device description from when it was made, so a reset drops
    /// it and the next report makes a new one.
    /// </summary>
    static BattleChallengeCounter() => MainLoop.Resetting += () => logger = null;

    /// <summary>
    /// A launch setting of 0 means none is given, and the default of 500 applies.
    /// </summary>
    public static int LimitCount => LaunchInformation.LimitChallengeCount is not 0 and var limit ? limit : LimitCountDefault;

    /// <summary>
    /// Whole division: a limit of 500 gives 166, so three thirds make 498 and not the limit itself.
    /// </summary>
    static int Third => LimitCount / 3;

    static string[] Keys =>
        [PlayerPrefsKeys.BossChallengeCounter, PlayerPrefsKeys.LessonChallengeCounter, PlayerPrefsKeys.GameEventChallengeCounter];

    /// <summary>Counts one more. True, after telling the player, if it must not start.</summary>
    public bool IsStopChallengeBoss(int stageId) => IsOverCounter(stageId, Count(PlayerPrefsKeys.BossChallengeCounter));

    /// <summary>The same without counting: of an event's battles only the lost ones count.</summary>
    public bool IsStopChallengeGameEvent(int stageId) =>
        IsOverCounter(stageId, CountWriter.Load(PlayerPrefsKeys.GameEventChallengeCounter));

    public void OnCountChallengeGameEvent(int stageId)
    {
        // With a limit of 500 this is 166 * 2.5 = 415. The test is for equality, so the warning
        // comes on that one battle and not on each later one.
        if (Count(PlayerPrefsKeys.GameEventChallengeCounter).count == (int)(Third * 2.5f))
            Tell("BattleChallengeCounter-Tower-Impending");
    }

    static CountWriter Count(string key)
    {
        // All three counters go together, whichever kind is being counted. Without a
        // GameDateHandler the comparison is false and the counts stay.
        if (ComponentLocator.GetOrNull<GameDateHandler>()?.IsNextDay() == true)
            Array.ForEach(Keys, Settings.DeleteKey);
        var writer = CountWriter.Load(key);
        writer.Add(LimitCount);
        return writer;
    }

    static bool IsOverCounter(int stageId, CountWriter writer)
    {
        // With a limit of 500 these are 166 and 332. The battle is reported but may still start.
        if (writer.count == Third || writer.count == 2 * Third)
        {
            SendLogs(stageId, writer);
            return false;
        }
        // With a limit of 500, the call that brings the count to 499 is the last let through; the
        // one that reaches 500 is stopped.
        if (writer.count < LimitCount)
            return false;
        Tell("ProduceChallengeCounter-Message");
        // The count stays at the limit once reached, so it alone cannot tell the first stop from
        // later ones. Add leaves isLimited false on the step from 499 to 500 and sets it on the
        // next call, which keeps repeated boss attempts from being reported again.
        if (!writer.isLimited && writer.count == LimitCount)
            SendLogs(stageId, writer);
        return true;
    }

    static void Tell(string messageKey) => Questions.Notice("BattleChallengeCounter-Title", LocalizationText.Get(messageKey), "mug").Push();

    static void SendLogs(int stageId, CountWriter writer)
    {
        (logger ??= new(Environment.LogModuleUrl)).Report(LoggerTag, new
        {
            keyName = writer.Key,
            stageId,
            writer.count,
            currentGameDateTime = writer.dateTime,
            worldId = WorldSettings.CurrentWorldId.ToString(CultureInfo.InvariantCulture),
            playerId = PlayerEntity.PlayerId,
        });
        Log.Warning($"SendLogs: {writer.Key} => {writer.count}\n");
    }

    /// <summary>As it is stored. The sign-in deletes those of earlier days (<see cref="DailySettings"/>).</summary>
    sealed class CountWriter
    {
        public string dateTime = "";
        public int count;
        public bool isLimited;

        public string Key { get; private set; } = "";

        public static CountWriter Load(string key)
        {
            // With nothing stored the count starts from 0. Key is set on each load, because Add
            // stores under it.
            var writer = PlayerPrefsJson.GetPrefs<CountWriter>(key) ?? new();
            writer.Key = key;
            return writer;
        }

        public void Add(int limit)
        {
            // Tested before the count is raised, so it says whether the limit had been reached
            // earlier. At the limit neither the count nor the time changes, and nothing is stored.
            isLimited = count >= limit;
            if (isLimited)
                return;
            (count, dateTime) = (count + 1, ServerDateTime.Now.ToString("yyyy-MM-ddTHH:mm:ssK", CultureInfo.InvariantCulture));
            PlayerPrefsJson.SetPrefs(Key, this);
        }
    }

    sealed class BattleChallengeCounterLogger(string url) : ClientLogsLogger(nameof(BattleChallengeCounterLogger), url, bufferSize: 5)
    {
        readonly string systemInfo = DescribeDevice();

        /// <summary>
        /// The message is turned to JSON here, and GetBody later puts the whole record into JSON.
        /// </summary>
        public void Report(string tag, object message) => Info(tag, ToJson(message));

        protected override string GetBody(LogRecord record) => ToJson(new
        {
            tag = record.Tag,
            timestamp = record.UtcTimeIsoFormat,
            logLevel = record.LogLevel,
            deviceId = Config.DeviceId() ?? "",
            platform = Config.StorePlatform,
            systemInfo,
            message = record.Message,
        });
    }
}
