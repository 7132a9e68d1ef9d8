/*
 * Holds the columns of an event raid. The initializers run from top to bottom and each takes the
 * next value from the reader, so the order of the properties must match that of the sheet's
 * columns.
 */
namespace MasterData;

/// <summary>One event raid.</summary>
public sealed partial class RaidEventData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*event_raid.xlsx#イベントレイド";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The field keeps the text key, and each read looks the text up anew.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int DisplayOrder { get; } = row.Int();
    public int MaxClearCount { get; } = row.Int();
    public ItemType ChallengeCountAdditionalItemType { get; } = row.Enum<ItemType>();
    public int ChallengeCountAdditionalItemId { get; } = row.Int();
    public bool EnableChallengeCountByCoin { get; } = row.Bool();
    public DateTimeOffset StartAt { get; } = row.Date();
    /// <summary>
    /// OfCurrentZone gives Notice before this time and Ended from OpenEndAt on.
    /// </summary>
    public DateTimeOffset OpenStartAt { get; } = row.Date();
    public DateTimeOffset OpenEndAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();

    /// <summary>Linked shop menu, 0 for none.</summary>
    public int ShopMenuId { get; } = row.Int();

    public int GachaMenuId { get; } = row.Int();
    public string EventDescInformationId { get; } = row.String();
    public string RewardInformationId { get; } = row.String();

    /// <summary>Linked limited gacha, 0 for none.</summary>
    public int LimitedGachaId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
