/*
 * Reduces a battle result to four values and keeps them with the reward. The reduced result
 * implements IBattleResult itself, so a battle read back from JSON can be handed to a playback
 * context like any other.
 */
namespace Korvane.Town.Battle;

/// <summary>A battle and its reward in a form that can be written to a file and played later.</summary>
public class PlaybackBattleData()
{
    public PlaybackBattleResult battleResult = new();
    public ProduceReward? reward;

    public PlaybackBattleData(IBattleResult result, ProduceReward? reward) : this()
    {
        // Only these members are taken over. The Extra of a GvgBattleDetailResult is not among
        // them, so a replay takes starting HP and SP from the deck's units.
        battleResult = new()
        {
            realtimeBattleResult = result.RealtimeBattleResult,
            realtimeBattleResource = result.BattleResource,
            battleEndMilliseconds = result.BattleEndMilliseconds,
            gameMode = result.GameMode,
        };
        this.reward = reward;
    }

    public IBattleResult BattleResult => battleResult;
    public ProduceReward? Reward => reward;

    public static PlaybackBattleData CreateFromJson(string json) => RecordJson.Stored.Read<PlaybackBattleData>(json);
}

public sealed class PlaybackBattleResult : IBattleResult
{
    /// <summary>
    /// Starts as an empty object, so a newly made result holds no null here.
    /// </summary>
    public BattleBattleResult realtimeBattleResult = new();
    public BattleBattleResource realtimeBattleResource = new();
    public int battleEndMilliseconds;
    public GameMode gameMode;

    public BattleBattleResult RealtimeBattleResult => realtimeBattleResult;
    public BattleBattleResource BattleResource => realtimeBattleResource;
    public int BattleEndMilliseconds => battleEndMilliseconds;
    public GameMode GameMode => gameMode;
}
