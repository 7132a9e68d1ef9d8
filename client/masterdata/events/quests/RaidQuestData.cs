/*
 * Holds a quest's name and challenge level; the rest of its setup is reached through
 * QuestSettingId, so quests can share one setting.
 */
namespace MasterData;

/// <summary>One raid quest.</summary>
public sealed partial class RaidQuestData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_common.xlsx#クエスト";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int ChallengeLevel { get; } = row.Int();
    public int QuestSettingId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
