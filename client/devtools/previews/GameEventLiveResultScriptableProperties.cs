/*
 * Feeds the result screen of an event battle with made-up data, so that it opens without a battle.
 * The base class is itself the battle response: Properties hands over Response, which is this
 * object unless a subclass returns another. OnBeforeInjectProperties puts the matching event and
 * rankings into the shared GameEventEntity, and the button's handler calls it before pushing the
 * view. The subclasses adapt the answer to area events, guild events and raid bosses.
 */
using Korvane.Town.Live.GameEvent;

namespace Pellox.Development;

/// <summary>An event's result, for which the fixture plays the server's answer.</summary>
public class GameEventLiveResultScriptableProperties : ScriptableObjectProperties, IGameEventBattleResponse
{
    public RaidType raidType = RaidType.event_raid;
    public int raidId;
    public bool isWin = true;

    public override string ViewName => GameEventLiveResultProperties.ViewName;

    public override Properties Properties => new GameEventLiveResultProperties
    {
        BattleResponse = Response, QuestName = LocalizationText.Get("dev.previews"),
    };

    /// <summary>
    /// Built at the first reading and then kept, so later readers get the same result, and later
    /// changes to isWin or raidType do not reach it.
    /// </summary>
    public GameEventBattleResult BattleResult => field ??= isWin ? Win() : new() { battle_log = Outcome(BattleResultType.lose) };
    public GameEventChallengeCount ChallengeCount { get; } = new();
    public int RaidId => raidId;
    public RaidType RaidType => raidType;
    /// <summary>
    /// Ranking and area events are fought alone, the others in company. The mode is part of the key
    /// for looking the event up and is also written into the made-up index, so both take it from
    /// here.
    /// </summary>
    public RaidMode RaidMode => raidType is RaidType.ranking_event or RaidType.area_event ? RaidMode.single : RaidMode.multi;

    protected virtual IGameEventBattleResponse Response => this;

    protected static GameEventEntity Events => EntityRepository.Get<GameEventEntity>();

    public override void OnBeforeInjectProperties()
    {
        // An event that is already known, such as one from an earlier press, is left as it is.
        // Otherwise an index holding just this event is passed to Update.
        if (Events.FindOrNull(RaidId, RaidType, RaidMode) is null)
        {
            Events.Update(new GameEventIndexResponse
            {
                raid_info_list = [new() { raid_id = RaidId, raid_type = (int)RaidType, raid_mode = (int)RaidMode }],
                prohibited_period = new() { start_hour = 2, end_hour = 5 },
            });
        }
        if (raidType != RaidType.ranking_event)
            return;
        // From rank 102 to 100 and from 12,345,000 to 12,355,000 is a gain of 10,000 points, the
        // same as gained_ranking_point in Win. Keep the two in step.
        Events.PrevOverallMyRanking = Events.PrevBestCharacterMyRanking = new() { is_ranked_in = true, rank = 102, score = 12_345_000 };
        Events.OverallMyRanking = Events.BestCharacterMyRanking = new() { is_ranked_in = true, rank = 100, score = 12_355_000 };
    }

    protected static ItemUpdatedItem Gain(ItemType type, long before, long after) =>
        new() { type = (int)type, before_quantity = before, after_quantity = after };

    /// <summary>
    /// The units are those in the filled slots of the GameEventSoloMyself deck, reduced to their
    /// two ids. With no filled slot the list is empty.
    /// </summary>
    static BattleBattleResult Outcome(BattleResultType type) => new()
    {
        battle_result_type = (int)type,
        attack_unit_deck = new()
        {
            forward_units = [.. new GameEventSoloMyself().Deck.units.Where(unit => !unit.IsEmpty)
                .Select(unit => new BattleUnitInfo { avatar_id = unit.avatar_id, unit_id = unit.unit_id })],
        },
    };

    /// <summary>
    /// The clear and score points add up to the gained points: 8,000 + 2,000 = 10,000. Only a
    /// ranking event brings overall point rewards; for the others that list is empty rather than
    /// null.
    /// </summary>
    GameEventBattleResult Win() => new()
    {
        after_exp = 100, battle_log = Outcome(BattleResultType.win), has_clear_turn = true, clear_turn = 5, battle_score = 1,
        drop_items = [Gain(ItemType.money, 10, 100), Gain(ItemType.hime, 0, 10)],
        gained_ranking_point = 10_000, clear_ranking_point = 8_000, score_ranking_point = 2_000,
        overall_point_rewards = raidType == RaidType.ranking_event ? [Gain(ItemType.money, 100, 300)] : [],
    };
}

public sealed class GameEventLiveResultAreaEventScriptableProperties : GameEventLiveResultScriptableProperties
{
    public int totalPoint;

    /// <summary>
    /// An area event has a response type of its own. Each reading builds a new one around the kept
    /// BattleResult, so totalPoint is taken as it stands at that moment.
    /// </summary>
    protected override IGameEventBattleResponse Response => new GameEventAreaEventQuickStartResponse
    {
        battle_result = BattleResult, raid_id = RaidId, raid_mode = (int)RaidMode, raid_type = (int)RaidType,
        total_point = totalPoint, total_point_rewards = [Gain(ItemType.money, 100, 300)],
    };
}

public class GameEventLiveResultGuildEventScriptableProperties : GameEventLiveResultScriptableProperties, IGameEventGuildEventBattleResponse
{
    /// <summary>
    /// These three stay 0 until they are set from outside.
    /// </summary>
    public int HpMaxRate { get; set; }
    public int DamageRate { get; set; }
    public int EventPoint { get; set; }
}

public sealed class GameEventLiveResultRaidBossScriptableProperties
    : GameEventLiveResultGuildEventScriptableProperties, IGameEventRaidBossBattleResponse
{
    /// <summary>None makes it a fight in company.</summary>
    public int singleDamage;

    public int RaidBossId => raidId;
    /// <summary>
    /// The raid boss screen gets its points from the guild event's EventPoint, so setting that one
    /// serves both interfaces.
    /// </summary>
    public int RaidPoint => EventPoint;
    public int CoopPoint => 0;
    public bool IsRelieved => false;
    public ItemUpdatedItem[] PointRewards => [];
    public GameEventRaidBossDamageRankingPlayer[] DamageRankingPlayers => [];
    public GameEventRaidBossJackpot Jackpot { get; } = new();
    /// <summary>
    /// A damage of 250 gives a model with 250 as its first two arguments; 0 or less gives null.
    /// </summary>
    public SingleModeModel? SingleModeModel => singleDamage > 0 ? new(singleDamage, singleDamage, 1, 0, [], []) : null;

    /// <summary>
    /// Call it before the button is pressed: raidId is read when the event is registered and again
    /// through the response.
    /// </summary>
    public void BookFor(int raidBossId) => raidId = raidBossId;
}
