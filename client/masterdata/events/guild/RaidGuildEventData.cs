/*
 * Holds one guild event: its period, its place in lists and the ids that link it to a shop,
 * gachas, a description and a quest. The columns are read in declaration order when the row is
 * built.
 */
namespace MasterData;

/// <summary>One guild event.</summary>
public sealed partial class RaidGuildEventData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*guild_event.xlsx#グループレイド";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.Translate(field); } = row.Words();
    public int DisplayOrder { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    /// <summary>
    /// Kept apart from EndAt; the event's period check doesn't use it.
    /// </summary>
    public DateTimeOffset RewardEndAt { get; } = row.Date();

    /// <summary>Linked shop menu, 0 for none.</summary>
    public int ShopMenuId { get; } = row.Int();

    /// <summary>Linked gacha menu, 0 for none.</summary>
    public int GachaMenuId { get; } = row.Int();

    public string EventDescInformationId { get; } = row.String();
    public int OverkillableQuestId { get; } = row.Int();

    /// <summary>Linked limited gacha, 0 for none.</summary>
    public int LimitedGachaId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
