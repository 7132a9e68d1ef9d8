/*
 * Holds an area event's columns: its period, the item that adds challenges, the item that counts
 * as points, and its links. The values are taken from the reader in the order of the properties,
 * so a property must not be moved without its column.
 */
namespace MasterData;

/// <summary>One area event.</summary>
public sealed partial class AreaEventData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*area_event.xlsx#エリアイベント";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The field keeps what the sheet holds, and each read translates it anew.
    /// </summary>
    public string Name { get => Tables.Translate(field); } = row.Words();
    public int DisplayOrder { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public ItemType ChallengeCountAdditionalItemType { get; } = row.Enum<ItemType>();
    public int ChallengeCountAdditionalItemId { get; } = row.Int();
    public bool EnableChallengeCountByCoin { get; } = row.Bool();
    public ItemType PointTargetItemType { get; } = row.Enum<ItemType>();
    public int PointTargetItemId { get; } = row.Int();

    /// <summary>Linked shop menu, 0 for none.</summary>
    public int ShopMenuId { get; } = row.Int();

    /// <summary>Linked gacha menu, 0 for none.</summary>
    public int GachaMenuId { get; } = row.Int();

    /// <summary>
    /// Empty means no information page, as HasEventDescInformationId tests.
    /// </summary>
    public string EventDescInformationId { get; } = row.String();

    /// <summary>Linked limited gacha, 0 for none.</summary>
    public int LimitedGachaId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
