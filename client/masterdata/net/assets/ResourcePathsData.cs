namespace MasterData;

/// <summary>The path pattern of one asset kind.</summary>
public sealed partial class ResourcePathsData(ColumnReader row) : MasterRow(row)
{
    public const string TableName = "xls:///client_resource/*client_resource.xlsx#paths";

    public string Path { get; } = row.String();
}
