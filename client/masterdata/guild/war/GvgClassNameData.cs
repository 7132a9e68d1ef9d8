/*
 * Maps a guild class to its name for GvgClassTypeExtensions.ToName. The stored text is translated
 * on each read, not once at load.
 */
namespace MasterData;

/// <summary>The display name of a guild class.</summary>
public sealed partial class GvgClassNameData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#ギルドクラス種別";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.Translate(field); } = row.Words();
    public GvgClassType GuildClassType { get; } = row.Enum<GvgClassType>();

    string IMasterData.TableName => TableName;
}
