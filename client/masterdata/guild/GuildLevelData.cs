/*
 * Loads one step of the guild level curve.
 */
namespace MasterData;

/// <summary>One step of the guild level curve.</summary>
public sealed partial class GuildLevelData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild/*guild.xlsx#グループレベル";

    public int Id { get; } = row.Int();
    public int Level { get; } = row.Int();
    /// <summary>
    /// Holds one step only; TotalNeededExp adds the steps, so 0, 100 and 250 give 350 at level 3.
    /// </summary>
    public int ExpNeededFromPrevLevel { get; } = row.Int();
    public int MaxMemberNumber { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
