/*
 * Holds a bonus that a player rank grants; GetTargetRank searches these rows by type to find the
 * rank that unlocks a feature.
 */
namespace MasterData;

public sealed partial class PlayerRankBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///player/*player.xlsx#プレイヤーランクボーナス";

    public int Id { get; } = row.Int();
    public int Rank { get; } = row.Int();
    public PlayerRankBonusType RankBonusType { get; } = row.Enum<PlayerRankBonusType>();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}
