namespace MasterData;

/// <summary>A moment from which downloaded content is to be cleared once.</summary>
public sealed partial class ClearDlcTriggerData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///client_resource/*client_resource.xlsx#clear_dlc_trigger";

    public int Id { get; } = row.Int();
    public string Path { get; } = row.String();
    public DateTimeOffset ClearTriggerAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
