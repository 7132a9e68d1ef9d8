/*
 * Holds one banner row, read from the sheet in declaration order and tied to its boss through
 * RaidBossId.
 */
namespace MasterData;

/// <summary>A gacha banner shown with a raid boss for a period.</summary>
public sealed partial class RaidBossGachaData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_boss.xlsx#レイドボスガチャ";

    /// <summary>
    /// The reads name no column, so the order of these properties must follow the sheet.
    /// </summary>
    public int Id { get; } = row.Int();
    public int RaidBossId { get; } = row.Int();
    public int GachaMenuId { get; } = row.Int();
    public string GachaBannerResourceId { get; } = row.String();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
