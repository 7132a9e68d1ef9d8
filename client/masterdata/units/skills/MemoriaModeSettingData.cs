/*
 * Lists one game mode of a mode group. When GameMode is raid, Value is the GroupId of the event
 * settings.
 */
namespace MasterData;

public sealed partial class MemoriaModeSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///memoria/*memoria_skill.xlsx#発動ゲームモード設定";

    public int Id { get; } = row.Int();
    public int GameModeGroupId { get; } = row.Int();
    public GameMode GameMode { get; } = row.Enum<GameMode>();
    public int Value { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
