/*
 * Loads one guild raid policy.
 */
namespace MasterData;

public sealed partial class GuildRaidPolicyData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild/*guild.xlsx#ギルドレイド方針";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Stores a text key and resolves it on each read.
    /// </summary>
    public string Text { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}
