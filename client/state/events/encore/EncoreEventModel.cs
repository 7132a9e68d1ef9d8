/*
 * Collects the state of one encore run from separate server answers: difficulty, cleared floors,
 * points, units and the last battle. The Update methods only store what they are given, so
 * UpdateMapModel must be called after UpdateClearedQuests for the map to follow. The map is built
 * once from the difficulty selected at that moment and is only refreshed afterwards.
 */
namespace Korvane.Network.Models;

/// <summary>A run up the floors of an encore event, in which units keep their wounds. Another difficulty needs a new model.</summary>
public sealed class EncoreEventModel
{
    public int EncoreEventId { get; set; }
    public GameEventRaidInfo? GameEvent { get; set; }
    /// <summary>
    /// Looked up at each read, so it follows a change of EncoreEventId.
    /// </summary>
    public RaidEncoreEventData? EncoreEvent => RaidType.encore_event.ToGameEvent(EncoreEventId).AsRaidEncoreEvent();
    public RaidEncoreEventDifficulty SelectedDifficulty { get; private set; }
    public bool IsDifficultySelected => SelectedDifficulty != 0;
    public RaidEncoreEventQuestGroupDifficultyData? SelectedGroupDifficulty => EncoreEvent?.GetDifficultyGroup(SelectedDifficulty);
    public EncoreEventMapModel? MapModel { get; private set; }
    public EncoreEventBonusInfo? BonusInfo { get; private set; }
    public int[] ClearedQuestIds { get; private set; } = [];
    public int TotalPoint { get; private set; }
    public bool HasResettableAt { get; set; }
    public DateTimeOffset ResettableAt { get; private set; }
    /// <summary>
    /// Also true before any date has been set, since the default date lies in the past;
    /// HasResettableAt tells the two cases apart.
    /// </summary>
    public bool CanReset => ResettableAt <= ServerDateTime.Now;
    public GameEventEncoreEventUnit[]? Units { get; private set; }
    public bool HasUnits => Units is not null;
    public GameEventEncoreEventBattleResponse? BattleResponse { get; private set; }

    /// <summary>Those who fought the last battle.</summary>
    public IEncoreEventDeckUnit[] BattledDeckUnits { get; private set; } = [];

    public void UpdateBattledDeckUnits(IEncoreEventDeckUnit[] units) => BattledDeckUnits = units;

    public void UpdateClearedQuests(int[] questIds) => ClearedQuestIds = questIds;

    public void UpdateResettableAt(DateTimeOffset date) => (ResettableAt, HasResettableAt) = (date, true);

    public void UpdateDifficulty(RaidEncoreEventDifficulty difficulty) => SelectedDifficulty = difficulty;

    public void UpdateTotalPoint(int point) => TotalPoint = point;

    public void UpdateUnits(GameEventEncoreEventUnit[] units) => Units = units;

    /// <summary>
    /// Builds a new array with the unit of the same uuid replaced. An unknown uuid changes nothing,
    /// and without units it stays null.
    /// </summary>
    public void UpdateUnit(GameEventEncoreEventUnit unit) => Units = Units?.Select(held => held.uuid == unit.uuid ? unit : held).ToArray();

    public void UpdateBattleResponse(GameEventEncoreEventBattleResponse response)
    {
        BattleResponse = response;
        // Only the units in the answer are replaced; the others keep the state they had.
        Array.ForEach(response.units, UpdateUnit);
    }

    /// <summary>
    /// The first bonus is kept, and later calls change nothing.
    /// </summary>
    public void UpdateBonusInfo(float costumeAttackBonus) => BonusInfo ??= new(EncoreEventId, costumeAttackBonus);

    public void UpdateMapModel()
    {
        MapModel?.UpdateClearedQuestIds(ClearedQuestIds);
        // Runs only when there is no map yet, and the constructor applies the cleared ids itself.
        MapModel ??= new(SelectedGroupDifficulty, ClearedQuestIds);
    }
}

public sealed record EncoreEventBonusInfo(int EncoreEventId, float CostumeAttackBonus);
