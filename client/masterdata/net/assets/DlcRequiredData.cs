namespace MasterData;

/// <summary>An asset path that must be present at a given moment.</summary>
public sealed partial class DlcRequiredData(ColumnReader row) : MasterRow(row)
{
    public const string TableName = "xls:///client_resource/*client_resource.xlsx#dlc_required";

    public string Path { get; } = row.String();
    public DlcAssetType DlcAssetType { get; } = row.Enum<DlcAssetType>();
    public DlcRequiredTimingType DlcRequiredTimingType { get; } = row.Enum<DlcRequiredTimingType>();

    /// <summary>Download order: higher first. 0 means no fixed order.</summary>
    public int Priority { get; } = row.Int();

    public DlcGroupType DlcGroupType { get; } = row.Enum<DlcGroupType>();
}
