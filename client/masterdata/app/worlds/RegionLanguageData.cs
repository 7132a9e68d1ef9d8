/*
 * Pairs one app region with one language. The columns are read in order of declaration, so the
 * properties must keep the table's order.
 */
namespace MasterData;

/// <summary>The language of an app region.</summary>
public sealed partial class RegionLanguageData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///application_region.xlsx#言語紐づけ";

    public int Id { get; } = row.Int();
    public ApplicationRegion ApplicationRegion { get; } = row.Enum<ApplicationRegion>();
    public LanguageType LanguageType { get; } = row.Enum<LanguageType>();

    string IMasterData.TableName => TableName;
}
