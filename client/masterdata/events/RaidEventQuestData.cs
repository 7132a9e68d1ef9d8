/*
 * Links an event raid and a mode to a set of quest groups, so one event can have different quests
 * for multi and single play.
 */
namespace MasterData;

/// <summary>The quests of one event raid in one mode.</summary>
public sealed partial class RaidEventQuestData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*event_raid.xlsx#イベントレイドモード別クエスト";

    public int Id { get; } = row.Int();
    public int EventRaidGroupId { get; } = row.Int();
    public int EventRaidId { get; } = row.Int();
    public RaidMode RaidMode { get; } = row.Enum<RaidMode>();
    public int QuestGroupSetId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
