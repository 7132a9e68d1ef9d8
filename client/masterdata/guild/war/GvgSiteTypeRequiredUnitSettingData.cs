namespace MasterData;

/// <summary>Garrison limits of a size class by server level.</summary>
public sealed partial class GvgSiteTypeRequiredUnitSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*gvg.xlsx#サーバーレベル事の駐屯人数設定";

    public int Id { get; } = row.Int();
    public GvgSiteType SiteType { get; } = row.Enum<GvgSiteType>();
    public int FromServerLevel { get; } = row.Int();

    /// <summary>Highest server level of the range (inclusive); 0 = no upper bound.</summary>
    public int ToServerLevel { get; } = row.Int();

    public int MinimumUnitsRequiredForAction { get; } = row.Int();
    public int MaximumUnitsRequiredForAction { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
