/*
 * Holds the settings of one tower event: its period, its clear limit, how challenges can be added,
 * and its linked menus. Values are read in declaration order while the object is built, and the
 * other half of the class derives the period checks from StartAt and EndAt.
 */
namespace MasterData;

/// <summary>One tower event.</summary>
public sealed partial class TowerData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*tower.xlsx#タワー";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The field keeps the text key; the getter looks the text up on each read.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int DisplayOrder { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public int MaxClearCount { get; } = row.Int();
    /// <summary>
    /// Type and ID together name the item.
    /// </summary>
    public ItemType ChallengeCountAdditionalItemType { get; } = row.Enum<ItemType>();
    public int ChallengeCountAdditionalItemId { get; } = row.Int();
    public bool EnableChallengeCountByCoin { get; } = row.Bool();

    /// <summary>Linked shop menu, 0 for none.</summary>
    public int ShopMenuId { get; } = row.Int();

    /// <summary>Linked gacha menu, 0 for none.</summary>
    public int GachaMenuId { get; } = row.Int();

    public string EventDescInformationId { get; } = row.String();
    public string RewardInformationId { get; } = row.String();

    /// <summary>Linked limited gacha, 0 for none.</summary>
    public int LimitedGachaId { get; } = row.Int();

    public bool CanSkip { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
