/*
 * Reads one gallery entry of a sub unit. Color stays the raw text of the table; EffectColor parses
 * it and has a fallback for bad text.
 */
namespace MasterData;

public sealed partial class GalleryData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*gallery.xlsx#ギャラリー";

    public int Id { get; } = row.Int();
    public int SubUnitId { get; } = row.Int();
    public string BgResourceId { get; } = row.String();
    public string LogoResourceId { get; } = row.String();
    public string Color { get; } = row.String();
    public bool IsDefault { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
