using Korvane.Town.Battle;

namespace Korvane.Town.Produce;

public sealed class StateContext : StateContextBase
{
    public StateContext(ProduceDirector director, BattleSetting battleSetting) : base(director, director.Broker, battleSetting) =>
        (Director, IsPlayerAttack) = (director, true);

    public ProduceDirector Director { get; }

    /// <summary>The running show; none while the next one is being asked for.</summary>
    public IProduceStageStart? ProduceStageStart { get; set; }

    /// <summary>The server had counted the show before the loop came to end it.</summary>
    public bool IsAlreadyExecutedEnd { get; set; }

    /// <summary>
    /// The player's choice, until a show begins there. It outlasts the game: whoever chooses a stage for the night and leaves before the
    /// show is over finds the night played there.
    /// </summary>
    public static int NextStageId
    {
        get => Settings.GetInt(PlayerPrefsKeys.ProduceNextStage, ProduceStageBase.EmptyStageId);
        set => Keep(PlayerPrefsKeys.ProduceNextStage, value);
    }

    /// <summary>
    /// Where the shows were when a first clear led them on, until the player has been told. That outlasts the game, too: it may be closed
    /// while the battle still plays.
    /// </summary>
    public static int LeftStageId
    {
        get => Settings.GetInt(PlayerPrefsKeys.ProduceLeftStage, ProduceStageBase.EmptyStageId);
        set => Keep(PlayerPrefsKeys.ProduceLeftStage, value);
    }

    /// <summary>The server's time when the clocks were last moved.</summary>
    public DateTimeOffset PrevTime { get; set; }

    /// <summary>The view is showing, and the states draw.</summary>
    public bool IsActive { get; set; }

    /// <summary>Where the music would be had it played without a break since the first show.</summary>
    public double CurrentDanceMilliseconds { get; set; }

    public bool IsDanceTimeCalculation { get; set; }

    public TownResidentProduceLayer ResidentProduceLayer => (TownResidentProduceLayer)BattleLayerBase;

    public ProduceStageData? CurrentStageData =>
        ProduceStageStart is { } show ? MasterDataManager.Current.ProduceStage.FirstOrDefaultWithErrorLog(show.StageId) : null;

    public float EndWaitSeconds => ((ProduceStageStart?.EndMilliseconds ?? 0) - CurrentBattleMilliseconds) / 1000;

    static void Keep(string key, int stageId)
    {
        Settings.SetInt(key, stageId);
        Settings.Save();
    }
}
