/*
 * Loads one total damage threshold of the guild hunt; the row holds no reward or rarity of its
 * own.
 */
namespace MasterData;

/// <summary>One damage threshold of the guild hunt.</summary>
public sealed partial class GuildHuntDamageData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_hunt.xlsx#報酬獲得PV値";

    public int Id { get; } = row.Int();
    public int TotalDamage { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
