/*
 * Master row for one site on a multi PvP map: its position, whether it is a starting point, and up
 * to three bonus elements.
 */
namespace MasterData;

public sealed partial class MultiPvpSiteData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_map.xlsx#拠点";

    public int Id { get; } = row.Int();
    public int MapId { get; } = row.Int();
    /// <summary>
    /// Holds a text key; the display name is looked up on each read.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public bool StartPosition { get; } = row.Bool();
    /// <summary>
    /// The three element columns are equal in rank: IsElementBonus accepts a match on any one.
    /// </summary>
    public UnitElementType ElementType1 { get; } = row.Enum<UnitElementType>();
    public UnitElementType ElementType2 { get; } = row.Enum<UnitElementType>();
    public UnitElementType ElementType3 { get; } = row.Enum<UnitElementType>();
    public float LocationX { get; } = row.Float();
    public float LocationY { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
